/*
 * Lists three sample screens opened as the owner; the edit screen's params function finds its
 * schedule's id by name in the sample database.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'COMPANY_MANAGEMENT_SCHEDULES_SCREEN', as: 'owner' },
  { route: 'COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN', as: 'owner' },
  {
    route: 'COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN',
    as: 'owner',
    params: ({ db, idOf }) => ({ scheduleId: idOf(db.Schedule.find({ name: 'Harbour Street' })) }),
  },
];
