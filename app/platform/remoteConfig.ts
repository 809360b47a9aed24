import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import { hasFirebase } from '#/platform/hasFirebase';

export type RemoteConfigFacility = {
  /** What the operator has set from afar, as it is now. Fails when nobody can say. */
  fetch: () => Promise<Record<string, string>>;
};

export const remoteConfig: RemoteConfigFacility = {
  async fetch() {
    if (!hasFirebase()) return {};
    const config = getRemoteConfig();
    await fetchAndActivate(config);
    return Object.fromEntries(Object.entries(getAll(config)).map(([key, value]) => [key, value.asString()]));
  },
};
