import type { LocaleFacility } from '#/platform/locale';

/** Read from the tags themselves: the package would have the browser load its number formats before the first screen. */
export const locale: LocaleFacility = {
  getPreferredLocales: () =>
    navigator.languages.map((tag) => {
      const [, language, region] = /^([a-z]+)(?:-[a-z]{4})?(?:-([a-z]{2}|\d{3})\b)?/i.exec(tag) ?? [];
      return { languageCode: language?.toLowerCase() ?? null, regionCode: region?.toUpperCase() ?? null };
    }),
};
