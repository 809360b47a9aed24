/**
 * Computes the distance between two places, given in degrees, with the haversine formula on a
 * sphere.
 */
type Place = { geoLat: number; geoLong: number };

const earthRadius = 6_371_000;
const radians = Math.PI / 180;

/** The great-circle distance, in whole metres. */
export function metresBetween(from: Place, to: Place): number {
  const [latitude1, latitude2] = [from.geoLat * radians, to.geoLat * radians];
  // Squared half-angle sines keep their precision for places close together, where an arccosine
  // would lose it.
  const half =
    Math.sin((latitude2 - latitude1) / 2) ** 2 +
    Math.cos(latitude1) * Math.cos(latitude2) * Math.sin(((to.geoLong - from.geoLong) * radians) / 2) ** 2;
  return Math.round(2 * earthRadius * Math.asin(Math.sqrt(half)));
}
