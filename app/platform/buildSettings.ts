import { ownServer } from '#/platform/ownServer';

const ownPage = (name: string) => ownServer.website && `${ownServer.website}/${name}`;

/**
 * What a build is given from outside, all of it text. The bundler puts in each value where its name is written out in
 * full, so every setting needs its own line here. See docs/settings.md.
 */
export const buildSettings = {
  API_ENDPOINT: process.env.EXPO_PUBLIC_API_ENDPOINT ?? ownServer.api,
  API_ENDPOINT_ANDROID: process.env.EXPO_PUBLIC_API_ENDPOINT_ANDROID ?? ownServer.api,
  SOCKET_ENDPOINT_ANDROID: process.env.EXPO_PUBLIC_SOCKET_ENDPOINT_ANDROID ?? ownServer.socket,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
  ANALYTICS_ENABLED: process.env.EXPO_PUBLIC_ANALYTICS_ENABLED,
  POSTHOG_API_KEY: process.env.EXPO_PUBLIC_POSTHOG_API_KEY,
  GOOGLE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_API_KEY,
  CHECK_FOR_UPDATE: process.env.EXPO_PUBLIC_CHECK_FOR_UPDATE ?? ownServer.checksForUpdate,
  /** 47 letters and digits, the same in every build that has to read what an earlier one saved. */
  STATE_PASS_PHRASE: process.env.EXPO_PUBLIC_STATE_PASS_PHRASE,
  STAFF_EMAIL_DOMAIN: process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN,
  DEMO_BOOKING_URL: process.env.EXPO_PUBLIC_DEMO_BOOKING_URL ?? ownPage('demo'),
  WEBSITE_URL: process.env.EXPO_PUBLIC_WEBSITE_URL ?? ownServer.website,
  WEB_DASHBOARD_URL: process.env.EXPO_PUBLIC_WEB_DASHBOARD_URL,
  WEB_INTRO_VIDEO_URL: process.env.EXPO_PUBLIC_WEB_INTRO_VIDEO_URL ?? ownPage('help'),
  HELP_CENTRE_URL: process.env.EXPO_PUBLIC_HELP_CENTRE_URL ?? ownPage('help'),
  MESSAGE_BOARDS_HELP_URL: process.env.EXPO_PUBLIC_MESSAGE_BOARDS_HELP_URL ?? ownPage('help'),
  /** Part of the address of every file that the service stores itself. */
  STORAGE_DOMAIN: process.env.EXPO_PUBLIC_STORAGE_DOMAIN,
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL,
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
};
