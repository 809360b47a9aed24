/*
 * Passes on to `swallowClick`, because a mouse's drag can end in a click.
 */
import { swallowClick } from '#/ui/controls/swallowClick.web';

export function ignoreClickAfterDrag() {
  swallowClick();
}
