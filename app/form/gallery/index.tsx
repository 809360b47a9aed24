/*
 * Lists the groups of form samples and shows the chosen one. One piece of state holds the name of
 * the open group: without it the list of names is drawn, and with it the matching component under
 * a bar with a cancel button and the name. Pressing a row sets the name, and cancelling clears it.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { GalleryAttachments } from '#/form/gallery/attachments';
import { GalleryContainers } from '#/form/gallery/containers';
import { GalleryFilters } from '#/form/gallery/filters';
import { GalleryPickers } from '#/form/gallery/pickers';
import { GalleryRepeat } from '#/form/gallery/repeat';
import { GalleryRichText } from '#/form/gallery/richText';
import { GalleryFormRows } from '#/form/gallery/rows';
import { GallerySelects } from '#/form/gallery/selects';
import { GalleryTimes } from '#/form/gallery/times';
import { GalleryWholeForm } from '#/form/gallery/whole';
import { Nork__UI_Button } from '#/ui/Nork__UI_Button';
import { Nork__UI_TableView } from '#/ui/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/Nork__UI_Text';
import { Theme } from '#/ui/Theme';

/** Every part of the form kit in every state. A new group is one line here. */
const groups: Record<string, ComponentType> = {
  Rows: GalleryFormRows,
  Containers: GalleryContainers,
  'Dates, times, durations': GalleryTimes,
  Repeating: GalleryRepeat,
  'Formatted text': GalleryRichText,
  'Select fields': GallerySelects,
  Pickers: GalleryPickers,
  Filters: GalleryFilters,
  Attachments: GalleryAttachments,
  'A whole form': GalleryWholeForm,
};

/**
 * The keys of groups serve as row titles, React keys, lookup keys and the heading of the open
 * group. Rows follow the order in which the groups are written; a name made just of digits would
 * jump to the front, as JavaScript lists such keys first.
 */
export function FormGallery() {
  const { systemBackground, systemGroupedBackground } = Theme.useColors();
  // Undefined means that the list is shown.
  const [open, setOpen] = useState<string>();
  // Capitalised so that JSX takes it for a component. It is undefined when nothing is open, and
  // also for a name that isn't a key, so both cases end in the list instead of a failed render.
  const Group = open ? groups[open] : undefined;
  if (!Group) {
    return (
      <ScrollView style={{ flex: 1, backgroundColor: systemGroupedBackground }}>
        <Nork__UI_TableView.Section headerText="Form kit">
          {Object.keys(groups).map((name) => (
            <Nork__UI_TableView.NavigationRow
              key={name}
              title={name}
              content="labelOnly"
              onPress={() => setOpen(name)}
            />
          ))}
        </Nork__UI_TableView.Section>
      </ScrollView>
    );
  }
  // Cancelling unmounts the group, so whatever was typed or chosen in it is gone and it opens
  // again with its initial values. Handled taps persist here as well, so a button pressed while
  // the keyboard is up reacts to the first tap.
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: systemBackground }}
      contentContainerStyle={{ paddingBottom: 40 }}
      keyboardShouldPersistTaps="handled"
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', padding: 12 }}>
        <Nork__UI_Button.CancelButton onPress={() => setOpen(undefined)} />
        <Nork__UI_Text.Headline style={{ marginLeft: 12 }}>{open}</Nork__UI_Text.Headline>
      </View>
      <Group />
    </ScrollView>
  );
}
