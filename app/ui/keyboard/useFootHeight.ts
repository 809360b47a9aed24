import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceHooks } from '#/core/DeviceHooks';

/** The height of the phone's own buttons at the foot of the screen. The keyboard covers them while it is open. */
export function useFootHeight(): number {
  const { bottom } = useSafeAreaInsets();
  return DeviceHooks.useKeyboardListener() ? 0 : bottom;
}
