import { constructFrom, endOfDay, roundToNearestMinutes, startOfDay } from 'date-fns';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { WheelTime } from '#/form/time/WheelTime';
import type { LanguageCode } from '#/i18n/Language';
import { DateWheel } from '#/platform/DateWheel';
import { DateWheelTurn } from '#/platform/DateWheelTurn';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

const { clockOf, picked } = WheelTime;
const { atStep } = DateWheelTurn;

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
    if (!moment || mode === 'time') return undefined;
    const onClock = constructFrom(date, +moment);
    if (mode === 'date') return clockOf((roundingMethod === 'ceil' ? startOfDay : endOfDay)(onClock));
    return clockOf(roundToNearestMinutes(onClock, { nearestTo: minuteInterval, roundingMethod }));
  };
  const clock = clockOf(date);
  return (
    <DateWheel
      key={modeToString(mode)}
      mode={mode}
      clock={clock}
      onTurn={(wheel) => {
        const next = picked(date, wheel, mode);
        // The wheel also reports when it was only moved along, or rounded to its steps.
        if (atStep(clockOf(next), minuteInterval) !== atStep(clock, minuteInterval)) onDateChange?.(next);
      }}
      minimum={limit(minimumDate, 'ceil')}
      maximum={limit(maximumDate, 'floor')}
      minuteInterval={minuteInterval}
      locale={wheelLocale(language, is24h)}
      textColor={Theme.getColor(textColor, palette)}
      dividerColor={palette.gray4}
    />
  );
}

export const DateTimePicker = Object.assign(Picker, { MinuteInterval, modeToString, languageSelector });
