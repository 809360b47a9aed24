import type { LinkFacility } from '#/platform/links';
import { panel } from '#/platform/panel.web';

/** A browser opens such addresses nowhere. The panel beside the phone stands in for other applications. */
export const links: LinkFacility = {
  subscribe: (listener) => panel.on('link', ({ url }) => listener(url)),
};
