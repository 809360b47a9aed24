/*
 * Describes sample views of the timesheet screens: a route, the role that is signed in and, where
 * needed, params, changes to the sample data and steps to take. Every route of timesheetRoutes
 * appears at least once. Entries that share a route and a role differ in their state, so give a
 * new one its own.
 */
import type { SampleScreen } from '#server/sample/screens';

/**
 * Marks the swipe hint as already seen, for views of the team's list that should not show it.
 */
const walkthrough = { viewedTimesheetItemSwipeButton: true };

/**
 * Empties the timesheets of the whole sample company, so it suits the team's list and one's own
 * alike.
 */
const withoutTimesheets: SampleScreen['prepare'] = ({ db }) => {
  for (const timesheet of db.Timesheet.list()) db.Timesheet.remove(timesheet);
};

/**
 * Picks the first submitted timesheet that has a break and whose reference is an existing time
 * card. Several views rely on it, so the sample data must keep at least one such timesheet.
 */
const pendingFromCard = ({ db, idOf }: Parameters<NonNullable<SampleScreen['params']>>[0]) => ({
  id: idOf(
    db.Timesheet.list(
      (each) =>
        each.state === 'SUBMITTED' && each.breaks.length > 0 && !!db.TimeCard.get(each.referenceObjectId),
    )[0],
  ),
});

export const screens: SampleScreen[] = [
  { route: 'TIMESHEETS_SCREEN', as: 'owner', walkthrough },
  { route: 'TIMESHEETS_SCREEN', as: 'manager', params: () => ({ tabIndex: 1 }) },
  {
    route: 'TIMESHEETS_SCREEN',
    as: 'payroll',
    state: 'menu open',
    walkthrough,
    steps: ['accessibility.more_options'],
  },
  { route: 'TIMESHEETS_SCREEN', as: 'owner', state: 'empty', prepare: withoutTimesheets },
  {
    route: 'TIMESHEETS_SCREEN',
    as: 'owner',
    state: 'filtered',
    walkthrough,
    steps: ['all', 'filter', 'approved', 'rejected', 'apply'],
  },
  { route: 'TIMESHEETS_FILTER_SCREEN', as: 'owner', params: () => ({ filterType: 'all' }) },
  { route: 'MY_TIMESHEETS_SCREEN', as: 'employee', params: () => ({ tabIndex: 1 }) },
  { route: 'MY_TIMESHEETS_SCREEN', as: 'employee', state: 'empty', prepare: withoutTimesheets },
  { route: 'MY_TIMESHEETS_SCREEN', as: 'employee', state: 'pending filter', steps: ['filter'] },
  { route: 'MY_TIMESHEETS_SCREEN', as: 'employee', state: 'all filter', steps: ['all', 'filter'] },
  { route: 'TIMESHEET_DETAILS_SCREEN', as: 'owner', params: pendingFromCard, steps: ['total'] },
  {
    route: 'TIMESHEET_DETAILS_SCREEN',
    as: 'payroll',
    state: 'menu open',
    params: pendingFromCard,
    steps: ['accessibility.more_options'],
  },
  {
    route: 'TIMESHEET_DETAILS_SCREEN',
    as: 'owner',
    state: 'from leave',
    // The reference id doesn't tell its type, so looking it up among the leave requests is what
    // shows that the timesheet came from leave.
    params: ({ db, idOf }) => ({
      id: idOf(db.Timesheet.list((each) => !!db.LeaveRequest.get(each.referenceObjectId))[0]),
    }),
  },
  {
    route: 'TIMESHEET_DETAILS_SCREEN',
    as: 'owner',
    state: 'unscheduled',
    // Strictly null matters: for a timesheet without a time card the lookup gives undefined, and a
    // loose comparison would pick that one too.
    params: ({ db, idOf }) => ({
      id: idOf(db.Timesheet.list((each) => db.TimeCard.get(each.referenceObjectId)?.shiftId === null)[0]),
    }),
  },
  { route: 'NEW_TIMESHEET_SCREEN', as: 'employee', steps: ['new_timesheet_screen.add_unpaid_break'] },
  {
    route: 'NEW_TIMESHEET_SCREEN',
    as: 'payroll',
    // The same param that the team's list sends, so this is the form for somebody else's
    // timesheet.
    params: () => ({ forCurrentUser: false }),
    steps: ['create'],
  },
  {
    route: 'EDIT_TIMESHEET_SCREEN',
    as: 'owner',
    // Calls pendingFromCard directly, since its id has to be joined with a second param.
    params: (sample) => ({ ...pendingFromCard(sample), forCurrentUser: false }),
  },
  {
    route: 'RESUBMIT_TIMESHEET_SCREEN',
    as: 'owner',
    params: ({ db, idOf }) => ({ id: idOf(db.Timesheet.find({ state: 'REJECTED' })) }),
  },
  { route: 'TIMESHEETS_EXPORT_SCREEN', as: 'owner' },
  { route: 'TIMESHEETS_EXPORT_MESSAGE_SCREEN', as: 'owner' },
];
