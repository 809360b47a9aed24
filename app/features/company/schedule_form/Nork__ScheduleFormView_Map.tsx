import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { MapCircle } from '#/ui/map/MapCircle';
import { MapView } from '#/ui/map/MapView';

const span = 0.001;

type Props = { geoLat?: number; geoLong?: number };

/** A close look at where a job site is. It zooms, and leaves dragging to the page around it. */
export const Nork__ScheduleFormView_Map = memo(function JobSiteMap({
  geoLat: latitude = 10.7800068,
  geoLong: longitude = 106.6990081,
}: Props) {
  const center = { latitude, longitude };
  return (
    <MapView
      region={{ ...center, latitudeDelta: span, longitudeDelta: span }}
      scrollEnabled={false}
      style={styles.map}
    >
      <MapView.Marker coordinate={center} pinColor="blue" />
      <MapView.Marker coordinate={{ latitude: latitude + 0.00002, longitude: longitude + 0.0002 }} />
      <MapCircle center={center} radius={20} />
    </MapView>
  );
});

const styles = StyleSheet.create({ map: { width: '100%', aspectRatio: 1.285 } });
