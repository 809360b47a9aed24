/*
 * Checks which addresses UrlNavigator passes on to Linking, and that no two entries of Routes
 * share a value.
 */
import { Linking } from 'react-native';
import { Routes } from '#/navigation/api/Routes';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';

test('only addresses that are safe to follow leave the application, and they leave it as they are', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const addresses = [
    'https://example.com/shifts/a?b=c#d',
    'mailto:office@example.com',
    'javascript:alert(1)',
    'intent://pay/#Intent;scheme=bank;end',
    'norvik://channels/a',
    'norvik://',
    'constructor',
  ];
  for (const address of addresses) UrlNavigator.navigate(address);
  expect(openURL.mock.calls.flat()).toEqual(addresses.slice(0, 2));
});

test('every place has one name', () => {
  expect(new Set(Object.values(Routes)).size).toBe(Object.keys(Routes).length);
});
