import { NavigationBar } from 'expo-navigation-bar';

/** The system's own buttons at the foot of the screen. The application draws the ground behind them itself. */
export const navigationBar = {
  setScheme: (scheme: 'light' | 'dark') => NavigationBar.setStyle(scheme),
};
