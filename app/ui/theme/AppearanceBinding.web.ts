import { useSyncExternalStore } from 'react';
import type { AppearanceBinding as PhoneBinding } from '#/ui/theme/AppearanceBinding';

/**
 * React Native's appearance can't be forced in a browser. What the browser itself draws (scroll bars, native
 * controls) is told the scheme through the page.
 */
function setColorScheme(scheme?: 'light' | 'dark') {
  document.documentElement.style.colorScheme = scheme ?? 'light dark';
}

// Read only once: a query that is read between a change and its event sends no event, and what was mounted before
// would keep the old scheme.
const query = matchMedia('(prefers-color-scheme: dark)');
let isDark = query.matches;
const listeners = new Set<() => void>();
query.addEventListener('change', ({ matches }) => {
  isDark = matches;
  for (const listener of listeners) listener();
});

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const getIsDark = () => isDark;
const useIsDeviceDark = () => useSyncExternalStore(subscribe, getIsDark);

export const AppearanceBinding: typeof PhoneBinding = { Appearance: { setColorScheme }, useIsDeviceDark };
