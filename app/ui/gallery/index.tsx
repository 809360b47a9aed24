/*
 * Lists the groups of the kit and shows the one that is pressed, on the same screen and without a
 * navigator. The only state is the name of the open group. A press on a row sets it, the cancel
 * button clears it, and the component draws either the group or the list accordingly. The groups
 * table supplies both the row titles and the components behind them.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { GridMetrics } from '../GridMetrics';
import { Nork__UI_Button } from '../Nork__UI_Button';
import { Nork__UI_TableView } from '../Nork__UI_TableView';
import { Nork__UI_Text } from '../Nork__UI_Text';
import { Theme } from '../Theme';
import { GalleryButtons } from './buttons';
import { GalleryCalendars } from './calendars';
import { GalleryFoundation } from './foundation';
import { GalleryGestures } from './gestures';
import { GalleryGuidance } from './guidance';
import { GalleryIcons } from './icons';
import { GalleryIllustrations } from './illustrations';
import { GalleryMaps } from './maps';
import { GalleryOverlays } from './overlays';
import { GalleryPeople } from './people';
import { GalleryRefresh } from './refresh';
import { GalleryRichText } from './richText';
import { GalleryRows } from './rows';
import { GalleryStatus } from './status';
import { GalleryThreads } from './threads';

/** Every component of the kit in every state. A new group is one line here. */
const groups: Record<string, ComponentType> = {
  Foundation: GalleryFoundation,
  Buttons: GalleryButtons,
  Rows: GalleryRows,
  Status: GalleryStatus,
  People: GalleryPeople,
  Guidance: GalleryGuidance,
  Refresh: GalleryRefresh,
  Gestures: GalleryGestures,
  Overlays: GalleryOverlays,
  Calendars: GalleryCalendars,
  Threads: GalleryThreads,
  'Rich text': GalleryRichText,
  Maps: GalleryMaps,
  Icons: GalleryIcons,
  Illustrations: GalleryIllustrations,
};

/**
 * Both hooks run before the early return below and have to stay there, since React needs the same
 * hooks in the same order on each render.
 */
export function KitGallery() {
  const { systemBackground, systemGroupedBackground } = Theme.useColors();
  const [open, setOpen] = useState<string>();
  // No name, or one that the table lacks, gives undefined and so leads to the list. The capital
  // letter lets JSX treat the variable as a component.
  const Group = open ? groups[open] : undefined;
  if (Group) {
    // A group is mounted just while it is open. Going back to the list drops its state, so the
    // counter of the Refresh group, for example, starts at 0 the next time.
    return (
      <ScrollView
        style={{ flex: 1, backgroundColor: systemBackground }}
        contentContainerStyle={{ paddingBottom: 40 }}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', padding: GridMetrics.marginSize }}>
          <Nork__UI_Button.CancelButton onPress={() => setOpen(undefined)} />
          <Nork__UI_Text.Headline style={{ marginLeft: 12 }}>{open}</Nork__UI_Text.Headline>
        </View>
        <Group />
      </ScrollView>
    );
  }
  // The rows follow the order in which the table is written. The name is title, React key and
  // lookup key in one, so renaming a group takes a change in one place.
  return (
    <ScrollView style={{ flex: 1, backgroundColor: systemGroupedBackground }}>
      <Nork__UI_TableView.Section headerText="Kit">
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
