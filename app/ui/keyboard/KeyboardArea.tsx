import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, KeyboardProvider } from 'react-native-keyboard-controller';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/** The room above the keyboard. The system leaves that to whoever draws behind its bars. */
function Area({ children }: PropsWithChildren) {
  return (
    <KeyboardAvoidingView behavior="padding" style={NorkStyles.flex}>
      {children}
    </KeyboardAvoidingView>
  );
}

export const KeyboardArea = Object.assign(Area, { Provider: KeyboardProvider });
