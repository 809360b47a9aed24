import { setStringAsync } from 'expo-clipboard';

export type ClipboardFacility = {
  /** Puts a text on the clipboard. False when the device refused. */
  copy: (text: string) => Promise<boolean>;
};

export const clipboard: ClipboardFacility = {
  copy: (text) => setStringAsync(text).catch(() => false),
};
