import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

/** Turns the open date wheel to what the device's clock would show then, as "2025-01-07 14:30". */
export function turnWheel(shown: string): void {
  const [wheel] = screen.root.findAll(({ type }) => (type as unknown) === 'RNDatePicker');
  if (!wheel) throw new Error('No date wheel is open');
  const date = new Date(shown.replace(' ', 'T')).toISOString();
  act(() => DeviceEventEmitter.emit('dateChange', { id: wheel.props.id, date }));
}
