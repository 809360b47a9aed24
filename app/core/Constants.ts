import { buildSettings } from '#/platform/buildSettings';

export const Constants = {
  /** Begins every id that an optimistic answer invents: the server has not confirmed such a record yet. */
  optimisticResponseIdPrefix: 'optimistic@',
  /** The largest attachment, in bytes. */
  uploadFileLimit: 50_000_000,
  playStoreUrl: buildSettings.PLAY_STORE_URL ?? 'https://play.google.com/store/apps/details?id=app.norvik',
  appStoreUrl: buildSettings.APP_STORE_URL ?? 'https://apps.apple.com/app/norvik',
};
