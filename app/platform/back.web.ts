import type { BackFacility } from '#/platform/back';
import { keyboard } from '#/platform/keyboard.web';

const listeners: (() => boolean)[] = [];
let isListening = false;

function press() {
  for (const goBack of [...listeners].reverse()) {
    if (goBack()) return true;
  }
  return false;
}

// Escape is the back key. The Back button beside the phone presses it too. Dialogs and menus that take the key for
// themselves stop it on its way here.
function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
  if (press()) event.preventDefault();
}

/**
 * As on the phone, the first step back from a text field only puts the keyboard away. This sees the key on its way
 * down, since React Native's text fields let none out.
 */
function leaveField(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  const focused = document.activeElement;
  keyboard.dismiss();
  if (document.activeElement !== focused) event.preventDefault();
}

export const back: BackFacility = {
  subscribe(goBack) {
    if (!isListening) {
      isListening = true;
      window.addEventListener('keydown', onKeyDown);
      window.addEventListener('keydown', leaveField, { capture: true });
    }
    listeners.push(goBack);
    return () => {
      const index = listeners.lastIndexOf(goBack);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
};
