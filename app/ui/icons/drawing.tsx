import type { ComponentType } from 'react';
import Svg, { G, Path } from 'react-native-svg';

/** Colours are finished values here; "none", empty and absent all paint nothing. */
type DrawingProps = { fill?: string; stroke?: string; width: number; height: number };
export type Drawing = ComponentType<DrawingProps>;

/** The part of the grid of 256 that fills the icon: x, y, width, height. */
export type Box = readonly [number, number, number, number];
type Weight = 'thin' | 'light' | 'regular' | 'bold' | 'fill';

/** The icon set leaves a wide margin; icons here nearly fill the size they are given. */
const wholeGlyph: Box = [12, 12, 232, 232];

const lineWidth = 1.55;
const weights = { thin: 8, light: 12, regular: 16, bold: 24 };

/** How wide a line must be on the grid to come out equally wide on the screen, whatever the icon's size. */
const gridLineWidth = ([, , boxWidth, boxHeight]: Box, { width, height }: DrawingProps) =>
  lineWidth / Math.min(width / boxWidth, height / boxHeight);

function nearestWeight(wanted: number) {
  if (wanted < Math.sqrt(weights.thin * weights.light)) return 'thin';
  if (wanted < Math.sqrt(weights.light * weights.regular)) return 'light';
  return wanted < Math.sqrt(weights.regular * weights.bold) ? 'regular' : 'bold';
}

const isPainted = (color: string | undefined) => !!color && color !== 'none';

/** An icon of one colour takes it from whichever of the two the caller gave. */
const inkOf = ({ fill, stroke }: DrawingProps) =>
  (isPainted(fill) ? fill : isPainted(stroke) ? stroke : undefined) ?? 'none';

type Glyph = ComponentType<{ color?: string; weight?: Weight }>;

/** A drawing made of one glyph of the icon set. It comes as a function, so that it is loaded when it first renders. */
export function glyph(
  getGlyph: () => Glyph,
  { weight, box = wholeGlyph }: { weight?: Weight; box?: Box } = {},
): Drawing {
  return (props) => {
    // The glyph hands what it doesn't know on to its Svg; its own test id and class would only be in the way.
    const Shape = getGlyph() as ComponentType<Record<string, unknown>>;
    return (
      <Shape
        color={inkOf(props)}
        weight={weight ?? nearestWeight(gridLineWidth(box, props))}
        width={props.width}
        height={props.height}
        viewBox={box.join(' ')}
        testID={undefined}
        className={undefined}
      />
    );
  };
}

type Line = {
  /** Drawn as lines with round ends. */
  lines?: string;
  /** Where round dots stand, each somewhat wider than a line. */
  dots?: string;
  /** Drawn filled. */
  solid?: string;
  box?: Box;
  lightest?: number;
  boldest?: number;
};

/** A drawing of our own, for what the icon set lacks: lines on the same grid and of the same weights. */
export function line({
  lines,
  dots,
  solid,
  box = wholeGlyph,
  lightest = weights.thin,
  boldest = weights.bold,
}: Line): Drawing {
  return (props) => {
    const ink = inkOf(props);
    const strokeWidth = Math.max(lightest, Math.min(boldest, gridLineWidth(box, props)));
    return (
      <Svg width={props.width} height={props.height} viewBox={box.join(' ')}>
        {lines && (
          <Path
            d={lines}
            fill="none"
            stroke={ink}
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
        {dots && <Path d={dots} stroke={ink} strokeWidth={strokeWidth * 1.35} strokeLinecap="round" />}
        {solid && <Path d={solid} fill={ink} fillRule="evenodd" />}
      </Svg>
    );
  };
}

type TwoTone = { body: string; lines: string; weight: number; box: Box };

/** A solid body in the fill colour with lines on it in the stroke colour. */
export function twoTone({ body, lines, weight, box }: TwoTone): Drawing {
  return ({ fill = 'none', stroke = 'none', width, height }) => (
    <Svg width={width} height={height} viewBox={box.join(' ')}>
      <G strokeLinecap="round" strokeLinejoin="round">
        <Path d={body} fill={fill || 'none'} />
        <Path d={lines} fill="none" stroke={stroke || 'none'} strokeWidth={weight} />
      </G>
    </Svg>
  );
}
