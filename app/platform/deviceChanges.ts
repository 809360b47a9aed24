import { NetInfoStateType } from '@react-native-community/netinfo';
import { netInfo } from '#/platform/netInfo';

export type DeviceChangesFacility = {
  /** Tells when a reading has gone stale although the application has stayed in front. */
  subscribe: (what: 'wifi' | 'location', listener: () => void) => () => void;
};

export const deviceChanges: DeviceChangesFacility = {
  subscribe(what, listener) {
    // The permission for the location only changes in the settings, which are another application.
    if (what === 'location') return () => {};
    let last: string | undefined;
    return netInfo.addEventListener((state) => {
      const network = state.type === NetInfoStateType.wifi ? `wifi ${state.details.bssid}` : 'other';
      if (last !== undefined && last !== network) listener();
      last = network;
    });
  },
};
