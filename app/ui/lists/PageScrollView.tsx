import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useRoomAtEnd } from '#/ui/lists/useRoomAtEnd';

/** A page that may be longer than the screen. Its end scrolls clear of the system's buttons. */
export function PageScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return <ScrollView {...props} {...useRoomAtEnd(props)} />;
}

/** What its ref holds, and that of a `KeyboardScrollView`. */
export type PageScrollView = ScrollView;
