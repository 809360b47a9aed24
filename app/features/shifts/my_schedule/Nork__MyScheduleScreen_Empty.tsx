/*
 * Shows the empty schedule, with another headline and body when a filter is on than when there are
 * no shifts.
 */
import { EmptySchedule } from '#/features/shifts/EmptySchedule';
import { t } from '#/i18n/I18n';

export function Nork__MyScheduleScreen_Empty({ filtering = false }: { filtering?: boolean }) {
  const texts = filtering ? 'my_schedule_screen.filter_empty' : 'my_schedule_screen.my_shifts.empty';
  return <EmptySchedule headline={t(`${texts}.headline`)} body={t(`${texts}.body`)} bodyColor="indigo" />;
}
