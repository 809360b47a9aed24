import { useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ReactElement, type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/** What is undefined is left to the route's entry, or to another component of the screen. */
type Header = {
  /** A text, or an element such as a button that opens a picker. */
  title?: string | ReactElement;
  /** In place of the back button; `null` for none. */
  left?: ReactNode;
  /** One button, or several in a fragment. The header gives them their spacing. */
  right?: ReactNode;
};

/** A place in the header that follows the screen's renders without a render of the navigator. */
function createSlot(style: ViewStyle) {
  let content: ReactNode;
  const listeners = new Set<() => void>();
  const get = () => content;
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  return {
    render: () => <SlotView subscribe={subscribe} get={get} style={style} />,
    set(next: ReactNode) {
      content = next;
      for (const listener of listeners) listener();
    },
  };
}

type SlotProps = { subscribe: (listener: () => void) => () => void; get: () => ReactNode; style: ViewStyle };

function SlotView({ subscribe, get, style }: SlotProps) {
  const content = useSyncExternalStore(subscribe, get);
  return content ? <View style={style}>{content}</View> : null;
}

/** The slot that fills each place of each open screen's header. */
const owners = new Map<string, unknown>();

function useSlot(option: 'headerLeft' | 'headerTitle' | 'headerRight', content: ReactNode) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [slot] = useState(() => createSlot(styles[option]));
  const isUsed = content !== undefined;

  useLayoutEffect(() => slot.set(content), [slot, content]);
  useLayoutEffect(() => {
    if (!isUsed) return undefined;
    const place = `${key} ${option}`;
    owners.set(place, slot);
    navigation.setOptions({ [option]: slot.render } satisfies StackNavigationOptions);
    return () => {
      // Another tab of the screen may have taken the place already.
      if (owners.get(place) !== slot) return;
      owners.delete(place);
      navigation.setOptions({ [option]: undefined });
    };
  }, [navigation, key, option, slot, isUsed]);
}

/**
 * Sets the title and the buttons of the screen's header, from the screen or any component in it. Elements and handlers
 * may be written inline. They render in the header, outside the contexts that the screen itself provides.
 *
 *     useHeader({ title: shift.name, right: <SaveButton loading={saving} onPress={save} /> });
 *     useHeader(isActive ? { right: <FilterButton … /> } : {}); // in one of several tabs
 */
export function useHeader({ title, left, right }: Header): void {
  const navigation = useNavigation();
  const text = typeof title === 'string' ? title : undefined;
  useLayoutEffect(() => {
    if (text !== undefined) navigation.setOptions({ title: text });
  }, [navigation, text]);

  useSlot('headerTitle', text === undefined ? title : undefined);
  useSlot('headerLeft', left);
  useSlot('headerRight', right);
}

const buttons = { flexDirection: 'row', alignItems: 'center', gap: Spacing.s4 } as const;

const styles = StyleSheet.create({
  headerLeft: { ...buttons, marginLeft: GridMetrics.marginSize },
  headerTitle: { alignItems: 'center', maxWidth: '100%' },
  headerRight: { ...buttons, marginRight: GridMetrics.marginSize },
});
