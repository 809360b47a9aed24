import type { DrawingFacility } from '#/platform/drawing';

/**
 * A hidden page doesn't draw and may be closed any moment: there the timer ends the wait, or the page's being hidden
 * from the start.
 */
export const drawing: DrawingFacility = {
  next: () =>
    new Promise((resolve) => {
      if (document.hidden) return resolve();
      const timer = setTimeout(resolve, 50);
      requestAnimationFrame(() => {
        clearTimeout(timer);
        setTimeout(resolve);
      });
    }),
};
