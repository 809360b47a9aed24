import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

function find() {
  const [wheel] = screen.root.findAll(({ type }) => (type as unknown) === 'RNDatePicker');
  if (!wheel) throw new Error('No date wheel is open');
  return wheel.props;
}

function emit(name: string, event: object): void {
  const { id } = find();
  act(() => DeviceEventEmitter.emit(name, { id, ...event }));
}

/** Turns the open date wheel to "2025-01-07 14:30". As on a phone, it springs back from where it can't go. */
function turn(shown: string): void {
  const { timezoneOffsetInMinutes: offset, minimumDate, maximumDate } = find();
  const date = Date.parse(`${shown.replace(' ', 'T')}Z`) - offset * 60_000;
  const earliest = minimumDate ? Date.parse(minimumDate) : date;
  const latest = maximumDate ? Date.parse(maximumDate) : date;
  emit('dateChange', { date: new Date(Math.max(Math.min(date, latest), earliest)).toISOString() });
}

/** A phone's wheel tells of the date only when it has come to rest. */
async function turnSlowly(shown: string, meanwhile: () => Promise<void>): Promise<void> {
  emit('spinnerStateChange', { spinnerState: 'spinning' });
  await meanwhile();
  turn(shown);
  emit('spinnerStateChange', { spinnerState: 'idle' });
}

export const turnWheel = Object.assign(turn, { slowly: turnSlowly });
