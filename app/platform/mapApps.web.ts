import { Linking } from 'react-native';
import type { MapAppsFacility } from '#/platform/mapApps';
import { mapPageUrl } from '#/platform/mapPageUrl';

/** The map opens in a tab of its own. */
export const mapApps: MapAppsFacility = {
  show: (place) => Linking.openURL(mapPageUrl(place)),
};
