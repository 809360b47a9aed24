// Paints a screen, to be looked at. What it shows of a view is what React Native's own views show.
import { createCanvas, type Image, type SKRSContext2D } from '@napi-rs/canvas';
import { colorOf } from './color';
import { paintDrawing } from './drawing';
import { isScroller, isTextField, type Screen, type View } from './layout';
import { multiply } from './matrix';
import type { Facts } from './native/facts';
import type { Pictures } from './pictures';
import { paintSystemBars } from './systemBars';
import { fontOf, type TextLayout } from './text';

const numberOf = (value: unknown) => (typeof value === 'number' ? value : undefined);
const cornerNames = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];

/**
 * Gives the radii in the order that `roundRect` takes them, clockwise from the top left. A
 * corner's own value goes before the common one, and none exceeds half the shorter side. In a box
 * of 100×40 that limit is 20: "25%" gives 10, and 999 gives 20.
 */
function radiiOf({ props, box }: View): number[] {
  const most = Math.min(box.width, box.height) / 2;
  return cornerNames.map((corner) => {
    const value = props[`border${corner}Radius`] ?? props.borderRadius;
    const radius = String(value).endsWith('%')
      ? (Number.parseFloat(String(value)) / 50) * most
      : (numberOf(value) ?? 0);
    return Math.max(0, Math.min(radius, most));
  });
}

function paintBorder(
  canvas: SKRSContext2D,
  { props, box: { x, y, width, height } }: View,
  radii: number[],
): void {
  const even = numberOf(props.borderWidth);
  // A common width draws one rounded outline and leaves the widths of single sides unread.
  if (even) {
    canvas.beginPath();
    // A stroke lies half on each side of its path, so the path moves inwards by half the width to
    // keep the border within the box. With a width of 2 and a radius of 8, it runs 1 inside with a
    // radius of 7.
    const inner = radii.map((radius) => Math.max(0, radius - even / 2));
    canvas.roundRect(x + even / 2, y + even / 2, width - even, height - even, inner);
    canvas.lineWidth = even;
    canvas.strokeStyle = colorOf(props.borderColor) ?? '#000';
    canvas.setLineDash(
      { dashed: [3 * even, 3 * even], dotted: [even, even] }[String(props.borderStyle)] ?? [],
    );
    canvas.stroke();
    canvas.setLineDash([]);
    return;
  }
  const side = (name: string) => numberOf(props[`border${name}Width`]) ?? 0;
  // Each side is a filled strip along the inner edge of the box, without rounded corners. Where
  // two meet, the later one covers the corner.
  const sides = {
    Top: [x, y, width, side('Top')],
    Bottom: [x, y + height - side('Bottom'), width, side('Bottom')],
    Left: [x, y, side('Left'), height],
    Right: [x + width - side('Right'), y, side('Right'), height],
  } as const;
  for (const [name, box] of Object.entries(sides)) {
    canvas.fillStyle = colorOf(props[`border${name}Color`] ?? props.borderColor) ?? '#000';
    if (side(name)) canvas.fillRect(...box);
  }
}

function paintText(
  canvas: SKRSContext2D,
  { box, padding }: View,
  text: TextLayout,
  isPlaceholder: unknown,
): void {
  const left = box.x + padding.left;
  const room = box.width - padding.left - padding.right;
  let top = box.y + padding.top;
  for (const { pieces, width, height, baseline } of text.lines) {
    const align = pieces[0]?.style.textAlign;
    // The first piece decides for the whole line. With room for 200 and a line of 120, "center"
    // shifts it by 40 and "right" by 80.
    const shift = align === 'center' ? (room - width) / 2 : align === 'right' ? room - width : 0;
    for (const piece of pieces) {
      const { style } = piece;
      const x = left + shift + piece.x;
      if (style.backgroundColor) {
        canvas.fillStyle = colorOf(style.backgroundColor)!;
        canvas.fillRect(x, top, piece.width, height);
      }
      canvas.font = fontOf(style);
      canvas.letterSpacing = `${style.letterSpacing ?? 0}px`;
      // Despite its name, `isPlaceholder` holds the placeholder's colour here, and is undefined
      // for ordinary text, which then takes its own colour.
      canvas.fillStyle = colorOf(isPlaceholder ?? style.color) ?? '#000';
      canvas.fillText(piece.text, x, top + baseline);
      const line = String(style.textDecorationLine ?? '');
      if (line.includes('underline')) canvas.fillRect(x, top + baseline + 1.5, piece.width, 1);
      if (line.includes('line-through'))
        canvas.fillRect(x, top + baseline - (style.fontSize ?? 14) * 0.3, piece.width, 1);
    }
    top += height;
  }
}

/** "cover" is the mode of a view that names none. */
function paintPicture(canvas: SKRSContext2D, { props, box }: View, picture: Image): void {
  const mode = String(props.contentFit ?? props.resizeMode ?? 'cover');
  const ratios = [box.width / picture.width, box.height / picture.height] as const;
  // The smaller ratio shows the whole picture, the larger one fills the box. For a picture of
  // 200×100 in a box of 100×100 the ratios are 0.5 and 1: "contain" gives 100×50, while "cover"
  // gives 200×100, with 50 cut off at the left and right.
  const even = mode === 'contain' || mode === 'center' ? Math.min(...ratios) : Math.max(...ratios);
  const [across, down] = mode === 'stretch' || mode === 'fill' ? ratios : [even, even];
  const [width, height] = [picture.width * across, picture.height * down];
  // Clips to the path that `paintView` has left, the view's rounded box. The caller saves and
  // restores around this, or the clip would also bind what is painted next.
  canvas.clip();
  canvas.drawImage(
    picture,
    box.x + (box.width - width) / 2,
    box.y + (box.height - height) / 2,
    width,
    height,
  );
}

