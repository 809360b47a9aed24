import type { ComponentType, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** In degrees. */
export type Coordinate = { latitude: number; longitude: number };

/** A centre, and how many degrees are shown around it. */
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = { animateToRegion: (region: Region, duration?: number) => void };

export type MapViewProps = {
  /** What the map shows. Another region moves it there. */
  region?: Region;
  initialRegion?: Region;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  /** The buttons in the corner. */
  zoomControlEnabled?: boolean;
  showsUserLocation?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<MapHandle>;
};

export type MapMarkerProps = {
  coordinate: Coordinate;
  /** Shows when the pin is pressed. */
  title?: string;
  description?: string;
  pinColor?: string;
};

export type MapCircleProps = {
  center: Coordinate;
  /** In metres. */
  radius: number;
  strokeWidth?: number;
  fillColor?: string;
};

export type MapViewModule = ComponentType<MapViewProps> & {
  Marker: ComponentType<MapMarkerProps>;
  Circle: ComponentType<MapCircleProps>;
};
