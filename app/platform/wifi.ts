import { NetInfoStateType } from '@react-native-community/netinfo';
import { netInfo } from '#/platform/netInfo';

/** The network's name and the hardware address of the access point. */
export type WifiNetwork = { ssid: string; bssid: string };

export type WifiFacility = {
  /** Absent without a Wi-Fi network, or when the phone keeps its name or address to itself. */
  read: () => Promise<WifiNetwork | undefined>;
};

// What Android answers in place of a name or address that the application may not know.
const placeholders = ['<unknown ssid>', '02:00:00:00:00:00', '00:00:00:00:00:00'];

const known = (text: string | null) =>
  text && !placeholders.includes(text.toLowerCase()) ? text : undefined;

export const wifi: WifiFacility = {
  async read() {
    const state = await netInfo.fetch('wifi');
    if (state.type !== NetInfoStateType.wifi) return undefined;
    const ssid = known(state.details.ssid);
    const bssid = known(state.details.bssid);
    return ssid && bssid ? { ssid, bssid } : undefined;
  },
};
