/**
 * For a drag or a long press: the browser may send a click when it ends, which must not press what is under the
 * pointer. A finger's click comes some time after it has lifted, so this holds until the next press begins.
 */
export function swallowClick() {
  const stop = new AbortController();
  const options = { capture: true, signal: stop.signal };
  window.addEventListener('pointerdown', () => stop.abort(), options);
  // It comes together with a finger's click, and would take the focus from what has opened.
  window.addEventListener('mousedown', (event) => event.preventDefault(), options);
  window.addEventListener(
    'click',
    (event) => {
      // From the keyboard or a script.
      if (event.detail === 0) return;
      event.stopPropagation();
      event.preventDefault();
    },
    options,
  );
}
