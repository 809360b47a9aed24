import type { AppearanceBinding as PhoneBinding } from '#/ui/theme/AppearanceBinding';

/**
 * React Native's appearance can't be forced in a browser. What the browser itself draws (scroll bars, native
 * controls) is told the scheme through the page.
 */
function setColorScheme(scheme?: 'light' | 'dark') {
  document.documentElement.style.colorScheme = scheme ?? 'light dark';
}

export const AppearanceBinding: typeof PhoneBinding = { Appearance: { setColorScheme } };
