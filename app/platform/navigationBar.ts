import { NavigationBar } from 'expo-navigation-bar';

/** The system's own buttons at the foot of the screen. The application draws the ground behind them itself. */
export const navigationBar = {
  /** The package asks for the shade of the buttons, which is the opposite of what they lie on. */
  setScheme: (scheme: 'light' | 'dark') => NavigationBar.setStyle(scheme === 'light' ? 'dark' : 'light'),
};
