import type { Reach, ReachProps } from '#/ui/controls/reach';

const withElement = (use: (element: HTMLElement) => void): ReachProps => ({
  ref: (view) => {
    if (view) use(view as unknown as HTMLElement);
  },
});

/** Screen readers call a dialog by its heading. */
function nameDialogAround(element: HTMLElement) {
  const title = element.querySelector('h1, [role=heading]')?.textContent;
  if (title) element.closest('[aria-modal]')?.setAttribute('aria-label', title);
}

export const reach: Reach = {
  only: (isInSight) => ({ inert: !isInSight }) as ReachProps,
  onOpening: {
    tabIndex: -1,
    ...withElement((element) => {
      element.style.outline = 'none';
      nameDialogAround(element);
      // The modal around it remembers first what had the focus, and gives it back on closing.
      requestAnimationFrame(() => {
        if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
      });
    }),
  },
  letGo: (view) => {
    if (view) (view as unknown as HTMLElement).inert = true;
  },
};
