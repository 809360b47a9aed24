import { Frequency, RRule, type Weekday } from 'rrule';
import { SharedUtils } from '#/core/SharedUtils';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { ZonedTime } from '#/core/time/ZonedTime';
import { t } from '#/i18n/I18n';
import { movedRule } from '#/rules/movedRule';

const Days = {
  mon: 0,
  tue: 1,
  wed: 2,
  thu: 3,
  fri: 4,
  sat: 5,
  sun: 6,
  /** By the date's own clock; -1 for a date that is none. */
  fromDate: (date: Date): number => (Number.isNaN(+date) ? -1 : (date.getDay() + 6) % 7),
} as const;

/** What a rule says. A rule never carries the time at which its record begins. */
export type RecurrenceOptions = {
  freq: Frequency;
  /** The latest moment at which an occurrence may start. */
  until?: Date;
  interval: number;
  byweekday?: readonly number[];
  bymonthday?: readonly number[];
  count?: number;
};

/** As it was read, so that a rule which nobody changed is sent as it came. */
const texts = new WeakMap<RRule, string>();

const withoutName = (text: string) => text.replace('RRULE:', '');

/** Gives nothing for a text that is no rule. */
function parse(text: string): RRule | undefined {
  try {
    const rule = RRule.fromString(text);
    // The engine takes a text that says nothing for "every year".
    if (rule.origOptions.freq === undefined) return undefined;
    texts.set(rule, withoutName(text));
    return rule;
  } catch {
    return undefined;
  }
}

const print = (rule: RRule): string => texts.get(rule) ?? withoutName(rule.toString());

/** Whether a rule is still the record's own, and not one of the person's choice. */
const isStored = (rule: RRule): boolean => texts.has(rule);

/** The rule after its record has moved from one day to another: a new one only where it names days. */
function moved(rule: RRule, from: Date, to: Date): RRule {
  const text = print(rule);
  const next = movedRule(text, CalendarDay.of(from), CalendarDay.of(to));
  return next === text ? rule : RRule.fromString(next);
}

/** The text has the parts in this order. */
const fromOptions = (options: RecurrenceOptions): RRule => {
  const { freq, interval, byweekday, bymonthday, until, count } = options;
  return new RRule({
    freq,
    interval,
    ...(byweekday && { byweekday: [...byweekday] }),
    ...(bymonthday && { bymonthday: [...bymonthday] }),
    ...(until && { until: new Date(+until) }),
    ...(count && { count }),
  });
};

const toList = <T>(value: T | T[] | null | undefined): T[] | undefined =>
  value == null ? undefined : Array.isArray(value) ? value : [value];

const isNth = (day: unknown) => typeof day === 'object' && (day as Weekday).n !== undefined;

/** The rule's own parts: what it leaves open the engine would fill in with those of today. */
function toOptions({ origOptions }: RRule): RecurrenceOptions {
  const { freq = Frequency.YEARLY, until, interval, byweekday, bymonthday, count } = origOptions;
  return {
    freq,
    until: until ?? undefined,
    interval: interval ?? 1,
    byweekday: toList(byweekday)?.map((day) =>
      typeof day === 'number' ? day : typeof day === 'string' ? RRule[day].weekday : day.weekday,
    ),
    bymonthday: toList(bymonthday),
    count: count ?? undefined,
  };
}

const saysTheSame = (a: RecurrenceOptions, b: RecurrenceOptions) =>
  fromOptions(a).toString() === fromOptions(b).toString();

/** The same rule, if it says this already. Only its end can change without the loss of what else it says. */
function withOptions(rule: RRule | undefined, options: RecurrenceOptions): RRule {
  if (!rule) return fromOptions(options);
  const before = toOptions(rule);
  if (saysTheSame(before, options)) return rule;
  const { until, count } = options;
  if (!saysTheSame({ ...before, until, count }, options)) return fromOptions(options);
  const { until: _until, count: _count, ...others } = rule.origOptions;
  return new RRule({ ...others, ...(until && { until }), ...(count && { count }) });
}

const ownParts = ['freq', 'until', 'interval', 'byweekday', 'bymonthday', 'count', 'wkst'];

/** Rules of other applications can say more, such as the first Monday of a month. */
const isOwn = ({ origOptions }: RRule) =>
  Object.keys(origOptions).every((part) => ownParts.includes(part)) &&
  !toList(origOptions.byweekday)?.some(isNth) &&
  !toList(origOptions.bymonthday)?.some((day) => day < 1);

const { capitalize, uncapitalize } = SharedUtils.StringEx;

function intervalText({ freq, interval: count }: RecurrenceOptions): string {
  const isEach = count === 1;
  switch (freq) {
    case Frequency.DAILY:
      return isEach ? t('form.recurrence_input.every_day') : t('form.recurrence_input.every_days', { count });
    case Frequency.WEEKLY:
      return isEach
        ? t('form.recurrence_input.every_week')
        : t('form.recurrence_input.every_weeks', { count });
    case Frequency.MONTHLY:
      return isEach
        ? t('form.recurrence_input.every_month')
        : t('form.recurrence_input.every_months', { count });
    default:
      return isEach
        ? t('form.recurrence_input.every_year')
        : t('form.recurrence_input.every_years', { count });
  }
}

function endText({ until, count }: RecurrenceOptions, zone: string): string | undefined {
  if (until) {
    const lastDay = DateFormat.formatDate(ZonedTime.utcToZonedTime(until, zone));
    return `${uncapitalize(t('until'))} ${DateFormat.unbroken(lastDay)}`;
  }
  return count === undefined
    ? undefined
    : uncapitalize(t('form.recurrence_input.after_occurences', { count }));
}

/** "Every week: Monday, Friday (until 01 April, 2025)", where the last day is one of the record's zone. */
function toWords(rule: RRule, zone: string): string {
  const options = toOptions(rule);
  if (!isOwn(rule) || options.freq > Frequency.DAILY) return capitalize(rule.toText());
  const weekdays = [...(options.byweekday ?? [])]
    .sort((a, b) => a - b)
    .map((day) => DateFormat.weekDayName((day + 1) % 7));
  const monthDays = (options.bymonthday ?? []).map((day) => t('form.recurrence_input.month_day', { day }));
  const days = [...weekdays, ...monthDays].join(', ');
  const end = endText(options, zone);
  return `${intervalText(options)}${days && `: ${days}`}${end ? ` (${end})` : ''}`;
}

/** How shifts and availabilities repeat: rules as RFC 5545 has them, which are sent and stored as their text. */
export const RecurrenceRule = {
  Days,
  Frequency,
  parse,
  toString: print,
  isStored,
  moved,
  toOptions,
  withOptions,
  toWords,
};
