/*
 * Walks through the position and employee pickers as a user would, in a stack of a form screen and
 * the picker screens, against a test server. A press on a row of the form opens a picker, and the
 * choice is then looked for back on the form. The tests also cover a failed load, a refused
 * creation, the rights of an employee and the tooltip of the colour button. The pickers' tests
 * mark the tooltip as viewed beforehand where they deal with positions, and the last test leaves
 * it unmarked to see it appear.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { Nork__EmployeeWithSettingSelectScreen } from '#/form/pickers/Nork__EmployeeWithSettingSelectScreen';
import { Nork__Form_EmployeeWithSettingSelect } from '#/form/pickers/Nork__Form_EmployeeWithSettingSelect';
import { Nork__Form_GroupSelect } from '#/form/pickers/Nork__Form_GroupSelect';
import { Nork__Form_GroupsSelect } from '#/form/pickers/Nork__Form_GroupsSelect';
import { Nork__GroupSelectScreen } from '#/form/pickers/Nork__GroupSelectScreen';
import { Nork__GroupsSelectScreen } from '#/form/pickers/Nork__GroupsSelectScreen';
import type { Group, UserWithSetting } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { createServer } from '#server/start';

const Stack = createStackNavigator();
/**
 * Keeps the tooltip of the colour button out of the tests that aren't about it.
 */
const explained = [AppAction.Walkthrough.MarkCreateGroupColorButtonViewed()];
/**
 * Looks the field up anew at each call and waits for it, so a test doesn't hold on to an outdated
 * element after a render.
 */
const search = () => screen.findByPlaceholderText('Search or add a new position');

/**
 * Holds the choices as a real form would. The names of the several positions are written out as
 * text, and the employee's working time is put into the error, because the test can then read from
 * the screen what the picker handed over.
 */
function FormScreen() {
  const [one, setOne] = useState<Group>();
  const [several, setSeveral] = useState<readonly Group[]>([]);
  const [employee, setEmployee] = useState<UserWithSetting>();
  return (
    <>
      <Nork__Form_GroupSelect value={one} onSelect={setOne} allowNone />
      <Nork__Form_GroupsSelect value={several} onSelect={setSeveral} />
      <Nork__UI_Text.Body>{several.map(({ name }) => name).join(', ')}</Nork__UI_Text.Body>
      <Nork__Form_EmployeeWithSettingSelect
        value={employee}
        onSelect={setEmployee}
        excludeCurrentUser
        type_="manager"
        nameOnly
        error={`${employee?.membershipSettings?.typicalWorkDuration} minutes a day`}
      />
    </>
  );
}

/**
 * The form comes first in the stack and is therefore the screen that opens.
 */
const form = (
  <Stack.Navigator>
    <Stack.Screen name="NEW_SHIFT_SCREEN" component={FormScreen} />
    <Stack.Screen name="GROUP_SELECT_SCREEN" component={Nork__GroupSelectScreen} />
    <Stack.Screen name="GROUPS_SELECT_SCREEN" component={Nork__GroupsSelectScreen} />
    <Stack.Screen
      name="EMPLOYEE_WITH_SETTING_SELECT_SCREEN"
      component={Nork__EmployeeWithSettingSelectScreen}
    />
  </Stack.Navigator>
);

test('several positions, of which one is made on the spot, come to their row', async () => {
  const company = createServer();
  // The first load of the positions fails, so the list has to be reached through "Retry".
  company.faults.add({ operation: 'GroupsQuery', kind: 'http500' });
  await mount(form, { isNavigator: true, as: 'manager', company, before: explained });
  fireEvent.press(screen.getByText('Add position'));
  fireEvent.press(await screen.findByText('Retry'));
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Host' }));

  // What exists can't be added again, in whatever letters, nor with the blank that keyboards add to a word.
  fireEvent.changeText(await search(), 'sERVER ');
  expect(screen.getByRole('checkbox', { name: 'Server' })).toBeTruthy();
  // "sERVER " still finds the existing "Server", and the same comparison keeps the button away.
  expect(screen.queryByText('Add')).toBeNull();

  fireEvent.changeText(await search(), 'Sommelier');
  // The refused creation must leave the name in the field and the button usable, so that the same
  // press works the second time.
  company.faults.add({ operation: 'CreateGroupsMutation', kind: 'refuse' });
  fireEvent.press(screen.getByText('Add'));
  // The button is disabled while the request runs, so its return marks the end of the refused
  // attempt. A press before that would be lost.
  await waitFor(() => expect(screen.getByText('Add')).toBeEnabled());
  expect(screen.getByDisplayValue('Sommelier')).toBeTruthy();
  fireEvent.press(screen.getByText('Add'));
  // The new position is already checked, although nobody tapped it: creating it in this picker
  // also selects it.
  await screen.findByRole('checkbox', { name: 'Sommelier', checked: true });
  expect((await search()).props.value).toBe('');
  // The colour was drawn on the client and travelled with the name, so the stored record must have
  // one.
  expect(company.db.Group.find({ name: 'Sommelier' })?.color).toMatch(/^#/);

  fireEvent.press(screen.getByText('Done'));
  // "Host" was checked before the search and the creation, so its presence shows that neither
  // dropped the earlier choice.
  expect(await screen.findByText('Host, Sommelier')).toBeTruthy();
  expect(navigate.ref.getCurrentRoute()?.name).toBe('NEW_SHIFT_SCREEN');
});

test('one position is chosen by a tap, and taken back by "All"', async () => {
  // An employee may choose a position, but not make one.
  await mount(form, { isNavigator: true, as: 'employee', before: explained });
  fireEvent.press(screen.getByText('Position'));
  fireEvent.changeText(await search(), 'Sommelier');
  // The name is new and would bring up the button for a manager, so its absence here comes from
  // the policy.
  expect(screen.queryByText('Add')).toBeNull();
  fireEvent.changeText(await search(), '');
  fireEvent.press(await screen.findByRole('radio', { name: 'Host' }));
  // Waits until the picker has gone, since the next press is meant for the row of the form, which
  // now bears the name of the position.
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());

  fireEvent.press(screen.getByText('Host'));
  await screen.findByRole('radio', { name: 'Host', checked: true });
  fireEvent.press(screen.getByRole('radio', { name: 'All' }));
  // "All" hands no position back, and the row of the form then reads "None".
  expect(await screen.findByText('None')).toBeTruthy();
});

test('an employee comes with their working hours, out of the schedules that one manages', async () => {
  await mount(form, { isNavigator: true, as: 'manager' });
  fireEvent.press(screen.getByText('Employee'));
  const row = await screen.findByRole('radio', { name: 'Emma Castillo' });
  // Means something only after another employee's row has appeared, as an unfinished list would
  // lack this name too.
  expect(screen.queryByRole('radio', { name: 'Marcus Reed' })).toBeNull();
  fireEvent.press(row);
  // The 480 minutes, a day of eight hours, come from the settings that arrive with the chosen
  // employee. Before a choice the text says "undefined".
  expect(await screen.findByText('480 minutes a day')).toBeTruthy();
});

test('the colour of a new position explains itself once', async () => {
  // The tooltip waits a second, which the faked clock can skip. The three functions named here
  // stay real so that promises and the test server's replies still get their turn.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  try {
    await mount(<Nork__GroupSelectScreen />, { as: 'manager' });
    const opened = await screen.findByText('Got it');
    fireEvent.press(opened);
    await waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
  } finally {
    // Runs even when an expectation fails, so that the faked clock doesn't leak into other tests.
    jest.useRealTimers();
  }
});
