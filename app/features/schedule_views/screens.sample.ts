/*
 * Lists the sample screens: the route to open, the role to open it as, its params, and the steps
 * to take once it is there. `state` tells apart the entries that share a route.
 */
import { Schedule } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

/**
 * Noon in UTC is 10 June on clocks from UTC-12 to UTC+11, so the day shown hardly depends on where
 * this runs.
 */
const date = '2026-06-10T12:00:00.000Z';

export const screens: SampleScreen[] = [
  { route: 'SHIFTS_DATE_DETAILS_SCREEN', as: 'owner', params: () => ({ date }) },
  { route: 'SHIFTS_DATE_DETAILS_SCREEN', as: 'employee', params: () => ({ date }) },
  {
    route: 'SHIFTS_DATE_DETAILS_SCREEN',
    as: 'owner',
    state: 'selecting',
    params: () => ({ date }),
    steps: [{ longPress: 'Priya Raman' }],
  },
  {
    route: 'SHIFTS_DATE_DETAILS_SCREEN',
    as: 'manager',
    state: 'clocked in',
    params: () => ({ date, sectionKeys: ['ON_SHIFT'] }),
  },
  {
    route: 'SHIFTS_DATE_DETAILS_SCREEN',
    as: 'owner',
    state: 'empty',
    // The route wants a whole schedule and not an id, so it is looked up in the sample database by
    // name. Renaming that schedule there breaks this entry.
    params: ({ db, read }) => ({
      date: '2025-01-08T12:00:00.000Z',
      schedule: read(Schedule, db.Schedule.find({ name: 'Summer Terrace' })),
    }),
  },
  { route: 'SHIFTS_WEEK_DETAILS_SCREEN', as: 'owner' },
  {
    route: 'SHIFTS_WEEK_DETAILS_SCREEN',
    as: 'manager',
    state: 'open',
    params: () => ({ states: ['OPENING'] }),
  },
  {
    route: 'SHIFTS_WEEK_DETAILS_SCREEN',
    as: 'newOwner',
    state: 'empty',
    // An empty list for `ASSIGNED` has a text of its own, unlike one for all states.
    params: () => ({ states: ['ASSIGNED'] }),
  },
  { route: 'SHIFT_SCHEDULE_EXPORT_SCREEN', as: 'manager' },
  { route: 'SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN', as: 'manager' },
  { route: 'SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN', as: 'manager' },
  {
    route: 'SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN',
    as: 'manager',
    state: 'statuses',
    steps: ['status', 'confirmed'],
  },
  {
    route: 'SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN',
    as: 'manager',
    state: 'image',
    params: () => ({ format: 'IMAGE' }),
  },
  { route: 'SHIFT_SCHEDULE_ICAL_URL_SCREEN', as: 'employee' },
  {
    route: 'SHIFT_SCHEDULE_ICAL_URL_SCREEN',
    as: 'manager',
    params: () => ({ smso: false }),
    steps: ['iphone_calendar'],
  },
];
