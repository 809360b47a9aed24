import { useLayoutEffect, useRef } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import type { PressAreaProps } from '#/ui/controls/PressArea';

const checkable = ['checkbox', 'radio', 'switch'];

/** The phone's ripple, drawn over the content. Mouse, finger and keyboard press alike. */
export function PressArea({
  children,
  borderless,
  touchableType: _touchableType,
  style,
  pressColor,
  underlayColor: _underlayColor,
  hitSlop,
  accessibilityRole = 'button',
  accessibilityState: state,
  ...touch
}: PressAreaProps) {
  const area = useRef<View>(null);
  const layer = useRef<View>(null);
  const fade = useRef<() => void>(undefined);

  // Given as a property it would make a <button>, in which no other may stand: a row often holds one.
  useLayoutEffect(() => {
    (area.current as unknown as HTMLElement).setAttribute('role', accessibilityRole);
  }, [accessibilityRole]);

  return (
    <Pressable
      {...touch}
      {...atOnce}
      // React Native for the browser knows the states by these names only.
      {...{ [accessibilityRole === 'button' ? 'aria-pressed' : 'aria-selected']: state?.selected }}
      aria-expanded={state?.expanded}
      aria-checked={state?.checked ?? (checkable.includes(accessibilityRole) ? false : undefined)}
      aria-busy={state?.busy}
      ref={area}
      onPressIn={(event) => {
        fade.current?.();
        fade.current = startRipple(layer.current as unknown as HTMLElement, event, pressColor, borderless);
      }}
      onPressOut={() => fade.current?.()}
      style={style}
    >
      {hitSlop && <View style={[styles.slop, outset(hitSlop)]} />}
      {children}
      <View ref={layer} style={[styles.layer, borderless ? styles.borderless : styles.clipped]} />
    </Pressable>
  );
}

function outset({ top = 0, bottom = 0, left = 0, right = 0 }: NonNullable<PressAreaProps['hitSlop']>) {
  return { top: -top, bottom: -bottom, left: -left, right: -right };
}

/** Gives the function that lets the ripple fade. */
function startRipple(layer: HTMLElement, event: GestureResponderEvent, color: string, borderless: boolean) {
  const { left, top, width, height } = layer.getBoundingClientRect();
  const pointer = (event.nativeEvent.touches?.[0] ?? event.nativeEvent) as {
    clientX?: number;
    clientY?: number;
  };
  const fromPointer = !borderless && pointer.clientX !== undefined && pointer.clientY !== undefined;
  const x = fromPointer ? pointer.clientX! - left : width / 2;
  const y = fromPointer ? pointer.clientY! - top : height / 2;
  const radius = Math.hypot(Math.max(x, width - x), Math.max(y, height - y));

  const ripple = document.createElement('span');
  Object.assign(ripple.style, {
    position: 'absolute',
    left: `${x - radius}px`,
    top: `${y - radius}px`,
    width: `${2 * radius}px`,
    height: `${2 * radius}px`,
    borderRadius: '50%',
    backgroundColor: color,
  });
  layer.append(ripple);
  ripple.animate([{ transform: 'scale(0.3)' }, { transform: 'scale(1)' }], {
    duration: 220,
    easing: 'ease-out',
  });

  return () => {
    const fading = ripple.animate([{ opacity: 1 }, { opacity: 0 }], { duration: 260, fill: 'forwards' });
    fading.onfinish = () => ripple.remove();
  };
}

/** React Native for the browser has its own name for this, and waits 50 ms without it. */
const atOnce = { delayPressIn: 0 };

const styles = StyleSheet.create({
  slop: { position: 'absolute' },
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, pointerEvents: 'none' },
  // Takes the corners of the area itself, whatever the caller made them.
  clipped: { overflow: 'hidden', borderRadius: 'inherit' as unknown as number },
  borderless: { overflow: 'visible' },
});
