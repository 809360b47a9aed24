/*
 * Plays the push service with messages from the panel, sorted by their `state`. Foreground and
 * background messages go straight to listeners, while a `quit` message is stored across a reload
 * and picked up by `getInitial`.
 */
import { panel } from '#/platform/panel.web';
import type { PushFacility, PushMessage } from '#/platform/push';

const tokenKey = 'norvik.pushToken';
const initialKey = 'norvik.initialPush';

function subscribe(wanted: 'foreground' | 'background', listener: (message: PushMessage) => void) {
  return panel.on('push', ({ state, title, body, url }) => {
    if (state === wanted) listener({ title, body, url: url || undefined });
  });
}

// A message that starts the application: it starts once more and finds it.
panel.on('push', ({ state, title, body, url }) => {
  if (state !== 'quit') return;
  // Session storage outlives the reload but belongs to this tab alone, so other tabs don't find
  // the message.
  sessionStorage.setItem(initialKey, JSON.stringify({ title, body, url: url || undefined }));
  location.reload();
});

export const push: PushFacility = {
  async getToken() {
    const known = localStorage.getItem(tokenKey);
    if (known) return known;
    const token = `browser-${crypto.getRandomValues(new Uint32Array(3)).join('-')}`;
    // Kept so that later calls and page loads give the same token.
    localStorage.setItem(tokenKey, token);
    return token;
  },
  subscribe: (listener) => subscribe('foreground', listener),
  subscribeToOpened: (listener) => subscribe('background', listener),
  async getInitial() {
    const message = sessionStorage.getItem(initialKey);
    // Removed as it is read, so a further reload doesn't open it again.
    sessionStorage.removeItem(initialKey);
    return message ? JSON.parse(message) : undefined;
  },
  handleInBackground: () => {},
};
