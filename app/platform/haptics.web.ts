/*
 * Fulfils the haptics interface in a browser by doing nothing.
 */
import type { HapticsFacility } from '#/platform/haptics';

export const haptics: HapticsFacility = { impactLight: () => {} };
