/*
 * Renders a button as a plain HTML element for browsers. A click calls `onPress`, while a primary
 * pointer going down is handed to `followPress` with the menu callback and the pressed look. A
 * right click opens the menu at the pointer.
 */
import { StyleSheet } from 'react-native';
import { followPress } from '#/ui/controls/followPress.web';
import type { PlainButtonProps } from '#/ui/controls/PlainButton';
import { useMeasurable } from '#/ui/controls/useMeasurable.web';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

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
  const element = useMeasurable<HTMLButtonElement>(ref);
  return (
    <button
      ref={element}
      type="button"
      aria-label={label}
      disabled={disabled}
      {...toDomStyle(styles.button, style)}
      onClick={onPress}
      onPointerDown={(event) =>
        event.button === 0 &&
        !disabled &&
        followPress(event, onMenu, pressColor ? { backgroundColor: pressColor } : { opacity: 0.6 })
      }
      onContextMenu={
        onMenu &&
        ((event) => {
          // Keeps the browser's own menu from opening as well. Without `onMenu` there is no
          // handler, and the browser's menu appears as usual.
          event.preventDefault();
          onMenu({ x: event.clientX, y: event.clientY });
        })
      }
    >
      {children}
    </button>
  );
}

/**
 * Removes the padding, border and background that browsers give a button, and stacks children as a
 * `View` does.
 */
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
