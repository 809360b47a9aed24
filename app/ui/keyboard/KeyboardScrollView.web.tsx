import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { PageScroll } from '#/ui/keyboard/PageScroll';

/** A browser moves what it types into by itself. */
export function KeyboardScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const own = PageScroll.useOwn(ref);
  return (
    <PageScroll.Context value={own}>
      <ScrollView {...props} ref={own} />
    </PageScroll.Context>
  );
}
