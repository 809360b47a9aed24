import GoogleMap, { Circle, Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { buildSettings } from '#/platform/buildSettings';
import { DrawnMap } from '#/ui/map/DrawnMap';
import type { MapViewModule, MapViewProps } from '#/ui/map/MapTypes';

function KeyedMap({ ref, ...props }: MapViewProps) {
  return <GoogleMap ref={ref as never} provider={PROVIDER_GOOGLE} showsMyLocationButton={false} {...props} />;
}

/** A build without a key gets the drawn map: the platform's would end the application. */
export const MapView: MapViewModule = buildSettings.GOOGLE_API_KEY
  ? Object.assign(KeyedMap, { Marker, Circle })
  : DrawnMap;
