/*
 * Reads and saves values through `EncryptedStorage`. The store's state has one fixed key, so that
 * loading, recovering and saving it all meet at the same entry.
 */
import type { AppStoreState } from '#/core/AppReducer';
import { EncryptedStorage } from '#/core/EncryptedStorage';

const appStateKey = '@appState';

export const LocalStorage = {
  getValue: EncryptedStorage.getValue,
  setValue: EncryptedStorage.setValue,
  /** The store's state, as it is saved after every change. */
  AppState: {
    appStateKey,
    get: () => EncryptedStorage.getValue(appStateKey),
    getRecovered: () => EncryptedStorage.getRecovered(appStateKey),
    persist: (state: AppStoreState) => EncryptedStorage.setValue(appStateKey, state),
  },
};
