import { Appearance as PlatformAppearance, useColorScheme } from 'react-native';

/** Without a scheme the platform follows the device again. */
function setColorScheme(scheme?: 'light' | 'dark') {
  PlatformAppearance.setColorScheme(scheme ?? 'unspecified');
}

const useIsDeviceDark = () => useColorScheme() === 'dark';

export const AppearanceBinding = { Appearance: { setColorScheme }, useIsDeviceDark };
