import { swallowClick } from '#/ui/controls/swallowClick.web';

export function ignoreClickAfterDrag() {
  window.addEventListener('pointerup', swallowClick, { capture: true, once: true });
}
