import { useEffect, useId, useRef, useState } from 'react';
import {
  DeviceEventEmitter,
  requireNativeComponent,
  TurboModuleRegistry,
  View,
  type ViewProps,
} from 'react-native';
import { turningWheels } from '#/platform/turningWheels';

export type DateWheelProps = {
  /** On the device's clock, as everything here. */
  date: Date;
  /** Called when the wheel has come to rest on another value. */
  onDateChange: (date: Date) => void;
  mode: 'date' | 'time' | 'datetime';
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: number;
  /** Its order of day and month, its names, and whether the hours count to 12 or to 24. */
  locale: string;
  /** In the form "#rrggbb". */
  textColor: string;
  dividerColor: string;
};

type NativeProps = ViewProps & {
  date: string;
  mode: DateWheelProps['mode'];
  minimumDate?: string;
  maximumDate?: string;
  minuteInterval: number;
  locale: string;
  is24hourSource: 'locale';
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

const dateSize = { width: 310, height: 180 };
const timeSize = { width: 240, height: 180 };

export function DateWheel({
  date,
  onDateChange,
  mode,
  minimumDate,
  maximumDate,
  minuteInterval = 1,
  ...look
}: DateWheelProps) {
  const id = useId();
  const listener = useRef(onDateChange);
  useEffect(() => {
    listener.current = onDateChange;
  });
  const [motion] = useState(turningWheels.follow);
  useEffect(() => {
    const listen = <Event extends { id: string }>(name: string, take: (event: Event) => void) =>
      DeviceEventEmitter.addListener(name, (event: Event) => {
        if (event.id === id) take(event);
      });
    const subscriptions = [
      listen('dateChange', (event: { id: string; date: string }) => {
        listener.current(new Date(event.date));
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
  return (
    <View onTouchStart={motion.touch} onTouchEnd={motion.touch} onTouchCancel={motion.touch}>
      <NativeWheel
        {...look}
        id={id}
        date={date.toISOString()}
        mode={mode}
        minimumDate={minimumDate?.toISOString()}
        maximumDate={maximumDate?.toISOString()}
        minuteInterval={minuteInterval}
        is24hourSource="locale"
        style={mode === 'time' ? timeSize : dateSize}
      />
    </View>
  );
}
