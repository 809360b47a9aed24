/*
 * Makes DrawnMap the MapView here, held to the MapViewModule type.
 */
import { DrawnMap } from '#/ui/DrawnMap';
import type { MapViewModule } from '#/ui/MapTypes';

export const MapView: MapViewModule = DrawnMap;
