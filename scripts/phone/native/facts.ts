/** What a phone is like from its start to its end. */
export interface Facts {
  width: number;
  height: number;
  /** Physical pixels for each of the layout's. */
  scale: number;
  /** What the system's bars cover of the application's window. */
  insets: { top: number; bottom: number };
  isDark: boolean;
  language: string;
  timeZone: string;
  androidVersion: number;
}
