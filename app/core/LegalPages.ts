/*
 * Builds the addresses of the legal pages from the build's website or a default.
 */
import { buildSettings } from '#/platform/buildSettings';

const website = buildSettings.WEBSITE_URL ?? 'https://norvik.example';

export const LegalPages = {
  termsOfService: `${website}/policies/terms-of-service`,
  privacy: `${website}/policies/privacy`,
};
