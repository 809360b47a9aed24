/*
 * Shows a handful of places on a map whose region is computed from them. The first render uses a
 * provisional region around their mean; an effect then replaces it with one that fits the places
 * and the radius, and does so again when either changes. The calculations are also attached to the
 * exported component, so they can be used without rendering it.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapCircle } from '#/ui/map/MapCircle';
import type { Coordinate, Region } from '#/ui/map/MapTypes';
import { MapView } from '#/ui/map/MapView';

type MapPlace = {
  coordinate: Coordinate;
  title?: string;
  /** A colour value. */
  color?: string;
};

const metresPerDegree = 111_320;
const leastRadius = 100;

const Styles = StyleSheet.create({ mapContainer: { width: '100%', aspectRatio: 1.285 } });

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

const calculateCenter = (coordinates: readonly Coordinate[]): Coordinate => ({
  latitude: sum(coordinates.map(({ latitude }) => latitude)) / coordinates.length,
  longitude: sum(coordinates.map(({ longitude }) => longitude)) / coordinates.length,
});

/** Shows all the places with a margin, and at least the radius (in metres) around them. */
function calculateRegion(
  markers: readonly { coordinate: Coordinate }[],
  region: Pick<Region, 'latitude'>,
  radius: number,
): Region {
  const latitudes = markers.map(({ coordinate }) => coordinate.latitude);
  const longitudes = markers.map(({ coordinate }) => coordinate.longitude);
  // An empty list would give infinite bounds here, and NaN in calculateCenter, hence the need for
  // at least one marker.
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  // A tenth more than the radius, so that a circle of that size doesn't touch the edge: 100 metres
  // become 110 on each side.
  const degrees = (radius * 1.1) / metresPerDegree;
  const latitudePad = Math.max((north - south) * 0.2, degrees);
  // Degrees of longitude shrink with the cosine of the latitude, so the same metres need more of
  // them: twice as many at latitude 60.
  const longitudePad = Math.max((east - west) * 0.2, degrees / Math.cos((region.latitude * Math.PI) / 180));
  return {
    latitude: (north + south) / 2,
    longitude: (east + west) / 2,
    latitudeDelta: north - south + 2 * latitudePad,
    longitudeDelta: east - west + 2 * longitudePad,
  };
}

type Props = {
  /** At least one. */
  markers: readonly MapPlace[];
  /** The radius is in metres. */
  circle?: { center: Coordinate; radius: number };
};

/** A small map of some places, which shows them all. It can be zoomed, not moved. */
const PlacesMap = memo(function PlacesMap({ markers, circle }: Props) {
  const [region, setRegion] = useState<Region>(() => ({
    ...calculateCenter(markers.map(({ coordinate }) => coordinate)),
    latitudeDelta: 0.1,
    longitudeDelta: 0.1,
  }));
  const radius = Math.max(circle?.radius ?? 0, leastRadius);
  // The updater form reads the current latitude without making region a dependency, which would
  // run the effect again after each of its own updates. Markers are compared by identity: a new
  // array gives a new region object, and with it the drawn map drops the user's zoom.
  useEffect(() => {
    setRegion((current) => calculateRegion(markers, current, radius));
  }, [markers, radius]);

  return (
    <View style={Styles.mapContainer}>
      <MapView region={region} scrollEnabled={false} style={StyleSheet.absoluteFill}>
        {markers.map(({ coordinate, title, color }, index) => (
          <MapView.Marker
            // biome-ignore lint/suspicious/noArrayIndexKey: a pin is its place in the list
            key={index}
            coordinate={coordinate}
            title={title}
            pinColor={color}
          />
        ))}
        {circle && <MapCircle {...circle} />}
      </MapView>
    </View>
  );
});

export const Nork__UI_Map = Object.assign(PlacesMap, { Styles, calculateCenter, calculateRegion });
