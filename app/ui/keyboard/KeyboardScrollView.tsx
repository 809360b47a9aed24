import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { PageScroll } from '#/ui/keyboard/PageScroll';
import { useRoomAtEnd } from '#/ui/lists/useRoomAtEnd';

/** From the field to the keyboard, on which `Nork__UI_KeyboardAccessoryNavigation` may stand. */
const bottomOffset = 44 + 20;

/** A `PageScrollView` that keeps the field that is typed into above the keyboard, and lets buttons be pressed beside it. */
export function KeyboardScrollView({
  ref,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView>; bottomOffset?: number }) {
  const own = PageScroll.useOwn(ref);
  return (
    <PageScroll.Context value={own}>
      <KeyboardAwareScrollView
        ref={own as Ref<KeyboardAwareScrollViewRef>}
        keyboardShouldPersistTaps="handled"
        bottomOffset={bottomOffset}
        {...props}
        {...useRoomAtEnd(props)}
      />
    </PageScroll.Context>
  );
}
