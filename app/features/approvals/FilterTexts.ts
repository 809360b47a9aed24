import { ArrayEx } from '#/core/ArrayEx';
import { SharedUtils } from '#/core/SharedUtils';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { inSentence, t } from '#/i18n/I18n';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';

export type FilterDays = { fromTime?: string | null; toTime?: string | null };
type TeamFilter = FilterDays & { employee?: { name: string }; schedules?: readonly { name: string }[] };
type States = readonly string[] | null | undefined;

const { capitalize } = SharedUtils.StringEx;

/** The day that a filter's `fromTime` or `toTime` stands for, as calendars and formats take it. */
const dayOf = (time: string | null | undefined) => (time ? CalendarDay.toDate(time.slice(0, 10)) : undefined);

const dayText = (time: string) => DateFormat.formatShortDate(CalendarDay.toDate(time.slice(0, 10)));

/** "approved and rejected" */
const list = (labels: readonly string[], fallback = '') =>
  ArrayEx.toString(labels.filter(Boolean).map(inSentence), false, 'employeeWithCount', fallback);

// Timesheets have the states of leave, but for "Canceled".
const statesText = (states: States) =>
  list((states ?? []).map(Nork__UI_Label.LeaveStateLabel.stateToString), inSentence(t('all')));

/** "Pending timesheets of … from … to … of …". `afterStates` follows the noun. */
function team(
  screen: 'timesheets_screen' | 'leaves_screen',
  states: States,
  { employee, fromTime, toTime, schedules }: TeamFilter,
  afterStates = '',
): string {
  const texts = `${screen}.filter_message` as const;
  const parts = [
    t(`${texts}.default`, { states: statesText(states) }),
    afterStates,
    employee && t(`${texts}.with_employee_name`, { employeeName: employee.name }),
    fromTime && t(`${texts}.with_from`, { fromTime: dayText(fromTime) }),
    toTime && t(`${texts}.with_to`, { toTime: dayText(toTime) }),
    schedules &&
      t(`${texts}.with_schedule_names`, { scheduleNames: schedules.map(({ name }) => name).join(', ') }),
  ];
  return capitalize(parts.join(''));
}

/** "Approved timesheets from … to …" */
function own(screen: 'my_timesheets_screen' | 'myleaves_screen', chosen: States, days: FilterDays): string {
  const texts = `${screen}.filter_message` as const;
  const states = statesText(chosen);
  if (!days.fromTime) return capitalize(t(`${texts}.default`, { states }));
  const fromTime = dayText(days.fromTime);
  if (!days.toTime) return capitalize(t(`${texts}.with_from`, { states, fromTime }));
  return capitalize(t(`${texts}.with_from_to`, { states, fromTime, toTime: dayText(days.toTime) }));
}

/** A filter in words, for the line above its list. */
export const FilterTexts = { team, own, list, dayOf, dayText };
