/*
 * Mounts the two snapshot cards with sample data and checks which counts each role sees, where a
 * row leads and when the walkthrough of the task lists counts as viewed.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Snapshot } from '#/features/home/snapshots/Snapshot';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { PersonName } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

/**
 * unfinishedShifts is left out because each case below supplies its own.
 */
const week = {
  __typename: 'ThisWeekSnapshot',
  id: 'week',
  scheduledShifts: 11,
  assignedShifts: 2,
  openShifts: 0,
  pendingTimesheets: 5,
} as const;

// The values are in the order of the rows. The manager's case shows that 0 unfinished shifts
// remove their row while 0 open shifts stay as "0". Payroll sees only the timesheets, although 4
// shifts are unfinished.
test.each<[PersonName, number, string[]]>([
  ['owner', 4, ['11', '2', '0', '4', '5']],
  ['manager', 0, ['11', '2', '0']],
  ['payroll', 4, ['5']],
])('the week of %s with %i unfinished shifts', async (as, unfinishedShifts, values) => {
  await mount(<Snapshot.ThisWeek thisWeekSnapshot={{ ...week, unfinishedShifts }} />, { as });
  expect(screen.getAllByText(/^\d+$/).map(({ props }) => props.children)).toEqual(values);
});

// No counts are passed, so the rows fall back to 0 and have to react to a tap all the same.
test('a count of 0 opens its list too', async () => {
  await mount(<Snapshot.Today scrolledToTodaySnapshot={false} />, { as: 'manager' });
  await press('Currently On Break');
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'SHIFTS_DATE_DETAILS_SCREEN',
    params: { sectionKeys: ['ON_BREAK'] },
  });
});

test.each([
  ['2024-03-01', true],
  ['2024-04-01', false],
])('the walkthrough in a workspace of %s', async (day, isIntroduced) => {
  const wasViewed = () => AppStoreSetup.store.getState().walkthrough.viewedTasksInstruction === true;
  // The creation date is changed before the mount, so that the first answer already carries it.
  // Only the older workspace gets the introductory step.
  const company = createServer();
  company.db.Workspace.update(sampleWorkspace(company.db, 'restaurants'), {
    createdAt: `${day}T00:00:00.000Z`,
  });
  await mount(<Snapshot.Today scrolledToTodaySnapshot />, { as: 'owner', company });
  if (isIntroduced) {
    await screen.findByText('Ok, show me');
    expect(wasViewed()).toBe(false);
    await press('Ok, show me');
  }
  await screen.findByText('Today Task Lists');
  // The flag is set once the task lists are pointed out, before "Got it" is pressed; the
  // introduction alone leaves it false.
  expect(wasViewed()).toBe(true);
  await press('Got it');
  await waitFor(() => expect(screen.queryByText('Today Task Lists')).not.toBeOnTheScreen());
});
