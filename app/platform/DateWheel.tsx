import { useEffect, useId, useRef, useState } from 'react';
import {
  DeviceEventEmitter,
  requireNativeComponent,
  TurboModuleRegistry,
  View,
  type ViewProps,
} from 'react-native';
import { DateWheelTurn } from '#/platform/DateWheelTurn';
import { turningWheels } from '#/platform/turningWheels';

export type DateWheelProps = {
  /** What the wheel shows, counted as if its clock stood in UTC, as are its limits. */
  clock: number;
  /** Called when the wheel has come to rest on another value. */
  onTurn: (clock: number) => void;
  /** Without a day there are no limits. */
  mode: 'date' | 'time' | 'datetime';
  minimum?: number;
  maximum?: number;
  minuteInterval?: number;
  /** Its order of day and month, its names, and whether the hours count to 12 or to 24. */
  locale: string;
  /** In the form "#rrggbb". */
  textColor: string;
  dividerColor: string;
};

const { startOfDay } = DateWheelTurn;

type NativeProps = ViewProps & {
  date: string;
  mode: DateWheelProps['mode'];
  minimumDate?: string;
  maximumDate?: string;
  minuteInterval: number;
  locale: string;
  is24hourSource: 'locale';
  timezoneOffsetInMinutes: string;
  textColor: string;
  dividerColor: string;
};

/**
 * The view of react-native-date-picker without its JavaScript part, which stops the events of all other wheels whenever
 * one of them is drawn or goes away.
 */
const NativeWheel = requireNativeComponent<NativeProps>('RNDatePicker');

// Only when its module is asked for does the package load the texts from which a wheel with days writes "today".
TurboModuleRegistry.get('RNDatePicker');

const minute = 60_000;
const day = 24 * 60 * minute;

/** A wheel without limits shows its days this far back and ahead. */
const shownDays = 75 * day;

/**
 * On its own clock the phone's wheel refuses the hour that this leaves out in spring, though the record's clock may have
 * it. So it counts on one that never changes, a few hours west of the phone's: it still names its days by the phone's,
 * where their midnights then lie in the early morning, all year.
 */
const findOffset = () => -new Date().getTimezoneOffset() - 4 * 60;

/** Without the time: the phone's wheel would spring back from whatever is earlier, and can't go on to the next day. */
function limitsOf({ clock, mode, minimum, maximum }: DateWheelProps) {
  if (mode !== 'datetime') return { minimum, maximum };
  return {
    minimum: startOfDay(minimum ?? clock - shownDays),
    maximum: maximum ?? startOfDay(clock + shownDays) - minute,
  };
}

const dateSize = { width: 310, height: 180 };
const timeSize = { width: 240, height: 180 };

export function DateWheel(props: DateWheelProps) {
  const { clock, onTurn, mode, minuteInterval = 1, locale, textColor, dividerColor } = props;
  const id = useId();
  const [offset] = useState(findOffset);
  const toDevice = (shown: number) => new Date(shown - offset * minute).toISOString();
  const take = useRef((_date: string) => {});
  useEffect(() => {
    take.current = (date) => onTurn(DateWheelTurn.rest(clock, Date.parse(date) + offset * minute, props));
  });
  const [motion] = useState(turningWheels.follow);
  useEffect(() => {
    const listen = <Event extends { id: string }>(name: string, hear: (event: Event) => void) =>
      DeviceEventEmitter.addListener(name, (event: Event) => {
        if (event.id === id) hear(event);
      });
    const subscriptions = [
      listen('dateChange', (event: { id: string; date: string }) => {
        take.current(event.date);
        motion.report();
      }),
      listen('spinnerStateChange', (event: { id: string; spinnerState: 'spinning' | 'idle' }) => {
        if (event.spinnerState === 'spinning') motion.turn();
        else motion.rest();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      motion.leave();
    };
  }, [id, motion]);
  const { minimum, maximum } = limitsOf(props);
  return (
    <View onTouchStart={motion.touch} onTouchEnd={motion.touch} onTouchCancel={motion.touch}>
      <NativeWheel
        id={id}
        date={toDevice(clock)}
        mode={mode}
        minimumDate={minimum === undefined ? undefined : toDevice(minimum)}
        maximumDate={maximum === undefined ? undefined : toDevice(maximum)}
        minuteInterval={minuteInterval}
        locale={locale}
        is24hourSource="locale"
        timezoneOffsetInMinutes={String(offset)}
        textColor={textColor}
        dividerColor={dividerColor}
        style={mode === 'time' ? timeSize : dateSize}
      />
    </View>
  );
}
