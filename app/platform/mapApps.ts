import { Linking, Platform } from 'react-native';
import { mapPageUrl } from '#/platform/mapPageUrl';

export type Place = { latitude: number; longitude: number; title: string };

export type MapAppsFacility = {
  /** Shows the place in a map application. It is found by its coordinates; the title only labels the pin. */
  show: (place: Place) => Promise<void>;
};

function appUrl({ latitude, longitude, title }: Place): string {
  const point = `${latitude},${longitude}`;
  // Android's label stands in brackets, which `encodeURIComponent` lets through.
  const label = encodeURIComponent(title).replaceAll('(', '%28').replaceAll(')', '%29');
  return Platform.OS === 'ios' ? `maps:?ll=${point}&q=${label}` : `geo:${point}?q=${point}(${label})`;
}

export const mapApps: MapAppsFacility = {
  async show(place) {
    // A phone without a map application still has a browser.
    await Linking.openURL(appUrl(place)).catch(() => Linking.openURL(mapPageUrl(place)));
  },
};
