/*
 * Arms a capturing pointerup listener that calls swallowClick once and then removes itself.
 */
import { swallowClick } from '#/ui/swallowClick.web';

export function ignoreClickAfterDrag() {
  window.addEventListener('pointerup', swallowClick, { capture: true, once: true });
}
