/*
 * These tests run the theme's hooks inside the application's providers, with the user's setting in
 * the real store and the device's scheme mocked. They cover how the two combine into a palette,
 * and what colour lookups give for names that aren't known.
 */
import { renderHook } from '@testing-library/react-native';
import * as ReactNative from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { KitProviders } from '#/testing/KitProviders';
import { ColorCodes } from '#/ui/theme/ColorCodes';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

const use = <Value,>(hook: () => Value) => renderHook(hook, { wrapper: KitProviders }).result.current;

// Only "system" lets the device decide, and a device without a stated scheme counts as light.
test.each([
  ['system', 'dark', 'dark'],
  ['system', 'light', 'light'],
  ['system', 'unspecified', 'light'],
  ['light', 'dark', 'light'],
  ['dark', 'light', 'dark'],
] as const)('the setting "%s" on a device that is %s gives the %s palette', (setting, device, scheme) => {
  jest.spyOn(ReactNative, 'useColorScheme').mockReturnValue(device);
  AppStoreSetup.store.dispatch(AppAction.Session.SetColorScheme(setting));

  expect(use(Theme.useColors)).toBe(Theme.Palette[scheme]);
  expect(use(Theme.useStatusBarStyle)).toBe(scheme === 'dark' ? 'light-content' : 'dark-content');
  expect(use(Theme.useKeyboardAppearance)).toBe(scheme);
});

test('a colour name outside the palette paints blue, "none" paints nothing', () => {
  const { light } = Theme.Palette;
  expect(Theme.getColor('none', light)).toBe('none');
  // Every object inherits `constructor`, so a plain lookup would give a function; only the
  // palette's own keys count.
  expect(Theme.getColor('constructor' as ThemeColor, light)).toBe('#007AFF');
});

// A blank colour falls through to the group's, and a blank group to the theme's indigo. "Teal"
// isn't blank, so it ends the search, but names are case-sensitive and it gives an empty string.
test.each([
  [{ color: 'sky', group: { color: '#112233' } }, '#0ea5e9'],
  [{ color: ' ', group: { color: '#112233' } }, '#112233'],
  [{ color: '#445566' }, '#445566'],
  [{ color: 'Teal', group: { color: '#112233' } }, ''],
  [{ color: null, group: { color: ' ' } }, '#5856D6'],
])('the colour of the shift %j is %j', (shift, color) => {
  // The last fallback differs between palettes, and the store is shared by the tests, so the
  // setting is fixed here.
  AppStoreSetup.store.dispatch(AppAction.Session.SetColorScheme('light'));
  expect(use(() => ColorCodes.useShiftColor(shift))).toBe(color);
});
