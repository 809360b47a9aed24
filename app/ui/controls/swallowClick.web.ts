const capture = { capture: true };

function swallow(event: Event) {
  event.stopPropagation();
  event.preventDefault();
}

/** For the end of a drag: the browser sends a click after it, which must not press what is under the pointer. */
export function swallowClick() {
  window.addEventListener('click', swallow, capture);
  setTimeout(() => window.removeEventListener('click', swallow, capture));
}
