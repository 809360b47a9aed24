import type { SyntheticEvent } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { followPress } from '#/ui/controls/followPress.web';
import type { PlainMenuAreaProps } from '#/ui/controls/PlainMenuArea';
import { useMeasurable } from '#/ui/controls/useMeasurable.web';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

/** A link has no menu of its own in a browser. */
const isOwn = ({ target, currentTarget }: SyntheticEvent) =>
  (target as Element).closest('button, [tabindex]') === currentTarget;

/** A bare element: `Pressable` and the `View` in it take several times as long to render. */
export function PlainMenuArea({ children, onMenu, style, ref }: PlainMenuAreaProps) {
  const element = useMeasurable<HTMLDivElement>(ref);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it holds text, buttons and pictures
    <div
      ref={element}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard opens the menu too
      tabIndex={0}
      {...toDomStyle(styles.area, style)}
      onPointerDown={(event) => event.button === 0 && isOwn(event) && followPress(event, onMenu)}
      onContextMenu={(event) =>
        menuOnLongPress(onMenu).onContextMenu(event as unknown as GestureResponderEvent)
      }
      // Not every keyboard has a menu key.
      onKeyDown={(event) => event.key === 'Enter' && event.target === event.currentTarget && onMenu()}
    >
      {children}
    </div>
  );
}

const styles = StyleSheet.create({
  area: {
    display: 'flex',
    flexDirection: 'column',
    minWidth: 0,
    boxSizing: 'border-box',
    cursor: 'pointer',
    touchAction: 'manipulation',
    userSelect: 'none',
  } as object,
});
