/*
 * Picks the body text of an empty shift list: the employee's text needs both names, and if either
 * is undefined the "my shifts" text stands in.
 */
import { EmptySchedule } from '#/features/shifts/EmptySchedule';
import { t } from '#/i18n/I18n';

type Props = { employeeName?: string; scheduleName?: string };

export function Nork__EmployeeShiftsScreen_Empty({ employeeName, scheduleName }: Props) {
  const body =
    employeeName !== undefined && scheduleName !== undefined
      ? t('employee_shifts_screen.empty.body', { employeeName, scheduleName })
      : t('my_schedule_screen.my_shifts.empty.body');
  return <EmptySchedule headline={t('employee_shifts_screen.empty.headline')} body={body} />;
}
