/*
 * Counts the page as online only while both the browser and the panel say so.
 */
import type { ConnectionFacility } from '#/platform/connection';
import { panel } from '#/platform/panel.web';
import '#/platform/panelConnection.web';

const read = () => navigator.onLine && panel.get('connection');

export const connection: ConnectionFacility = {
  isOnline: read,
  subscribe(listener) {
    // Each subscriber keeps its own last answer: with the panel already offline, the browser's
    // going offline changes nothing and calls nobody.
    let last = read();
    const update = () => {
      const next = read();
      if (next === last) return;
      last = next;
      listener(next);
    };
    window.addEventListener('online', update);
    window.addEventListener('offline', update);
    const leavePanel = panel.subscribe('connection', update);
    return () => {
      window.removeEventListener('online', update);
      window.removeEventListener('offline', update);
      leavePanel();
    };
  },
};
