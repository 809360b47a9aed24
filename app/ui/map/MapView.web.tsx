/*
 * On the web, the drawn map serves as the map view.
 */
import { DrawnMap } from '#/ui/map/DrawnMap';
import type { MapViewModule } from '#/ui/map/MapTypes';

export const MapView: MapViewModule = DrawnMap;
