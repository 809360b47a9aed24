import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Scrolls so that the field that is typed into stays above the keyboard, and lets buttons be pressed beside it. */
export function KeyboardScrollView(props: ScrollViewProps) {
  return <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" bottomOffset={20} {...props} />;
}
