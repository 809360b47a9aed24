import type { MapCircleProps } from '#/ui/map/MapTypes';
import { MapView } from '#/ui/map/MapView';

/** The tinted ground around a place on a map, such as the radius in which one can clock in. */
export function MapCircle({
  strokeWidth = 0.5,
  fillColor = 'rgba(88, 86, 214, 0.24)',
  ...props
}: MapCircleProps) {
  return <MapView.Circle {...props} strokeWidth={strokeWidth} fillColor={fillColor} />;
}
