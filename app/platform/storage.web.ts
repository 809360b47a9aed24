/*
 * Keeps the application's texts in a browser store, requested once on loading.
 */
import { openBrowserStore } from '#/platform/openBrowserStore.web';
import type { StorageFacility } from '#/platform/storage';

export const storage: StorageFacility = openBrowserStore('norvik', 'values');
