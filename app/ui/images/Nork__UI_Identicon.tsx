/*
 * Turns a name into a small picture of a background and two rounded squares. `hashCode` makes the
 * name a seed, `design` draws angles, places and colours from that seed's random sequence, and
 * `Identicon` paints the result as SVG clipped to its frame. The draws are the same at any size;
 * only the lengths follow it.
 */
import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { MersenneTwister } from '#/ui/images/MersenneTwister';
import { ColorTools } from '#/ui/theme/ColorTools';

/** Colours are picked by position. */
const seedColors = [
  '#5856D6',
  '#5E5CE6',
  '#9F69F7',
  '#01888C',
  '#FC7500',
  '#034F5D',
  '#F73F01',
  '#FC1960',
  '#C7144C',
  '#F3C100',
  '#1598F2',
  '#0A84FF',
  '#2465E1',
  '#F19E02',
];

/**
 * Each step is 31 * hash + code, cut to a signed 32-bit integer: "AB" gives 31 * 65 + 66 = 2081,
 * and an empty text gives 0.
 */
function hashCode(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    hash = (Math.imul(31, hash) + text.charCodeAt(index)) | 0;
  }
  return hash;
}

function generateColors(degrees: number): string[] {
  return seedColors.map((color) => ColorTools.rotateHue(color, degrees));
}

/** The path of a square with round corners around a point, turned by so many degrees. */
function roundedSquare(x: number, y: number, size: number, radius: number, rotation: number): string {
  // For size 40 and radius 15, a side lies 20 from the centre and runs straight for 5 each way
  // from its middle; a radius of 20 leaves a circle.
  const [end, straight] = [size / 2, size / 2 - radius];
  const angle = (rotation * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const point = (right: number, down: number) =>
    `${(x + right * cos - down * sin).toFixed(1)} ${(y + right * sin + down * cos).toFixed(1)}`;
  const corner = (from: string, to: string) => `${from}A${radius} ${radius} 0 0 1 ${to}`;
  const corners = [
    corner(point(straight, -end), point(end, -straight)),
    corner(point(end, straight), point(straight, end)),
    corner(point(-straight, end), point(-end, straight)),
    corner(point(-end, -straight), point(-straight, -end)),
  ];
  return `M${corners.join('L')}Z`;
}

/** The order of the draws is what makes a name's picture the same everywhere. */
function design(seed: string, size: number) {
  const draw = MersenneTwister.create(hashCode(seed));
  const degrees = 42 * draw() - 21;
  // `pickColor` takes colours out of this copy, so no entry is picked twice and `seedColors` stays
  // whole for the next name.
  const palette = [...seedColors];

  function pickColor(): string {
    // The value isn't used, but the draw moves the sequence on; without it the later values, and
    // so the pictures, would change.
    draw();
    return ColorTools.rotateHue(palette.splice(Math.floor(palette.length * draw()), 1)[0]!, degrees);
  }

  const center = size / 2;
  const background = pickColor();
  const shapes = [0, 1].map((index) => {
    const turn = draw();
    const direction = 2 * Math.PI * turn;
    // At size 40 the first shape's centre lies up to 20 from the middle, the second's from 20 to
    // 40.
    const distance = center * draw() + index * center;
    const x = center + Math.cos(direction) * distance;
    const y = center + Math.sin(direction) * distance;
    const rotation = turn * 360 + draw() * 180;
    // Rounding up can pass half the size: at size 25, 12.4 becomes 13 and is held at 12.5, or the
    // straight part would be negative.
    const radius = Math.min(Math.ceil(center * draw()), center);
    return { path: roundedSquare(x, y, size, radius, rotation), fill: pickColor() };
  });
  return { background, shapes };
}

type Props = { seed: string; size: number; borderRadius: number; containerStyle?: StyleProp<ViewStyle> };

/** A picture made from a name, for people without a photo: always the same for the same name. */
function Identicon({ seed, size, borderRadius, containerStyle }: Props) {
  const picture = useMemo(() => design(seed, size), [seed, size]);
  const frame: ViewStyle = {
    width: size,
    height: size,
    backgroundColor: picture.background,
    borderRadius,
    overflow: 'hidden',
  };
  return (
    <View style={[frame, containerStyle]}>
      <Svg width={size} height={size}>
        {picture.shapes.map(({ path, fill }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: another name reuses the shapes
          <Path key={index} d={path} fill={fill} fillOpacity={0.72} />
        ))}
      </Svg>
    </View>
  );
}

export const Nork__UI_Identicon = Object.assign(Identicon, { seedColors, hashCode, generateColors });
