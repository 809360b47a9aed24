import { DrawnMap } from './DrawnMap';
import type { MapViewModule } from './MapTypes';

export const MapView: MapViewModule = DrawnMap;
