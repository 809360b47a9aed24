import type { shieldFromMouse as phone } from '#/ui/lists/shieldFromMouse';
import { RenderHints } from '#/ui/theme/RenderHints';

const shields = new WeakMap<HTMLElement, HTMLElement>();

function addTo(scroller: HTMLElement): HTMLElement {
  const shield = document.createElement('div');
  Object.assign(shield.style, RenderHints.mouseShield);
  scroller.firstElementChild?.append(shield);
  shields.set(scroller, shield);
  return shield;
}

/** The shield stays, and only lets the mouse through again: to add or remove it lays out the whole list. */
export const shieldFromMouse: typeof phone = (list) => {
  const scroller: HTMLElement | undefined = list?.getScrollableNode();
  if (!scroller) return () => {};
  const { style } = shields.get(scroller) ?? addTo(scroller);
  style.pointerEvents = 'auto';
  return () => {
    style.pointerEvents = 'none';
  };
};
