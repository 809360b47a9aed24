import { constructFrom, endOfDay, format, roundToNearestMinutes, startOfDay, toDate } from 'date-fns';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import type { LanguageCode } from '#/i18n/Language';
import { DateWheel } from '#/platform/DateWheel';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

export type DateTimeMode = 'date' | 'time' | 'datetime';

const MinuteInterval = {
  m1: 1,
  m2: 2,
  m3: 3,
  m4: 4,
  m5: 5,
  m6: 6,
  m10: 10,
  m12: 12,
  m15: 15,
  m20: 20,
  m30: 30,
} as const;

export type MinuteInterval = (typeof MinuteInterval)[keyof typeof MinuteInterval];

const modeToString = (mode: DateTimeMode): string => mode;

const languageSelector = (state: AppStoreState) => state.session.language;

/** The wheel takes the way of counting the hours from its locale. */
function wheelLocale(language: LanguageCode, is24h: boolean): string {
  if (language === 'vi' || language === 'fr') return language;
  return is24h ? 'en_GB' : language;
}

const { toDevice } = ZonedTime;

/** The date with that which the wheel shows of it taken from the wheel, on its own zone's clock. */
function withPicked(date: Date, picked: Date, mode: DateTimeMode): Date {
  const next = toDate(date);
  if (mode !== 'time') next.setFullYear(picked.getFullYear(), picked.getMonth(), picked.getDate());
  if (mode !== 'date') next.setHours(picked.getHours(), picked.getMinutes());
  next.setSeconds(0, 0);
  return next;
}

const shownBy: Record<DateTimeMode, string> = {
  date: 'yyyy-MM-dd',
  time: 'HH:mm',
  datetime: 'yyyy-MM-dd HH:mm',
};

function isSameOnWheel(
  date: Date,
  picked: Date,
  mode: DateTimeMode,
  minuteInterval: MinuteInterval,
): boolean {
  const atRest = toDate(date);
  atRest.setMinutes(date.getMinutes() - (date.getMinutes() % minuteInterval));
  return format(atRest, shownBy[mode]) === format(picked, shownBy[mode]);
}

type Props = {
  date?: Date;
  /** Gets a date of the same zone as `date`, in whole minutes. */
  onDateChange?: (date: Date) => void;
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: MinuteInterval;
  mode?: DateTimeMode;
  textColor?: ThemeColor;
};

/** The platform's wheel. */
function Picker({
  date = new Date(),
  onDateChange,
  minimumDate,
  maximumDate,
  minuteInterval = MinuteInterval.m1,
  mode = 'datetime',
  textColor = 'label',
}: Props) {
  const palette = Theme.useColors();
  const language = AppStore.useSelector(languageSelector);
  const is24h = TimeFormatHooks.useIs24hTimeFormat();
  /** On the clock of the date's zone, and at a value that the wheel can show: it would refuse the steps around it. */
  const limit = (moment: Date | undefined, roundingMethod: 'ceil' | 'floor') => {
    if (!moment) return undefined;
    const onClock = constructFrom(date, +moment);
    if (mode === 'date') return toDevice((roundingMethod === 'ceil' ? startOfDay : endOfDay)(onClock));
    return toDevice(roundToNearestMinutes(onClock, { nearestTo: minuteInterval, roundingMethod }));
  };
  return (
    <DateWheel
      key={modeToString(mode)}
      mode={mode}
      date={toDevice(date)}
      onDateChange={(picked) => {
        // The wheel also reports when it was only moved along, or rounded to its steps.
        if (!isSameOnWheel(date, picked, mode, minuteInterval))
          onDateChange?.(withPicked(date, picked, mode));
      }}
      minimumDate={limit(minimumDate, 'ceil')}
      maximumDate={limit(maximumDate, 'floor')}
      minuteInterval={minuteInterval}
      locale={wheelLocale(language, is24h)}
      textColor={Theme.getColor(textColor, palette)}
      dividerColor={palette.gray4}
    />
  );
}

export const DateTimePicker = Object.assign(Picker, { MinuteInterval, modeToString, languageSelector });
