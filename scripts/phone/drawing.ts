// Paints what react-native-svg hands over to its native views.
import { Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import { colorOf } from './color';
import type { Matrix } from './matrix';
import type { ViewNode } from './native/screen';

type Props = Record<string, unknown>;
/**
 * A shape takes these from the elements around it unless its own `propList` names them.
 */
const inherited = [
  'fill',
  'fillRule',
  'fillOpacity',
  'stroke',
  'strokeWidth',
  'strokeOpacity',
  'strokeLinecap',
  'strokeLinejoin',
  'strokeDasharray',
];

/**
 * Keyed by the name of the native view. A name that is missing here gives no path, so nothing is
 * painted for that view itself, but its children still are.
 */
const shapes: Record<string, (props: Props) => Path2D> = {
  RNSVGPath: ({ d }) => new Path2D(String(d ?? '')),
  RNSVGCircle({ cx, cy, r }) {
    const path = new Path2D();
    path.arc(Number(cx), Number(cy), Number(r), 0, 2 * Math.PI);
    return path;
  },
  RNSVGEllipse({ cx, cy, rx, ry }) {
    const path = new Path2D();
    path.ellipse(Number(cx), Number(cy), Number(rx), Number(ry), 0, 0, 2 * Math.PI);
    return path;
  },
  RNSVGRect({ x = 0, y = 0, width, height, rx, ry }) {
    const path = new Path2D();
    path.roundRect(Number(x), Number(y), Number(width), Number(height), Number(rx ?? ry ?? 0));
    return path;
  },
  RNSVGLine({ x1, y1, x2, y2 }) {
    const path = new Path2D();
    path.moveTo(Number(x1), Number(y1));
    path.lineTo(Number(x2), Number(y2));
    return path;
  },
};
/** They only describe what others use. */
const unseen = [
  'RNSVGDefs',
  'RNSVGClipPath',
  'RNSVGPattern',
  'RNSVGLinearGradient',
  'RNSVGRadialGradient',
  'RNSVGMask',
];

type Brush = { type: number; payload?: unknown } | null | undefined;
/**
 * Type 0 carries its colour in the payload, type 2 takes the current colour. Any other brush, or
 * none, gives undefined, and the caller then leaves out that fill or stroke.
 */
const paintOf = (brush: unknown, current: unknown) => {
  const { type, payload } = (brush as Brush) ?? {};
  if (type === 0) return colorOf(payload);
  return type === 2 ? colorOf(current) : undefined;
};

function paintShape(canvas: SKRSContext2D, { name, props, children }: ViewNode, around: Props): void {
  if (unseen.includes(name)) return;
  // A copy, so that what one element sets reaches its children but not its siblings.
  const style: Props = { ...around };
  for (const key of inherited)
    if ((props.propList as string[] | undefined)?.includes(key)) style[key] = props[key];
  canvas.save();
  if (Array.isArray(props.matrix)) canvas.transform(...(props.matrix as Matrix));
  // Multiplied, not set, so that opacities add up on the way down: 0.5 within 0.5 paints at 0.25.
  // The `restore` at the end undoes it for the next sibling.
  if (typeof props.opacity === 'number') canvas.globalAlpha *= props.opacity;
  const path = shapes[name]?.(props);
  if (path) {
    // Without a word of it, a shape is filled with black.
    const fill = style.fill === undefined ? '#000' : paintOf(style.fill, style.color);
    // Kept from before the fill, so that the stroke isn't dimmed by `fillOpacity` too: with an
    // opacity of 0.5 and a `fillOpacity` of 0.5, the fill gets 0.25 and the stroke still 0.5.
    const alpha = canvas.globalAlpha;
    if (fill) {
      canvas.fillStyle = fill;
      canvas.globalAlpha = alpha * Number(style.fillOpacity ?? 1);
      canvas.fill(path, style.fillRule === 0 ? 'evenodd' : 'nonzero');
    }
    const stroke = paintOf(style.stroke, style.color);
    if (stroke) {
      canvas.strokeStyle = stroke;
      canvas.globalAlpha = alpha * Number(style.strokeOpacity ?? 1);
      canvas.lineWidth = Number(style.strokeWidth ?? 1);
      canvas.lineCap = (['butt', 'round', 'square'] as const)[Number(style.strokeLinecap ?? 0)]!;
      canvas.lineJoin = (['miter', 'round', 'bevel'] as const)[Number(style.strokeLinejoin ?? 0)]!;
      // An empty list makes the line solid.
      canvas.setLineDash(((style.strokeDasharray as unknown[] | null) ?? []).map(Number));
      canvas.stroke(path);
    }
  }
  for (const child of children) paintShape(canvas, child, style);
  canvas.restore();
}

/** Fits the drawing into its view by `preserveAspectRatio`. */
export function paintDrawing(
  canvas: SKRSContext2D,
  { props, children }: ViewNode,
  box: { x: number; y: number; width: number; height: number },
) {
  // A missing or zero size falls back to that of the box, which gives a ratio of 1.
  const width = Number(props.vbWidth) || box.width;
  const height = Number(props.vbHeight) || box.height;
  const align = String(props.align ?? 'xMidYMid');
  const ratios = [box.width / width, box.height / height] as const;
  // The larger ratio fills the box and lets the drawing stick out, the smaller one shows all of
  // it. A drawing of 20 × 20 in a box of 100 × 50 has the ratios 5 and 2.5: the smaller makes it
  // 50 × 50, and `xMid` moves it 25 to the right.
  const even = props.meetOrSlice === 1 ? Math.max(...ratios) : Math.min(...ratios);
  const [across, down] = align === 'none' ? ratios : [even, even];
  // With `none` neither name matches, but the rest is 0 then, as each side is stretched to fit.
  const shift = (name: string, rest: number) =>
    align.includes(`${name}Min`) ? 0 : align.includes(`${name}Max`) ? rest : rest / 2;
  canvas.save();
  canvas.beginPath();
  canvas.rect(box.x, box.y, box.width, box.height);
  canvas.clip();
  canvas.translate(
    box.x + shift('x', box.width - width * across),
    box.y + shift('Y', box.height - height * down),
  );
  canvas.scale(across, down);
  // After the scaling, because `minX` and `minY` count in the drawing's own units.
  canvas.translate(-(Number(props.minX) || 0), -(Number(props.minY) || 0));
  // `color` isn't among the inherited names, so this one stays the current colour at every depth.
  for (const child of children) paintShape(canvas, child, { color: props.color });
  canvas.restore();
}
