/*
 * Covers the people tab and the people search, from the filter sentence and the tile caption up to
 * whole screens. The table tests call the helpers directly, while the others mount a screen under
 * a sample role and check what it shows. Slow and failing answers come from faults that a test
 * adds to its server for `UsersQuery`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { personCaption } from '#/features/people/personCaption';
import { Nork__PeopleSearchScreen } from '#/features/people/search/Nork__PeopleSearchScreen';
import { PeopleFilterHelpers } from '#/features/people/team/filter/PeopleFilterHelpers';
import { Nork__PeopleScreen } from '#/features/people/team/Nork__PeopleScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

// No schedule, 'All' and no state together are no filter, so the first case expects undefined and
// not "All employees".
test.each([
  ['', 'All', undefined, undefined],
  ['', 'All', 'ACTIVE', 'All active employees'],
  ['', 'WorkingToday', undefined, 'Employees working today'],
  ['R&D', 'All', undefined, 'All employees of R&D'],
  ['Kitchen', 'OffToday', 'DEACTIVATED', 'Archived employees off today of Kitchen'],
] as const)('the sentence for "%s", %s, %s', (schedule, status, state, sentence) => {
  expect(PeopleFilterHelpers.buildFilterMessage(schedule, status, state)).toBe(sentence);
});

// The limit includes the dots: 28 letters stay whole, while 29 are cut to 25 plus "...", which is
// 28 again.
test.each([
  [{ name: 'a'.repeat(28) }, 'a'.repeat(28)],
  [{ name: 'a'.repeat(29) }, `${'a'.repeat(25)}...`],
  [{ dataState: 'EMAIL_MISSING' }, 'Ann ⚠️'],
  [{ birthday: new Date('1990-03-05T00:00:00Z') }, 'Ann 🎂'],
  [{ birthday: new Date('1990-03-06T00:00:00Z') }, 'Ann'],
] as const)('a tile of %j', (own, caption) => {
  const user = { name: 'Ann', dataState: 'COMPLETE', birthday: null, ...own } as const;
  // It is 23:00 local time on 5 March. West of Greenwich that is already 6 March in UTC, yet the
  // birthday stored as 5 March UTC must match, and the one on 6 March must not.
  const options = { isMe: false, longestName: 28, today: new Date(2025, 2, 5, 23) };
  expect(personCaption(user, options)).toBe(caption);
});

test('the banner and the sheet narrow the grid, and only what is applied counts', async () => {
  await mount(<Nork__PeopleScreen />, { as: 'owner' });
  await screen.findByText(/^Emma Castillo/);
  fireEvent.press(screen.getByLabelText('Filter'));
  await screen.findByText('Archived');
  await press('Archived');
  // Cancelling closes the sheet without applying, so the grid's sentence must not appear.
  await press('Cancel');
  expect(screen.queryByText('All archived employees')).not.toBeOnTheScreen();
  // The sheet has to be gone before the next press on the filter button, or the later wait for
  // "Apply" could find the old one.
  await waitFor(() => expect(screen.queryByText('Apply')).not.toBeOnTheScreen());

  fireEvent.press(screen.getByLabelText('Filter'));
  await screen.findByText('Apply');
  // "Archived" isn't pressed again here: the sheet kept the cancelled choice, and applying it now
  // is enough.
  await press('Apply');
  await screen.findByText('All archived employees');
  await screen.findByText(/^Paul Novak/);
  expect(screen.queryByText(/^Emma Castillo/)).not.toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText('Apply')).not.toBeOnTheScreen());

  fireEvent.press(screen.getByLabelText('Filter'));
  await screen.findByText('Reset');
  await press('Reset');
  await screen.findByText(/^Emma Castillo/);
  // A string matches a whole text, so this finds the banner's mark and not a tile such as "Walter
  // Quinn ⚠️".
  fireEvent.press(await screen.findByText('⚠️'));
  await screen.findByText('All missing info employees');
  await screen.findByText('Walter Quinn ⚠️');
  expect(screen.getByText('Share join code')).toBeOnTheScreen();
  expect(screen.queryByText('Add email manually')).not.toBeOnTheScreen();
});

test('a failed load is no empty team, and an employee is offered no way to add members', async () => {
  const company = createServer();
  // The first load fails, and the press on "Retry" below gets an ordinary answer.
  company.faults.add({ operation: 'UsersQuery', kind: 'http500' });
  await mount(<Nork__PeopleScreen />, { as: 'employee', company });
  await screen.findByText('Retry');
  expect(screen.queryByText('No employees')).not.toBeOnTheScreen();
  await press('Retry');
  const own = await screen.findByText(/^Emma Castillo \(You\)/);
  expect(screen.queryByLabelText('Add')).not.toBeOnTheScreen();
  expect(screen.queryByText('⚠️')).not.toBeOnTheScreen();

  fireEvent.press(own);
  const { id } = person(company.db, 'employee');
  // `toMatchObject` tolerates the further `employee` parameter that `openEmployee` sends along.
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'EMPLOYEE_SCREEN',
    params: { employeeId: id, transitionId: id },
  });
});

test('the sample payroll admin has a team to see', async () => {
  await mount(<Nork__PeopleScreen />, { as: 'payroll' });
  await screen.findByText(/^Emma Castillo/);
});

test('a search shows only the answer to its latest keyword', async () => {
  const { company } = await mount(<Nork__PeopleSearchScreen />, { as: 'owner' });
  const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
  search('Walter');
  await screen.findByText('Walter Quinn⚠️');

  company.faults.add({ operation: 'UsersQuery', kind: 'delay', delay: 600 });
  search('Emma');
  // The list is empty once the request for "Emma" has taken its delay. It is then still
  // unanswered, and Walter's row must already be gone.
  await waitFor(() => expect(company.faults.list()).toHaveLength(0));
  expect(screen.queryByText(/Walter/)).not.toBeOnTheScreen();

  // This answer comes after the late one.
  company.faults.add({ operation: 'UsersQuery', kind: 'delay', delay: 600 });
  search('nobody');
  await screen.findByText(/No users matched/);
  expect(screen.queryByText(/Emma/)).not.toBeOnTheScreen();
  search('');
  await screen.findByText('Please enter a name to continue');
});
