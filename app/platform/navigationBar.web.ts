import type { navigationBar as phoneBar } from '#/platform/navigationBar';

/** A browser has its buttons elsewhere. */
export const navigationBar: typeof phoneBar = { setScheme: () => {} };
