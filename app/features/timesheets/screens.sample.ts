import type { SampleScreen } from '#server/sample/screens';

const walkthrough = { viewedTimesheetItemSwipeButton: true };

const withoutTimesheets: SampleScreen['prepare'] = ({ db }) => {
  for (const timesheet of db.Timesheet.list()) db.Timesheet.remove(timesheet);
};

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
];
