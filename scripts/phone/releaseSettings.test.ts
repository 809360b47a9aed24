/*
 * Checks that a release for a phone is refused when one setting is empty, and that complete
 * settings, a development build and a web build pass.
 */
import { checkReleaseSettings } from './releaseSettings';

const settings = {
  EXPO_PUBLIC_STATE_PASS_PHRASE: 'secret',
  EXPO_PUBLIC_API_ENDPOINT: 'https://example.org/graphql',
  EXPO_PUBLIC_API_ENDPOINT_ANDROID: 'https://example.org/graphql',
  EXPO_PUBLIC_SOCKET_ENDPOINT_ANDROID: 'wss://example.org/cable',
};

test.each(Object.keys(settings))('a release for a phone is refused with an empty %s', (name) => {
  // The colon after the name makes sure that no other setting is reported as missing.
  const build = () => checkReleaseSettings({ dev: false, platform: 'android' }, { ...settings, [name]: '' });
  expect(build).toThrow(`without ${name}:`);
});

test.each([
  [{ dev: false, platform: 'android' }, settings],
  [{ dev: true, platform: 'android' }, {}],
  [{ dev: false, platform: 'web' }, {}],
])('%j is built', (build, given) => {
  expect(() => checkReleaseSettings(build, given)).not.toThrow();
});
