import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** A browser moves what it types into by itself. */
export function KeyboardScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return <ScrollView {...props} />;
}
