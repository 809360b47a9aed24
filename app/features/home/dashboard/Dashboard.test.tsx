/*
 * Tests the dashboard from the stored filter to the figures on screen, and the filter page that
 * writes it. The first test feeds known timesheets to the server and moves the period by
 * dispatching to the store, as the filter page would. The second follows the header's button
 * between the owner's tabs. The last applies and resets a filter and compares the whole dashboard
 * state each time.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CalendarDay } from '#/core/time/CalendarDay';
import { Nork__CompanyDashboard_Filter } from '#/features/home/dashboard/Nork__CompanyDashboard_Filter';
import { Nork__CompanyDashboardScreen } from '#/features/home/dashboard/Nork__CompanyDashboardScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

const { store } = AppStoreSetup;
const { SetMyDashboardFilter } = AppAction.Dashboard;
/**
 * The end is the last millisecond of the 31st, so a shift on that evening still falls inside.
 */
const january = { fromTime: '2020-01-01T00:00:00.000Z', toTime: '2020-01-31T23:59:59.999Z' };

test('the hours are those of the period, its last evening included', async () => {
  const company = createServer();
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  // One of the employee's own timesheets serves as the model. Its id is left out so that the added
  // copies don't share it.
  const { id: _, ...model } = db.Timesheet.find({ employeeId: person(db, 'employee').id })!;
  // Approved in January are 1440 and 30 minutes, together 1470 or 24h 30m; submitted are 510, or
  // 8h 30m. The 7 rejected minutes and the 60 of February would show up as a wrong total if they
  // were counted.
  for (const [day, state, totalDuration] of [
    ['01-10', 'APPROVED', 1440],
    ['01-31', 'APPROVED', 30],
    ['01-12', 'SUBMITTED', 510],
    ['01-13', 'REJECTED', 7],
    ['02-01', 'APPROVED', 60],
  ] as const) {
    // Evening hours make the shift of the 31st fall outside if a period ended at the start of its
    // last day.
    const period = { from: `2020-${day}T20:00:00.000Z`, to: `2020-${day}T22:00:00.000Z`, timezone: 'UTC' };
    db.Timesheet.add({ ...model, ...period, state, totalDuration });
  }
  await mount(<Nork__CompanyDashboardScreen />, { as: 'employee', company });
  await screen.findByText('Summaries of this month');
  // The tab's title is missing because someone who isn't an owner gets their own dashboard without
  // tabs.
  expect(screen.queryByText('Overview')).toBeNull();

  // Set before the dispatch, since the new period is what sends the query that has to fail.
  company.faults.add({ operation: 'TimesheetReportQuery', kind: 'error' });
  act(() => void store.dispatch(SetMyDashboardFilter(january)));
  await screen.findByText('Could not be loaded.');
  // Matches any duration, so even a 0h 0m beside the error would fail the test.
  expect(screen.queryByText(/^\d+h \d+m$/)).toBeNull();
  await press('Retry');
  await screen.findByText('24h 30m');
  expect(screen.getByText('8h 30m')).toBeOnTheScreen();
  expect(screen.getByText('From Wed, 01 Jan 2020 to Fri, 31 Jan 2020')).toBeOnTheScreen();
});

test('the header has the filter of the tab in front', async () => {
  // Only My Dashboard gets a stored filter, so the selected state of the one button tells which
  // tab owns the header.
  await mount(<Nork__CompanyDashboardScreen />, { as: 'owner', before: [SetMyDashboardFilter(january)] });
  await screen.findByText('Most reliable');
  expect(screen.getByLabelText('Filter')).not.toBeSelected();
  await press('My Dashboard');
  await waitFor(() => expect(screen.getByLabelText('Filter')).toBeSelected());
  await press('Overview');
  await waitFor(() => expect(screen.getByLabelText('Filter')).not.toBeSelected());
  fireEvent.press(screen.getByLabelText('Filter'));
  await waitFor(() => expect(navigate.ref.getCurrentRoute()?.params).toEqual({ filterType: 'overview' }));
});

test('the filter stores this month and the schedule for its own tab, and resets it', async () => {
  const options = { as: 'owner', params: { filterType: 'overview' } } as const;
  // Going back is stubbed, so the page is still there for Reset after Apply.
  jest.spyOn(navigate, 'back').mockReturnValue(true);
  await mount(<Nork__CompanyDashboard_Filter />, options);
  await screen.findByText('All schedules');
  fireEvent.press(screen.getAllByRole('radio')[1]!);
  await act(() => new Promise(requestAnimationFrame));
  await press('Apply');
  // Only a schedule was picked, yet the period is stored too, filled in from this month. Slicing a
  // day such as 2020-01-15 to eight characters leaves 2020-01-, to which the first is added.
  // Comparing the whole state also shows that the other tab got no filter.
  expect(store.getState().dashboard).toEqual({
    overviewDashboardFilter: {
      fromTime: `${CalendarDay.of(new Date()).slice(0, 8)}01T00:00:00.000Z`,
      toTime: expect.stringMatching(/T23:59:59.999Z$/),
      schedules: [expect.objectContaining({ name: expect.any(String) })],
    },
  });
  await press('Reset');
  // toEqual passes over undefined keys, so a filter that is set to undefined counts as reset.
  expect(store.getState().dashboard).toEqual({});
});
