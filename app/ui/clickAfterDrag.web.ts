const capture = { capture: true };

function swallow(event: Event) {
  event.stopPropagation();
  event.preventDefault();
}

function swallowClick() {
  window.addEventListener('click', swallow, capture);
  setTimeout(() => window.removeEventListener('click', swallow, capture));
}

/** The browser sends a click after a drag with the mouse. */
export function ignoreClickAfterDrag() {
  window.addEventListener('pointerup', swallowClick, { ...capture, once: true });
}
