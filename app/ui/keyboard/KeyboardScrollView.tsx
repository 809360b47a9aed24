import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

/** From the field to the keyboard, on which `Nork__UI_KeyboardAccessoryNavigation` may stand. */
const bottomOffset = 44 + 20;

/** Scrolls so that the field that is typed into stays above the keyboard, and lets buttons be pressed beside it. */
export function KeyboardScrollView({
  ref,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView>; bottomOffset?: number }) {
  return (
    <KeyboardAwareScrollView
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      keyboardShouldPersistTaps="handled"
      bottomOffset={bottomOffset}
      {...props}
    />
  );
}
