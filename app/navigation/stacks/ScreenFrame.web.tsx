import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenFrameProps } from '#/navigation/stacks/ScreenFrame';

/** What had the focus lately, the last first. */
let recent: HTMLElement[] = [];

document.addEventListener('focusin', ({ target }) => {
  recent = [target as HTMLElement, ...recent.filter((element) => element !== target)].slice(0, 10);
});

/** A covered screen shows again, and can take the focus, only when the one over it has begun to leave. */
function moveFocus(card: HTMLElement, target: HTMLElement, frames = 30): void {
  // A field of a new screen may have asked for it already, and whoever goes through the tabs stays on them.
  const { activeElement } = document;
  if (activeElement?.role === 'tab' || card.contains(activeElement)) return;
  target.focus({ preventScroll: true });
  if (frames > 0) requestAnimationFrame(() => moveFocus(card, target, frames - 1));
}

/**
 * Around every screen. What is covered can't be reached by keyboard; a screen that opens takes the focus, and one that
 * comes back gives it to what had it.
 */
export function ScreenFrame({ name, children }: ScreenFrameProps) {
  const isFocused = useIsFocused();
  const frame = useRef<View>(null);
  /** The screen with its header, once it was covered: navigators then hide it, though not from the Tab key. */
  const covered = useRef<{ card: HTMLElement; focus?: HTMLElement }>(undefined);

  useLayoutEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    if (!isFocused) {
      const card = element.closest<HTMLElement>('[aria-hidden=true]') ?? element;
      covered.current = { card, focus: recent.find((each) => card.contains(each)) };
      card.inert = true;
      return;
    }
    const { card = element, focus = element } = covered.current ?? {};
    card.inert = false;
    moveFocus(card, focus);
  }, [isFocused]);

  return (
    <View ref={frame} testID={name} tabIndex={-1} style={styles.frame}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // React Native has no name for an outline that isn't there.
  frame: { flex: 1, outlineStyle: 'none' as 'solid' },
});