function paintGradient(canvas: SKRSContext2D, { props, box }: View): void {
  const [[x1, y1], [x2, y2]] = [props.startPoint ?? [0.5, 0], props.endPoint ?? [0.5, 1]] as [
    number[],
    number[],
  ];
  // Points are fractions of the box: without any given, the gradient runs from the middle of the
  // top edge to the middle of the bottom one.
  const point = (x = 0, y = 0) => [box.x + x * box.width, box.y + y * box.height] as const;
  const gradient = canvas.createLinearGradient(...point(x1, y1), ...point(x2, y2));
  const colors = props.colors as unknown[];
  const places = props.locations as number[] | undefined;
  // Colours without places are spread evenly: three of them stand at 0, 0.5 and 1.
  for (const [index, color] of colors.entries())
    gradient.addColorStop(places?.[index] ?? index / (colors.length - 1), colorOf(color)!);
  canvas.fillStyle = gradient;
  canvas.fill();
}

/** Android's own. */
function paintSwitch(canvas: SKRSContext2D, { props, box: { x, y, width, height } }: View): void {
  const middle = y + height / 2;
  canvas.beginPath();
  canvas.roundRect(x + 6, middle - 7, width - 12, 14, 7);
  canvas.fillStyle = colorOf(props.trackTintColor) ?? '#888';
  canvas.fill();
  canvas.beginPath();
  canvas.arc(props.on ? x + width - 13 : x + 13, middle, 10, 0, 2 * Math.PI);
  canvas.fillStyle = colorOf(props.thumbTintColor) ?? '#fff';
  canvas.fill();
}

/**
 * Sorts a copy, as `sort` would reorder the layout's own list. Views of equal `zIndex` keep their
 * order, so the later one lies on top.
 */
const inOrder = (views: View[]) =>
  [...views].sort((one, other) => Number(one.props.zIndex ?? 0) - Number(other.props.zIndex ?? 0));

function paintView(canvas: SKRSContext2D, view: View, scale: number, pictures: Pictures): void {
  const { name, props, box, matrix } = view;
  // Leaves before the children are reached, so a hidden view hides all that is in it.
  if (view.isHidden) return;
  canvas.save();
  // This replaces the parent's transform instead of adding to it, so `matrix` must already contain
  // those of the views around it.
  canvas.setTransform(...multiply([scale, 0, 0, scale, 0, 0], matrix));
  // Multiplies what the parent has set: a view of 0.5 within one of 0.5 is painted at 0.25.
  if (typeof props.opacity === 'number') canvas.globalAlpha *= props.opacity;
  const radii = radiiOf(view);
  canvas.beginPath();
  canvas.roundRect(box.x, box.y, box.width, box.height, radii);
  const background = colorOf(props.backgroundColor);
  if (background) {
    const elevation = numberOf(props.elevation) ?? 0;
    if (elevation > 0) {
      canvas.shadowColor = 'rgba(0, 0, 0, 0.3)';
      canvas.shadowBlur = elevation * 2;
      canvas.shadowOffsetY = elevation;
    }
    canvas.fillStyle = background;
    canvas.fill();
    // Otherwise the text, pictures and children painted next would throw the same shadow.
    canvas.shadowColor = 'transparent';
  }
  if (name.includes('LinearGradient')) paintGradient(canvas, view);
  const picture = pictures.get(pictureOf(view));
  if (picture) {
    canvas.save();
    paintPicture(canvas, view, picture);
    canvas.restore();
  }
  // Comes after the background, so that the view's own shadow may reach beyond its box, while text
  // and children are cut off at its edge. The clip lasts until the `restore` at the end.
  if (props.overflow === 'hidden' || isScroller(view)) {
    canvas.beginPath();
    canvas.roundRect(box.x, box.y, box.width, box.height, radii);
    canvas.clip();
  }
  if (name.startsWith('RNSVGSvgView')) paintDrawing(canvas, view.node, box);
  if (name === 'AndroidSwitch') paintSwitch(canvas, view);
  if (view.text) {
    const isPlaceholder = isTextField(view) && !props.text;
    if (!isPlaceholder || props.placeholder)
      paintText(canvas, view, view.text, isPlaceholder ? (props.placeholderTextColor ?? '#999') : undefined);
  }
  for (const child of inOrder(view.children)) paintView(canvas, child, scale, pictures);
  // Painted after the children, so that they can't cover it.
  paintBorder(canvas, view, radii);
  canvas.restore();
}

/** The address of what an image view shows. */
export function pictureOf({ name, props }: View): string | undefined {
  if (!/Image(View)?$/.test(name)) return undefined;
  // A source may be a single object or a list of them; the first of a list is taken.
  const source = [props.source ?? props.src].flat()[0] as { uri?: string } | undefined;
  return source?.uri;
}

/**
 * Pictures are only looked up here, not loaded: one that isn't in `pictures` yet is left out of
 * the painting without an error. The caller has to load them first.
 */
export function paint(
  { windows }: Screen,
  facts: Facts,
  pictures: Pictures,
  hasLightStatusBar: boolean,
): Buffer {
  const { width, height, scale, isDark } = facts;
  // The surface is measured in the phone's pixels, the layout in units: a width of 400 at a scale
  // of 2 gives 800 pixels. `paintView` brings in the scale for each view.
  const surface = createCanvas(width * scale, height * scale);
  const canvas = surface.getContext('2d');
  canvas.fillStyle = isDark ? '#000' : '#fff';
  canvas.fillRect(0, 0, width * scale, height * scale);
  for (const window of windows) paintView(canvas, window, scale, pictures);
  paintSystemBars(canvas, facts, hasLightStatusBar);
  return surface.toBuffer('image/png');
}
