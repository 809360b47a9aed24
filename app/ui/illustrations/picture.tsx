import type { ComponentType, ReactNode } from 'react';
import Svg from 'react-native-svg';

export type IllustrationProps = {
  width: number | `${number}%`;
  height: number | `${number}%`;
  /** The colour value of the shapes that follow the colour scheme, in the pictures that have such shapes. */
  fill?: string;
};
type Illustration = ComponentType<IllustrationProps>;

type Options = {
  /** Where the picture stands in a box of other proportions, and whether it covers that box. */
  fit?: 'xMidYMid meet' | 'xMidYMax meet' | 'xMidYMid slice' | 'xMidYMax slice';
};

/** A picture of the given size, which it keeps as its proportions. */
export function picture(
  [width, height]: readonly [number, number],
  draw: (fill: string) => ReactNode,
  { fit = 'xMidYMid meet' }: Options = {},
): Illustration {
  return (props) => (
    <Svg
      width={props.width}
      height={props.height}
      viewBox={`0 0 ${width} ${height}`}
      preserveAspectRatio={fit}
    >
      {draw(props.fill ?? inks.outline)}
    </Svg>
  );
}

/**
 * The colours of the pictures. They stand on white as well as on black, so what is pale is never the outermost
 * shape without a line around it, and soft grounds are see-through.
 */
export const inks = {
  indigo: '#5856D6',
  deep: '#3C3AA6',
  night: '#2E2C5E',
  lilac: '#A5A3F2',
  mist: '#DEDDFB',
  paper: '#FFFFFF',
  line: '#C9C8EE',
  outline: '#6F6DA8',
  haze: 'rgba(122, 119, 240, 0.2)',
  coral: '#FF7F6E',
  blush: '#FFD9D3',
  pink: '#FD6098',
  yellow: '#FFC845',
  mint: '#3CCB8F',
  leaf: '#1F9D6B',
  sky: '#62C6F2',
  cream: '#F7F4EF',
  hatch: 'rgba(120, 120, 128, 0.45)',
  hatchGround: 'rgba(120, 120, 128, 0.1)',
};
