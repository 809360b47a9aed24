/*
 * Runs the pickers against the sample server, from opening to the parameters or the form row where
 * the answer arrives. The first test uses a full tree of navigators, because the answer must find
 * its way back into a tab; the others mount one screen or a small chooser. Names, roles and
 * checked states are read as a user would meet them. Most steps wait for the screen, since the
 * lists load asynchronously and a check made too early could pass or fail for the wrong reason.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__EmployeeSelectScreen } from '#/form/pickers/Nork__EmployeeSelectScreen';
import { Nork__EmployeesSelectScreen } from '#/form/pickers/Nork__EmployeesSelectScreen';
import { Nork__Form_EmployeesSelect } from '#/form/pickers/Nork__Form_EmployeesSelect';
import { Nork__JobSiteSelectScreen } from '#/form/pickers/Nork__JobSiteSelectScreen';
import { Nork__LeaveCategorySelectScreen } from '#/form/pickers/Nork__LeaveCategorySelectScreen';
import { Selectable } from '#/form/pickers/Selectable';
import type { User } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

const Root = createStackNavigator();
const Tab = createBottomTabNavigator();
/**
 * A stack within a tab within the root stack, so the form lies two navigators below the level on
 * which the picker opens.
 */
const InTab = createStackNavigator();

/**
 * Two rows open the same picker, so the screen's name alone cannot tell whose answer comes back.
 * The note is plain local state, which would be lost if the form were mounted anew.
 */
function FormScreen() {
  const [note, setNote] = useState('');
  const [guests, setGuests] = useState<readonly User[]>([]);
  const [hosts, setHosts] = useState<readonly User[]>([]);
  return (
    <>
      <TextInput value={note} onChangeText={setNote} placeholder="Note" />
      <Nork__Form_EmployeesSelect title="Guests" value={guests} onSelect={setGuests} />
      <Nork__Form_EmployeesSelect title="Hosts" value={hosts} onSelect={setHosts} />
    </>
  );
}

const FormStack = () => (
  <InTab.Navigator>
    <InTab.Screen name="PEOPLE_SCREEN" component={FormScreen} />
  </InTab.Navigator>
);
/**
 * The second tab draws nothing; it is only there to make a real choice of tabs.
 */
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="HOME_TAB" component={FormStack} />
    <Tab.Screen name="SCHEDULE_TAB">{() => null}</Tab.Screen>
  </Tab.Navigator>
);

test('people from several pages and searches come to the row of a form inside a tab', async () => {
  await mount(
    <Root.Navigator>
      <Root.Screen name="MAIN_STACK" component={Tabs} />
      <Root.Screen name="EMPLOYEES_SELECT_SCREEN" component={Nork__EmployeesSelectScreen} />
    </Root.Navigator>,
    { isNavigator: true, as: 'owner' },
  );
  // Typed before the picker opens, to be looked for again after the return.
  fireEvent.changeText(screen.getByPlaceholderText('Note'), 'Bring keys');
  fireEvent.press(screen.getByText('Hosts'));
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Emma Castillo' }));
  // Waits for the tick to show before the search replaces the list.
  await screen.findByRole('checkbox', { name: 'Emma Castillo', checked: true });

  // On the second page, and found by its name.
  expect(screen.queryByText('Yara Haddad-Montgomery')).toBeNull();
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'yara');
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Yara Haddad-Montgomery' }));
  await screen.findByRole('checkbox', { name: 'Yara Haddad-Montgomery', checked: true });
  // Clearing the search brings back the full list, where the earlier tick must have survived.
  fireEvent.changeText(screen.getByPlaceholderText('Search'), '');
  await screen.findByRole('checkbox', { name: 'Emma Castillo', checked: true });

  fireEvent.press(screen.getByText('Done'));
  // Both names in one text show that choices from the full list and from the search were answered
  // together.
  expect(await screen.findByText('Emma Castillo and Yara Haddad-Montgomery')).toBeTruthy();
  // The note is still there, so the answer came back to the same form and not to a new copy.
  expect(screen.getByDisplayValue('Bring keys')).toBeTruthy();
  expect(navigate.ref.getCurrentRoute()?.name).toBe('PEOPLE_SCREEN');

  // The other row has its own choice.
  fireEvent.press(screen.getByText('Guests'));
  // Emma was chosen for Hosts, so she must be unticked when Guests opens the picker.
  await screen.findByRole('checkbox', { name: 'Emma Castillo', checked: false });
});

