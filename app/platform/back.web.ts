import type { BackFacility } from '#/platform/back';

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

export const back: BackFacility = {
  subscribe(goBack) {
    if (!isListening) {
      isListening = true;
      window.addEventListener('keydown', onKeyDown);
    }
    listeners.push(goBack);
    return () => {
      const index = listeners.lastIndexOf(goBack);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
};
