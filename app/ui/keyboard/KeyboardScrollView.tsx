import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { PageScroll } from '#/ui/keyboard/PageScroll';
import { PageScrollView } from '#/ui/lists/PageScrollView';

/**
 * A `PageScrollView` with fields, beside which buttons can be pressed while the keyboard is open. `KeyboardArea` makes
 * room for the keyboard, and the system keeps the field that is typed into in sight.
 */
export function KeyboardScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const own = PageScroll.useOwn(ref);
  return (
    <PageScroll.Context value={own}>
      <PageScrollView keyboardShouldPersistTaps="handled" {...props} ref={own} />
    </PageScroll.Context>
  );
}
