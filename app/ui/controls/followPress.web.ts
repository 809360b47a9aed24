import type { PointerEvent } from 'react';
import { swallowClick } from '#/ui/controls/swallowClick.web';

const longPressDelay = 600;
/** A pointer that moves further is scrolling or swiping. */
const slack = 10;

/** From the pointer's coming down until it lifts or moves away. `look` is what the element takes on meanwhile. */
export function followPress(
  { currentTarget, clientX: x, clientY: y }: PointerEvent<HTMLElement>,
  onMenu: ((point: { x: number; y: number }) => void) | undefined,
  look?: PropertyIndexedKeyframes,
) {
  const feedback = look && currentTarget.animate(look, { delay: 50, fill: 'forwards' });
  const stop = new AbortController();
  const { signal } = stop;
  const end = () => {
    clearTimeout(timer);
    feedback?.cancel();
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
  // A finger that stops a moving list isn't pressing anything.
  window.addEventListener('scroll', ({ target }) => (target as Node).contains(currentTarget) && end(), {
    signal,
    capture: true,
  });
}
