import { type PointerEvent as ReactPointerEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { PlainButtonProps } from '#/ui/controls/PlainButton';
import { swallowClick } from '#/ui/controls/swallowClick.web';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

const longPressDelay = 600;
/** A pointer that moves further is scrolling or swiping. */
const slack = 10;

function followPress(
  { currentTarget, clientX: x, clientY: y }: ReactPointerEvent<HTMLElement>,
  { onMenu, pressColor }: Pick<PlainButtonProps, 'onMenu' | 'pressColor'>,
) {
  const look = pressColor ? { backgroundColor: pressColor } : { opacity: 0.6 };
  const feedback = currentTarget.animate(look, { delay: 50, fill: 'forwards' });
  const stop = new AbortController();
  const { signal } = stop;
  const end = () => {
    clearTimeout(timer);
    feedback.cancel();
    stop.abort();
  };
  const openMenu = () => {
    end();
    // Lifting the finger would press the menu's backdrop.
    swallowClick();
    onMenu?.({ x, y });
  };
  const timer = onMenu && setTimeout(openMenu, longPressDelay);
  for (const name of ['pointerup', 'pointercancel'])
    window.addEventListener(name, end, { signal, capture: true });
  window.addEventListener(
    'pointermove',
    ({ clientX, clientY }) => Math.hypot(clientX - x, clientY - y) > slack && end(),
    { signal, capture: true },
  );
}

/** A bare element: `Pressable` and the `View` in it take several times as long to render. */
export function PlainButton({
  children,
  label,
  onPress,
  onMenu,
  disabled,
  style,
  pressColor,
  ref,
}: PlainButtonProps) {
  const element = useRef<HTMLButtonElement>(null);
  useImperativeHandle(
    ref,
    () => ({
      measureInWindow(tell) {
        const box = element.current?.getBoundingClientRect();
        if (box) tell(box.x, box.y, box.width, box.height);
      },
    }),
    [],
  );
  return (
    <button
      ref={element}
      type="button"
      aria-label={label}
      disabled={disabled}
      {...toDomStyle(styles.button, style)}
      onClick={onPress}
      onPointerDown={(event) => event.button === 0 && !disabled && followPress(event, { onMenu, pressColor })}
      onContextMenu={
        onMenu &&
        ((event) => {
          event.preventDefault();
          onMenu({ x: event.clientX, y: event.clientY });
        })
      }
    >
      {children}
    </button>
  );
}

const styles = StyleSheet.create({
  button: {
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'stretch',
    position: 'relative',
    padding: 0,
    borderWidth: 0,
    backgroundColor: 'transparent',
    cursor: 'pointer',
    userSelect: 'none',
  },
});
