import { memo } from 'react';
import Svg, { G, Path, Rect } from 'react-native-svg';
import type { MapCamera, MapSize } from '#/ui/map/MapProjection';
import { Theme } from '#/ui/theme/Theme';

const turn = 12;
const angle = (turn * Math.PI) / 180;
/** Between two streets, in points. */
const leastDistance = 60;

/** The same number between 0 and 1 for the same place, each time. */
function chance(a: number, b: number): number {
  const value = Math.sin(a * 127.1 + b * 311.7) * 43_758.5453;
  return value - Math.floor(value);
}

type Street = { number: number; at: number };

/** The streets of one direction that cross the view, each at its distance from the middle of the view. */
function streets(middle: number, scale: number, reach: number, direction: number): Street[] {
  const distance = 2 ** Math.ceil(Math.log2(leastDistance * scale));
  const first = Math.floor((middle - reach * scale) / distance) - 1;
  const count = Math.ceil((2 * reach * scale) / distance) + 3;
  return Array.from({ length: count }, (_, index) => {
    const number = first + index;
    return { number, at: ((number + 0.4 * chance(number, direction)) * distance - middle) / scale };
  });
}

type Props = { camera: MapCamera; size: MapSize };

/** Suggests a town: a grid that isn't quite even, with a park here and there. It moves with the map. */
export const DrawnStreets = memo(function DrawnStreets({
  camera: { x, y, scale },
  size: { width, height },
}: Props) {
  const { gray5, systemBackground, green } = Theme.useColors();
  const reach = Math.hypot(width, height) / 2;
  const down = streets(x * Math.cos(angle) - y * Math.sin(angle), scale, reach, 1);
  const across = streets(-x * Math.sin(angle) - y * Math.cos(angle), scale, reach, 2);

  const lines = (areMain: boolean) => {
    const picked = ({ number }: Street) => (number % 4 === 0) === areMain;
    return [
      ...down.filter(picked).map(({ at }) => `M${at} ${-reach}V${reach}`),
      ...across.filter(picked).map(({ at }) => `M${-reach} ${at}H${reach}`),
    ].join('');
  };
  const parks = down.flatMap((left, i) =>
    across.map((top, j) => {
      const right = down[i + 1];
      const bottom = across[j + 1];
      if (!right || !bottom || chance(left.number, top.number) > 0.12) return '';
      return `M${left.at} ${top.at}H${right.at}V${bottom.at}H${left.at}Z`;
    }),
  );
  return (
    <Svg width={width} height={height}>
      <Rect width={width} height={height} fill={gray5} />
      <G transform={`translate(${width / 2} ${height / 2}) rotate(${turn})`}>
        <Path d={parks.join('')} fill={green} fillOpacity={0.18} />
        <Path d={lines(false)} stroke={systemBackground} strokeWidth={5} />
        <Path d={lines(true)} stroke={systemBackground} strokeWidth={11} />
      </G>
    </Svg>
  );
});
