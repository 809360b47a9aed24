/*
 * Tests the default select field through its rendered page, by pressing texts as a user would. A
 * plain text serves as the form row, and the marks are read by accessibility role. One test keeps
 * the single choice in state, the other passes the multiple choice in by rerender.
 */
import { render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Nork__Form_SelectField } from '#/form/fields/Nork__Form_SelectField';
import { KitProviders } from '#/testing/KitProviders';
import { press } from '#/testing/press';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { DefaultSelectField } = Nork__Form_SelectField;

const names = ['None', 'Monday', 'Tuesday', 'Wednesday'];
/**
 * Leaves out None, which the field itself adds through allowNone.
 */
const days = names.slice(1).map((label) => ({ label, value: label }));

const mountField = (field: ReactElement) => render(field, { wrapper: KitProviders });

const row = (text: string) => (open: () => void) => (
  <Nork__UI_Text.Body onPress={open}>{text}</Nork__UI_Text.Body>
);

/**
 * Gives the checked names in the order of the names array, not in that of the presses.
 */
const getChecked = (role: 'radio' | 'checkbox') =>
  names.filter((name) => screen.queryByRole(role, { name, checked: true }));

function DayField() {
  const [day, setDay] = useState<string>();
  return (
    <DefaultSelectField.SingleSelect
      data={days}
      value={day}
      onSelect={setDay}
      allowNone
      render={row(`Day: ${day}`)}
    />
  );
}

test('one of several: a press chooses it and closes the page', async () => {
  mountField(<DayField />);
  await press('Day: undefined');
  expect(getChecked('radio')).toEqual(['None']);
  await press('Tuesday');
  expect(screen.queryByText('Monday')).toBeNull();
  await press('Day: Tuesday');
  expect(getChecked('radio')).toEqual(['Tuesday']);
  await press('None');
  expect(screen.getByText('Day: undefined')).toBeTruthy();
});

test('several: only Done reports them, and what must stay stays', async () => {
  const onSelect = jest.fn();
  const field = (values: string[]) => (
    <DefaultSelectField.MultiSelect
      data={days}
      values={values}
      onSelect={onSelect}
      allowNone
      allowUnselect={false}
      render={row('Days')}
    />
  );
  const { rerender } = mountField(field(['Monday']));
  await press('Days');
  // Monday was given and may not be unselected, so its press changes nothing. Wednesday is added,
  // Tuesday is added, and the second Wednesday takes the first away.
  for (const day of ['Monday', 'Wednesday', 'Tuesday', 'Wednesday']) await press(day);
  expect(getChecked('checkbox')).toEqual(['Monday', 'Tuesday']);
  await press('Cancel');
  expect(onSelect).not.toHaveBeenCalled();

  // What was not reported is still there, until the form comes with other values.
  rerender(field(['Monday']));
  await press('Days');
  await press('Done');
  expect(onSelect).toHaveBeenLastCalledWith(['Monday', 'Tuesday']);
  rerender(field(['Wednesday']));
  await press('Days');
  expect(getChecked('checkbox')).toEqual(['Wednesday']);
  // None empties the choice even though allowUnselect is false, and it counts as checked while the
  // choice is empty.
  await press('None');
  expect(getChecked('checkbox')).toEqual(['None']);
  await press('Done');
  expect(onSelect).toHaveBeenLastCalledWith([]);
});
