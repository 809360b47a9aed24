import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { inks } from '#/ui/illustrations/picture';

type Placed = { x: number; y: number };

/** Puts a part drawn at its own size somewhere into a picture. */
export function Place({
  x,
  y,
  size = 1,
  turn = 0,
  children,
}: Placed & { size?: number; turn?: number; children: ReactNode }) {
  return <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${size})`}>{children}</G>;
}

const faces = {
  a: { ground: inks.lilac, skin: '#F9CDAE', hair: '#7A3B2E', top: '#1E8FA0' },
  b: { ground: '#8FE0B9', skin: '#8A5639', hair: '#2B211F', top: inks.indigo },
  c: { ground: '#FFB3A8', skin: '#E5A982', hair: '#5B3A29', top: inks.deep },
  d: { ground: '#FFE08F', skin: '#B5764F', hair: '#2B2233', top: inks.coral },
};

/** A round portrait, for where a face is only a few points wide. */
export function Avatar({ x, y, r, who }: Placed & { r: number; who: keyof typeof faces }) {
  const { ground, skin, hair, top } = faces[who];
  return (
    <Place x={x} y={y} size={r / 20}>
      <Circle r={20} fill={ground} />
      <Rect x={-3} y={1} width={6} height={9} rx={3} fill={skin} />
      <Path d="M-16 12C-14 7-8 6-3 6q3 3 6 0C8 6 14 7 16 12A20 20 0 0 1-16 12Z" fill={top} />
      <Circle cy={-3} r={7.5} fill={skin} />
      <Path
        d="M-8-2.500C-9-9-5-12.5 0-12.500S9-9 8-2.500C6-4 5-5.5 4.5-7C1-5.5-3-5.5-5-7C-5.5-5-6.5-3.5-8-2.500Z"
        fill={hair}
      />
    </Place>
  );
}

/** A check mark on a disc. */
export function Done({ x, y, r, color = inks.mint }: Placed & { r: number; color?: string }) {
  return (
    <Place x={x} y={y} size={r / 20}>
      <Circle r={20} fill={color} />
      <Path
        d="M-8.5 .5L-2.5 6.500L9-6"
        fill="none"
        stroke={inks.paper}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Place>
  );
}

type CardProps = Placed & { width: number; height: number; r?: number; color?: string; children?: ReactNode };

/** A sheet of paper with a hairline around it, so that it stands out from a white ground too. */
export function Card({ x, y, width, height, r = 10, color = inks.paper, children }: CardProps) {
  return (
    <Place x={x} y={y}>
      <Rect width={width} height={height} rx={r} fill={color} stroke={inks.line} strokeWidth={1.5} />
      {children}
    </Place>
  );
}

type BarProps = Placed & { width: number; height?: number; color: string };

/** A pill: a shift, a line of text, a button. */
export function Bar({ x, y, width, height = 6, color }: BarProps) {
  return <Rect x={x} y={y} width={width} height={height} rx={height / 2} fill={color} />;
}

/** A potted plant, 44 wide and 72 high, standing on its bottom edge. */
export function Plant({ x, y, size = 1, pot = inks.coral }: Placed & { size?: number; pot?: string }) {
  return (
    <Place x={x} y={y} size={size}>
      <Path d="M22 50C20 30 10 20 0 20C0 36 8 48 22 50Z" fill={inks.leaf} />
      <Path d="M22 50C24 26 34 14 44 12C46 32 38 46 22 50Z" fill={inks.mint} />
      <Path d="M22 50C14 32 16 12 23 0C32 14 32 34 22 50Z" fill={inks.leaf} />
      <Path d="M8 46h28l-3.5 23a4 4 0 0 1-4 3h-13a4 4 0 0 1-4-3Z" fill={pot} />
      <Path d="M9 50h26l-.6 4H9.600Z" fill={inks.deep} opacity={0.25} />
      <Rect x={5} y={43} width={34} height={8} rx={3} fill={pot} />
    </Place>
  );
}

/** A cup of coffee, 34 wide and 34 high with its steam. */
export function Cup({
  x,
  y,
  size = 1,
  color = inks.paper,
  steam,
}: Placed & { size?: number; color?: string; steam: string }) {
  return (
    <Place x={x} y={y} size={size}>
      <Path
        d="M9 0c-3 3 3 5 0 9M18 0c-3 3 3 5 0 9"
        fill="none"
        stroke={steam}
        strokeWidth={2}
        strokeLinecap="round"
      />
      <Path d="M26 17h3a5 5 0 0 1 0 10h-4" fill="none" stroke={color} strokeWidth={3} />
      <Path d="M0 13h27v11a10 10 0 0 1-10 10h-7A10 10 0 0 1 0 24Z" fill={color} />
    </Place>
  );
}

/** The soft round ground that most pictures stand on. */
export function Ground({ x, y, width, height }: Placed & { width: number; height: number }) {
  return <Ellipse cx={x} cy={y} rx={width / 2} ry={height / 2} fill={inks.haze} />;
}
