/*
 * Answers with the network that the panel holds when asked.
 */
import { panel } from '#/platform/panel.web';
import type { WifiFacility } from '#/platform/wifi';

export const wifi: WifiFacility = {
  read: async () => panel.get('wifi'),
};
