import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';

/** Makes the clock and the battery readable over a picture or a colour that is the same in both themes. */
export function StatusBarOver({ ground }: { ground: 'dark' | 'light' }) {
  // A screen stays mounted under the next one.
  return (
    useIsFocused() && <StatusBar animated barStyle={ground === 'dark' ? 'light-content' : 'dark-content'} />
  );
}