test('people who are left out never show, and the end of the list brings more', async () => {
  const company = createServer();
  const marcus = person(company.db, 'manager');
  // Makes the people query fail, which is why the test goes on by pressing Retry.
  company.faults.add({ operation: 'UsersQuery', kind: 'http500' });
  await mount(<Nork__EmployeeSelectScreen />, {
    as: 'owner',
    company,
    params: { excludedUserIds: [marcus.id], allowNone: true, noneItemType: 'none' },
  });
  fireEvent.press(await screen.findByText('Retry'));
  const first = await screen.findByRole('radio', { name: 'Helen Marsh' });
  // No value is among the params, so "None" counts as the chosen option.
  expect(screen.getByRole('radio', { name: 'None', checked: true })).toBeTruthy();
  // Checked only after Helen has appeared; in a list still loading, the absence of Marcus would
  // prove nothing.
  expect(screen.queryByText('Marcus Reed')).toBeNull();

  // Without a layout only the first rows are drawn.
  const countRows = () => screen.UNSAFE_getByType(FlatList).props.data.length;
  const before = countRows();
  // The event is fired on a row and climbs to the nearest ancestor that handles it, the list.
  fireEvent(first, 'endReached');
  await waitFor(() => expect(countRows()).toBeGreaterThan(before));
});

/**
 * Holds the choice without a navigator. The ticked people are passed as initialValues too, so that
 * prop changes with each tap, the case in which rows might move.
 */
function Chooser() {
  const [chosen, choose] = useState<readonly User[]>([]);
  // An absent user, the "none" option, is ignored.
  const toggle = (user?: User) => user && choose(Selectable.toggle(chosen, user));
  const { UserSelectField } = Nork__EmployeeSelectScreen;
  return <UserSelectField.MultiSelect initialValues={chosen} values={chosen} onSelect={toggle} />;
}

test('whoever is ticked stays in place, so that the next tap is not on their neighbour', async () => {
  await mount(<Chooser />, { as: 'owner' });
  const rows = await screen.findAllByRole('checkbox');
  // The fourth row, so that there are three places above it to which it could wrongly jump.
  fireEvent.press(rows[3]!);
  // Looked up by position and not by name: a row that had moved up would leave an unticked
  // neighbour here.
  await waitFor(() => expect(screen.getAllByRole('checkbox')[3]).toBeChecked());
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
});

test('only who may add a job site is offered to, and it will belong to the schedule', async () => {
  const company = createServer();
  // The id is taken from the server's own data, so the filter by schedule matches real job sites.
  const id = company.db.Schedule.find({ name: 'Harbour Street' })?.id;
  const schedule = {
    __typename: 'Schedule',
    id,
    name: 'Harbour Street',
    default: false,
    defaultJobSite: null,
  };
  // Both roles use the same company and schedule, so only the permission differs.
  const screenOf = (as: 'manager' | 'shiftPlanner') =>
    mount(<Nork__JobSiteSelectScreen />, { as, company, params: { schedule } });

  const planner = await screenOf('shiftPlanner');
  // The list must have loaded before the missing Add button means anything.
  await screen.findByText('Harbour Street Restaurant');
  expect(screen.queryByLabelText('Add')).toBeNull();
  // Removed before the second mount, so that the queries below find only the manager's screen.
  planner.unmount();

  await screenOf('manager');
  fireEvent.changeText(await screen.findByPlaceholderText('Search'), 'nowhere');
  // After a search without results the body has no button of its own, so the Add pressed next is
  // the one in the header.
  expect(await screen.findByText(/No job sites matched your search/)).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Add'));
  // The schedule must arrive with the route, since the new job site is to belong to it.
  await waitFor(() =>
    expect(navigate.ref.getCurrentRoute()).toMatchObject({
      name: 'NEW_JOB_SITE_SCREEN',
      params: { schedule },
    }),
  );
});

test('a leave category that is paid or unpaid is two choices', async () => {
  const name = 'LEAVE_CATEGORY_SELECT_SCREEN';
  // The screen names itself as the one that asked, so its answer lands in the params of the route
  // that is already open and can be read there.
  await mount(<Nork__LeaveCategorySelectScreen />, {
    as: 'employee',
    name,
    params: { fromScreenName: name },
  });
  // The text is the kind under a category's name, and several categories may show it; the first is
  // taken.
  fireEvent.press((await screen.findAllByText('Unpaid Leave'))[0]!);
  // The name alone would fit both rows of the category. The end of the id tells them apart:
  // "abc___unpaid" matches, "abc___paid" does not.
  await waitFor(() =>
    expect(navigate.ref.getCurrentRoute()?.params).toMatchObject({
      selectedLeaveCategory: { name: 'Vacation', id: expect.stringMatching(/^\w+___unpaid$/) },
    }),
  );
});
