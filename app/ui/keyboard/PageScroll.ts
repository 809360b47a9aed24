import { createContext, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** The scroll view of a form, for what has to come into view by itself. */
const Context = createContext<RefObject<ScrollView | null> | undefined>(undefined);

/** For the scroll view itself: a ref for `Provider`, which the caller's ref follows. */
function useOwn(callers: Ref<ScrollView> | undefined) {
  const own = useRef<ScrollView>(null);
  useImperativeHandle(callers, () => own.current as ScrollView);
  return own;
}

/** React Native's types lack `getInnerViewRef`, which both platforms have. */
export type ScrolledPage = ScrollView & { getInnerViewRef: () => View | null };

export const PageScroll = { Context, useOwn };
