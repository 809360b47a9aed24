/*
 * Words the message for a day without rows. It names the schedule if there is one, otherwise the
 * single section asked for, and otherwise just the date.
 */
import { DateFormat } from '#/core/time/DateFormat';
import type { DateDetailsSectionKey } from '#/features/schedule_views/day/DateDetailsSections';
import { EmptySchedule } from '#/features/shifts/EmptySchedule';
import { t } from '#/i18n/I18n';

type Props = { date: Date; scheduleName?: string; sectionKeys?: readonly DateDetailsSectionKey[] };

const texts = 'shifts_date_details_screen.empty';

/**
 * Sections that are not listed here use the general text.
 */
const bodies: Partial<
  Record<DateDetailsSectionKey, `body_with_${'on_shift' | 'on_break' | 'late' | 'leave'}`>
> = {
  ON_SHIFT: 'body_with_on_shift',
  ON_BREAK: 'body_with_on_break',
  LATE: 'body_with_late',
  ON_LEAVE: 'body_with_leave',
};

export function Nork__ShiftsDateDetailsScreen_Empty({ date: day, scheduleName, sectionKeys }: Props) {
  const date = DateFormat.formatFullDate(day);
  // Two or more sections have no text in common, so they count as none.
  const onlyKey = sectionKeys?.length === 1 ? sectionKeys[0] : undefined;
  // The schedule's name wins over the section. Without a name, LATE gives `body_with_late`, while
  // REJECTED falls back to `body`.
  const body =
    scheduleName === undefined
      ? t(`${texts}.${(onlyKey && bodies[onlyKey]) ?? 'body'}`, { date })
      : t(`${texts}.body_with_schedule`, { scheduleName, date });
  return <EmptySchedule headline={t(`${texts}.headline`)} body={body} />;
}
