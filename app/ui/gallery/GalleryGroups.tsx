/*
 * Switches between a list of names and the one component that was picked from it. The name in
 * `open` is the whole state: a press on a row sets it, and the cancel button clears it. Going back
 * unmounts the group, so whatever it kept is gone when it is opened again.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Theme } from '#/ui/theme/Theme';

/**
 * The keys of `groups` are the row titles, the headline and the React keys at once.
 */
type Props = { title: string; groups: Readonly<Record<string, ComponentType>> };

/** A menu of groups, each of which opens in its place. */
export function GalleryGroups({ title, groups }: Props) {
  const { systemBackground, systemGroupedBackground } = Theme.useColors();
  const [open, setOpen] = useState<string>();
  // A name without a component leads back to the list. The capital letter matters: JSX would take
  // `<group />` for a built-in element.
  const Group = open ? groups[open] : undefined;
  if (Group) {
    return (
      <ScrollView
        style={{ flex: 1, backgroundColor: systemBackground }}
        contentContainerStyle={{ paddingBottom: 40 }}
        keyboardShouldPersistTaps="handled"
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', padding: GridMetrics.marginSize }}>
          <Nork__UI_Button.CancelButton onPress={() => setOpen(undefined)} />
          <Nork__UI_Text.Headline style={{ marginLeft: 12 }}>{open}</Nork__UI_Text.Headline>
        </View>
        <Group />
      </ScrollView>
    );
  }
  return (
    <ScrollView style={{ flex: 1, backgroundColor: systemGroupedBackground }}>
      <Nork__UI_TableView.Section headerText={title}>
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
