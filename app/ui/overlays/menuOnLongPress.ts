import type { AccessibilityActionEvent, GestureResponderEvent } from 'react-native';
import { t } from '#/i18n/I18n';
import { ignoreTapAfterHold } from '#/ui/overlays/ignoreTapAfterHold';

type Point = { x: number; y: number };

const pointOf = (event?: GestureResponderEvent): Point | undefined =>
  event?.nativeEvent && { x: event.nativeEvent.pageX, y: event.nativeEvent.pageY };

/**
 * The props with which a touchable opens a menu: by a long press, by the screen reader's action, and in the browser by
 * the right mouse button, the menu key or Shift+F10. `open` gets the pressed point in the window, if there is one.
 */
export function menuOnLongPress(open: (point: Point | undefined) => void) {
  return {
    delayLongPress: 600,
    onLongPress(event: GestureResponderEvent) {
      if (event?.nativeEvent) ignoreTapAfterHold(event);
      open(pointOf(event));
    },
    onContextMenu(event: GestureResponderEvent) {
      event.preventDefault();
      // A browser reports a held finger in this way too, beside the long press.
      if ((event.nativeEvent as { pointerType?: string })?.pointerType !== 'touch') open(pointOf(event));
    },
    accessibilityActions: [{ name: 'longpress', label: t('accessibility.more_options') }],
    onAccessibilityAction({ nativeEvent }: AccessibilityActionEvent) {
      if (nativeEvent.actionName === 'longpress') open(undefined);
    },
  };
}
