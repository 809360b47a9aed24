import { buildSettings } from '#/platform/buildSettings';

const url = buildSettings.HELP_CENTRE_URL || 'https://help.norvik.example';

/** The help centre's first page, and the address of a path in it. */
export const HelpCentre = { url, page: (path: string) => url.replace(/\/$/, '') + path };
