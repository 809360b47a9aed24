import type { KeyboardFacility, KeyboardListeners } from '#/platform/keyboard';

// A browser says nothing about a soft keyboard, so a text field with the focus stands for it. It covers nothing.
const fieldsWithoutKeyboard = [
  'button',
  'checkbox',
  'color',
  'file',
  'image',
  'radio',
  'range',
  'reset',
  'submit',
];

function isTextField(target: unknown): boolean {
  if (target instanceof HTMLInputElement)
    return !fieldsWithoutKeyboard.includes(target.type) && !target.readOnly;
  if (target instanceof HTMLTextAreaElement) return !target.readOnly;
  return target instanceof HTMLElement && target.isContentEditable;
}

const listeners = new Set<KeyboardListeners>();
let isShown = false;
let isPressing = false;

function update() {
  // While a finger is down the screen must stand still: what it moves away from under the finger isn't pressed.
  if (isPressing) return;
  const next = isTextField(document.activeElement);
  if (next === isShown) return;
  isShown = next;
  for (const { onShow, onHide } of [...listeners]) {
    if (next) onShow(0);
    else onHide();
  }
}

/** Waits for the click that follows the end of a press, and for a focus that moves on to another field. */
function updateSoon() {
  setTimeout(update);
}

function setPressing(value: boolean) {
  isPressing = value;
  if (!value) updateSoon();
}

let isListening = false;

function listen() {
  if (isListening) return;
  isListening = true;
  document.addEventListener('focusin', updateSoon);
  document.addEventListener('focusout', updateSoon);
  window.addEventListener('pointerdown', () => setPressing(true), true);
  window.addEventListener('pointerup', () => setPressing(false), true);
  window.addEventListener('pointercancel', () => setPressing(false), true);
  // Whoever subscribes together with the first one hears of it too.
  updateSoon();
}

export const keyboard: KeyboardFacility = {
  subscribe(listener) {
    listen();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  dismiss() {
    if (document.activeElement instanceof HTMLElement && isTextField(document.activeElement))
      document.activeElement.blur();
  },
  openFor: (field) => field?.focus(),
  getField: () => undefined,
};
