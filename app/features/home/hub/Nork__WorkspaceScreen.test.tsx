/*
 * Mounts the menu screen against a sample server and checks which rows a role gets to see and how
 * the numbers follow the data. The last two tests put a fault on the timesheets query once the
 * first count has appeared, so what shows next must come from the client's cache.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Nork__WorkspaceScreen } from '#/features/home/hub/Nork__WorkspaceScreen';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

/**
 * These texts depend on the role. `filter` below keeps this order, so the expected lists have to
 * follow it too.
 */
const restricted = [
  'My Company',
  'Awaiting Approval',
  'Timesheets',
  'Leaves',
  'Shift Requests',
  'My Shifts',
  'Book A Tutorial',
];

test.each<[PersonName, string[]]>([
  ['owner', restricted],
  ['manager', restricted.slice(1)],
  ['payroll', ['Awaiting Approval', 'Timesheets']],
  ['employee', []],
])('the rows of %s', async (as, rows) => {
  await mount(<Nork__WorkspaceScreen />, { as });
  // Waits for the badges to load, so that the comparison doesn't run on a half-loaded screen.
  await waitFor(() => expect(screen.queryAllByLabelText('Loading')).toHaveLength(0));
  expect(restricted.filter((text) => screen.queryByText(text))).toEqual(rows);
});

test('a manager is only told of missing addresses in the schedules that they manage', async () => {
  const company = createServer();
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const walter = person(db, 'withoutEmail').id;
  // The person is taken out of these schedules below; any other entries of theirs stay, and still
  // the warning must go.
  const managed = db.RolesUser.list({ userId: person(db, 'manager').id })
    .flatMap(({ managingSchedules }) => managingSchedules ?? [])
    .map(({ scheduleId }) => scheduleId);
  await mount(<Nork__WorkspaceScreen />, { as: 'manager', company });
  await screen.findByText('⚠️1');
  for (const entry of db.ScheduleUser.list({ userId: walter }))
    if (managed.includes(entry.scheduleId)) db.ScheduleUser.remove(entry);
  // The rows were removed straight from the server's database, so the client has to be told to ask
  // again.
  await act(() => GraphqlClientSetup.client.refetchQueries({ include: ['UsersQuery'] }));
  expect(screen.queryByText('⚠️1')).not.toBeOnTheScreen();
});

function Approve({ timesheetIds }: { timesheetIds: string[] }) {
  const [approve] = TimesheetHooks.useApproveTimesheets();
  return <Nork__UI_Button.DoneButton onPress={() => approve({ variables: { input: { timesheetIds } } })} />;
}

test('the badge follows an approval without asking for the count', async () => {
  const company = createServer();
  // One more than the badge can show: 100 appears as 99+, and a single approval brings it to 99.
  const timesheetIds = [replaceTimesheets(company, 100)[0]!.id];
  await mount(
    <>
      <Nork__WorkspaceScreen />
      <Approve timesheetIds={timesheetIds} />
    </>,
    { as: 'payroll', company },
  );
  await screen.findByText('99+');
  // The fault comes before the approval, so a refetch can't be what brings the 99.
  company.faults.add({ operation: 'TimesheetsQuery', kind: 'drop' });
  await press('Done');
  await screen.findByText('99');
});

/**
 * A new `key` makes React unmount the screen and mount a fresh one, like a second visit.
 */
function Reopened() {
  const [visit, setVisit] = useState(0);
  return (
    <>
      <Nork__WorkspaceScreen key={visit} />
      <Nork__UI_Button.DoneButton onPress={() => setVisit(visit + 1)} />
    </>
  );
}

test('a cached count shows while the server is slow to answer', async () => {
  const company = createServer();
  replaceTimesheets(company, 7);
  await mount(<Reopened />, { as: 'payroll', company });
  await screen.findByText('7');
  company.faults.add({ operation: 'TimesheetsQuery', kind: 'delay', delay: 2000 });
  await press('Done');
  // `getByText` doesn't wait, unlike `findByText`, so the 7 has to be there before the delayed
  // answer.
  expect(screen.getByText('7')).toBeOnTheScreen();
});
