/*
 * Shows select fields for one choice and for several, each opened from a plain form row. The field
 * passes an open function to its render prop, and the row calls it when pressed. Choices go into
 * state here, and the row's text is built from that state on each render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__Form_SelectField } from '#/form/fields/Nork__Form_SelectField';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { DefaultSelectField } = Nork__Form_SelectField;

type Priority = 'LOW' | 'MEDIUM' | 'HIGH';
/**
 * Typing value as Priority ties the options to the union: a misspelt value doesn't compile. The
 * label is what the options carry for display, while the row below prints the value itself, so
 * choosing Low shows LOW.
 */
const priorities: { label: string; value: Priority }[] = [
  { label: 'Low', value: 'LOW' },
  { label: 'Medium', value: 'MEDIUM' },
  { label: 'High', value: 'HIGH' },
];
const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
/**
 * Label and value are the same word, which is why the chosen values can be joined into the row's
 * text without looking up labels.
 */
const dayOptions = days.map((label) => ({ label, value: label }));

/**
 * Called in two steps: row('Priority', 'None') fixes the texts and returns the function that the
 * field calls with its open function. The value is a plain string, so a new choice is shown
 * because the parent renders again and calls row anew.
 */
const row = (label: string, value: string) => (open: () => void) => (
  <Nork__Form_RowItem
    label={label}
    renderValue={() => <Nork__UI_Text.Body color="secondaryLabel">{value}</Nork__UI_Text.Body>}
    onPress={open}
  />
);

export function GallerySelects() {
  // Undefined stands for no choice; allowNone lets the user return to it, and the row then shows
  // None.
  const [priority, setPriority] = useState<Priority>();
  // Shared by both multiple selects, so a day added in one is chosen in the other. The second
  // forbids taking a day back, but the first may still remove it from the same list. The row joins
  // the days in list order: Monday and Friday give "Monday, Friday". An empty list joins to an
  // empty string, which is falsy, so the row falls back to None.
  const [chosen, setChosen] = useState<readonly string[]>(['Monday']);
  return (
    <View>
      <Block title="SelectField: one, several, several that can't be taken back" wide>
        <Nork__UI_TableView.Section>
          <DefaultSelectField.SingleSelect
            title="Priority"
            data={priorities}
            value={priority}
            onSelect={setPriority}
            allowNone
            note="Tasks of high priority come first."
            render={row('Priority', priority ?? 'None')}
          />
          <DefaultSelectField.MultiSelect
            title="Days"
            data={dayOptions}
            values={chosen}
            onSelect={setChosen}
            allowNone
            render={row('Days', chosen.join(', ') || 'None')}
          />
          <DefaultSelectField.MultiSelect
            title="More days"
            data={dayOptions}
            values={chosen}
            onSelect={setChosen}
            allowUnselect={false}
            render={row('More days', chosen.join(', ') || 'None')}
          />
        </Nork__UI_TableView.Section>
      </Block>
    </View>
  );
}
