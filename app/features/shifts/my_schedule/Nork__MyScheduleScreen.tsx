import { MyScheduleScreenContent } from '#/features/shifts/my_schedule/MyScheduleScreenContent';

/** Where managers find their own shifts: their schedule tab holds the scheduler. */
export function Nork__MyScheduleScreen() {
  return <MyScheduleScreenContent />;
}
