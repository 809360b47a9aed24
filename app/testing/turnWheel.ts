import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

function emit(name: string, event: object): void {
  const [wheel] = screen.root.findAll(({ type }) => (type as unknown) === 'RNDatePicker');
  if (!wheel) throw new Error('No date wheel is open');
  act(() => DeviceEventEmitter.emit(name, { id: wheel.props.id, ...event }));
}

/** Turns the open date wheel to what the device's clock would show then, as "2025-01-07 14:30". */
function turn(shown: string): void {
  emit('dateChange', { date: new Date(shown.replace(' ', 'T')).toISOString() });
}

/** A phone's wheel tells of the date only when it has come to rest. */
async function turnSlowly(shown: string, meanwhile: () => Promise<void>): Promise<void> {
  emit('spinnerStateChange', { spinnerState: 'spinning' });
  await meanwhile();
  turn(shown);
  emit('spinnerStateChange', { spinnerState: 'idle' });
}

export const turnWheel = Object.assign(turn, { slowly: turnSlowly });
