import type { DeveloperMenuFacility } from '#/platform/developerMenu';

/** A browser has no such menu. */
export const developerMenu: DeveloperMenuFacility = { add: () => {} };
