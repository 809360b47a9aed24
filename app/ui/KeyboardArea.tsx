import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, KeyboardProvider } from 'react-native-keyboard-controller';
import { NorkStyles } from './NorkStyles';

/**
 * The room above the keyboard. The system leaves that to whoever draws behind its bars. `top` is what of the screen lies
 * above the area.
 */
function Area({ children, top }: PropsWithChildren<{ top?: number }>) {
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={NorkStyles.flex}>
      {children}
    </KeyboardAvoidingView>
  );
}

export const KeyboardArea = Object.assign(Area, { Provider: KeyboardProvider });
