import type { Coordinate, Region } from '#/ui/map/MapTypes';

const earthRadius = 6_378_137;
const greatestLatitude = 85;
const leastScale = 0.1;
/** The whole earth in 256 points. */
const greatestScale = (2 * Math.PI * earthRadius) / 256;

/** Where the map looks at, in the metres of a Mercator map, and how many of them lie between two points of the screen. */
export type MapCamera = { x: number; y: number; scale: number };

export type MapSize = { width: number; height: number };

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

const toX = (longitude: number) => earthRadius * toRadians(longitude);

function toY(latitude: number): number {
  const clamped = Math.max(-greatestLatitude, Math.min(greatestLatitude, latitude));
  return earthRadius * Math.log(Math.tan(Math.PI / 4 + toRadians(clamped) / 2));
}

/** The nearest look at the place that shows the whole region. */
function fit(region: Region, { width, height }: MapSize): MapCamera {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const acrossY = toY(latitude + latitudeDelta / 2) - toY(latitude - latitudeDelta / 2);
  return {
    x: toX(longitude),
    y: toY(latitude),
    scale: Math.max(acrossY / height, toX(longitudeDelta) / width, leastScale),
  };
}

/** A factor above 1 goes nearer. */
const zoom = ({ scale }: MapCamera, factor: number): Pick<MapCamera, 'scale'> => ({
  scale: Math.max(leastScale, Math.min(greatestScale, scale / factor)),
});

/** The place's point on the screen. */
const project = ({ latitude, longitude }: Coordinate, camera: MapCamera, { width, height }: MapSize) => ({
  left: width / 2 + (toX(longitude) - camera.x) / camera.scale,
  top: height / 2 - (toY(latitude) - camera.y) / camera.scale,
});

/** How many points of the screen a length takes there: towards the poles the map is drawn larger. */
const lengthAt = ({ latitude }: Coordinate, metres: number, { scale }: MapCamera) =>
  metres / Math.cos(toRadians(latitude)) / scale;

export const MapProjection = { fit, zoom, project, lengthAt };
