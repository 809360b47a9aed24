import { useEffect } from 'react';
import { Appearance } from 'react-native';
import { AppStore } from '#/core/store/AppStore';
import { AppearanceBinding } from '#/ui/theme/AppearanceBinding';
import { type ThemeColor, ThemePalette } from '#/ui/theme/ThemePalette';

export type { ThemeColor, ThemePalette } from '#/ui/theme/ThemePalette';

type StatusBarStyle = 'light-content' | 'dark-content';

type EffectiveScheme = 'light' | 'dark';

function colorSchemeSelector(state: { session: { colorScheme: 'system' | 'light' | 'dark' } }) {
  return state.session.colorScheme;
}

function useNorkColorScheme(): EffectiveScheme {
  const setting = AppStore.useSelector(colorSchemeSelector);
  const isDeviceDark = AppearanceBinding.useIsDeviceDark();
  if (setting === 'system') return isDeviceDark ? 'dark' : 'light';
  return setting === 'light' ? 'light' : 'dark';
}

function useColors(): ThemePalette {
  return useNorkColorScheme() === 'dark' ? ThemePalette.dark : ThemePalette.light;
}

function getColor(name: ThemeColor, palette: ThemePalette): string {
  if (name === 'none') return 'none';
  return Object.hasOwn(palette, name) ? palette[name] : palette.blue;
}

function useColor(name: ThemeColor): string {
  return getColor(name, useColors());
}

function useStatusBarStyle(): StatusBarStyle {
  return useNorkColorScheme() === 'dark' ? 'light-content' : 'dark-content';
}

function useKeyboardAppearance(): EffectiveScheme {
  return useNorkColorScheme();
}

/** Makes what the platform draws itself follow the user's setting. For the root of the application only. */
function useUpdateSystemColorScheme() {
  const setting = AppStore.useSelector(colorSchemeSelector);
  useEffect(() => {
    AppearanceBinding.Appearance.setColorScheme(
      setting === 'system' ? undefined : setting === 'light' ? 'light' : 'dark',
    );
  }, [setting]);
}

/**
 * The palette of the device's scheme at start, for code outside components and for what is drawn before the
 * store has been read. Never changes afterwards.
 */
const privateColors = Appearance.getColorScheme() === 'dark' ? ThemePalette.dark : ThemePalette.light;

export const Theme = {
  Palette: ThemePalette,
  privateColors,
  colorSchemeSelector,
  useNorkColorScheme,
  useColors,
  useColor,
  getColor,
  useStatusBarStyle,
  useKeyboardAppearance,
  useUpdateSystemColorScheme,
};
