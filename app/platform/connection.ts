/*
 * Remembers whether the device is online and tells listeners when that changes. The first question
 * or subscription starts a single watch on the network, which then stays.
 */
import { netInfo } from '#/platform/netInfo';

export type ConnectionFacility = {
  /** The last known answer; true until there is one. */
  isOnline: () => boolean;
  /** Calls the listener with each change. */
  subscribe: (listener: (isOnline: boolean) => void) => () => void;
};

const listeners = new Set<(isOnline: boolean) => void>();
let isOnline = true;
let isListening = false;

function update(next: boolean) {
  if (next === isOnline) return;
  isOnline = next;
  // Goes through a copy, so a listener may unsubscribe or add another during the round.
  for (const listener of [...listeners]) listener(next);
}

function listen() {
  if (isListening) return;
  isListening = true;
  // An answer of null, not known yet, counts as online.
  netInfo.addEventListener(({ isConnected }) => update(isConnected !== false));
}

export const connection: ConnectionFacility = {
  isOnline() {
    listen();
    return isOnline;
  },
  subscribe(listener) {
    listen();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
