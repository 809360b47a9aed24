import { Appearance as PlatformAppearance } from 'react-native';

/** Without a scheme the platform follows the device again. */
function setColorScheme(scheme?: 'light' | 'dark') {
  PlatformAppearance.setColorScheme(scheme ?? 'unspecified');
}

export const AppearanceBinding = { Appearance: { setColorScheme } };
