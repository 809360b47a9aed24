import type { DeveloperMenuFacility } from '#/platform/developerMenu';
import { panel } from '#/platform/panel.web';

/** A browser has no such menu. The panel beside the phone opens what stands in it. */
export const developerMenu: DeveloperMenuFacility = {
  add: (title, onPress) => {
    panel.on('developerMenu', (entry) => entry.title === title && onPress());
  },
};
