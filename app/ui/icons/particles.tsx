/*
 * Small one-colour shapes that take their fill and size from the caller and are gathered in one
 * lookup object.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import type { Drawing } from '#/ui/icons/drawing';

/** The shapes that confetti is made of. */
const Dot: Drawing = ({ fill, width, height }) => (
  <Svg width={width} height={height} viewBox="0 0 8 8">
    <Circle cx={4} cy={4} r={4} fill={fill} />
  </Svg>
);

/**
 * The stroke adds 1.75 to each radius: 10.75 becomes 12.5 and 4.75 becomes 6.5, exactly half the
 * view box.
 */
const Donut: Drawing = ({ fill, width, height }) => (
  <Svg width={width} height={height} viewBox="0 0 25 13">
    <Ellipse cx={12.5} cy={6.5} rx={10.75} ry={4.75} fill="none" stroke={fill} strokeWidth={3.5} />
  </Svg>
);

const Half: Drawing = ({ fill, width, height }) => (
  <Svg width={width} height={height} viewBox="0 0 16 8">
    <Path d="M0 8a8 8 0 0 1 16 0Z" fill={fill} />
  </Svg>
);

/**
 * Without a view box, the corner radius stays 1 at any size.
 */
const Rectangle: Drawing = ({ fill, width, height }) => (
  <Svg width={width} height={height}>
    <Rect width={width} height={height} rx={1} fill={fill} />
  </Svg>
);

export const particles = { Dot, Donut, Half, Rect: Rectangle };
