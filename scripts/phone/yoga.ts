// React Native's own layout engine, set as React Native sets it: YogaLayoutableShadowNode.cpp, propsConversions.h.
import type { Node } from 'yoga-layout';
import type { Yoga } from 'yoga-layout/load';

/**
 * Turns a view's style props into a configured layout node. prepareYoga fills the shared engine
 * and config, so it has to have resolved before the first createNode. From there each prop goes
 * through a converter that yields undefined for what it can't use, and then to the setter whose
 * name is built from the prop's own.
 */
type Props = Record<string, unknown>;

export type { Node };
export let Y: Yoga;
let config: ReturnType<Yoga['Config']['create']>;

export async function prepareYoga(scale: number): Promise<void> {
  // It is a module of the newer kind, which older versions of Node.js load only so.
  const { loadYoga } = await import('yoga-layout/load');
  Y = await loadYoga();
  config = Y.Config.create();
  // Layout results are rounded to this grid: with a scale of 2, positions and sizes fall on
  // multiples of 0.5.
  config.setPointScaleFactor(scale);
  // What old versions did wrong is kept on a phone.
  config.setErrata(Y.ERRATA_ALL);
}

/**
 * The keys are the middle or end of prop names: '' gives `margin` and `borderWidth`, Left gives
 * `marginLeft` and `borderLeftWidth`.
 */
const edges = {
  '': 'EDGE_ALL',
  Left: 'EDGE_LEFT',
  Top: 'EDGE_TOP',
  Right: 'EDGE_RIGHT',
  Bottom: 'EDGE_BOTTOM',
  Start: 'EDGE_START',
  End: 'EDGE_END',
  Horizontal: 'EDGE_HORIZONTAL',
  Vertical: 'EDGE_VERTICAL',
} as const;
/** The names of style sheets for the web, and what they are called here. */
const aliases = {
  marginInline: 'marginHorizontal',
  marginBlock: 'marginVertical',
  paddingInline: 'paddingHorizontal',
  paddingBlock: 'paddingVertical',
  insetInline: 'insetHorizontal',
  insetBlock: 'insetVertical',
};
const sides = {
  left: 'Left',
  top: 'Top',
  right: 'Right',
  bottom: 'Bottom',
  start: 'Start',
  end: 'End',
} as const;

type Length = number | `${number}%` | 'auto' | undefined;
/**
 * 12 and "12" both give 12, "50%" and "auto" pass through as strings, and "12px" gives undefined.
 * A blank string is ruled out first, because `+''` would be 0.
 */
function lengthOf(value: unknown): Length {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  if (value === 'auto' || (typeof value === 'string' && /^-?[\d.]+%$/.test(value))) return value as Length;
  return typeof value === 'string' && value.trim() !== '' && Number.isFinite(+value) ? +value : undefined;
}
/**
 * For setters that take plain numbers: percentages and `auto` become undefined.
 */
const numberOf = (value: unknown) => {
  const length = lengthOf(value);
  return typeof length === 'number' ? length : undefined;
};

/** `flex-start` is `FLEX_START` in the engine. */
function enumOf(prefix: string, value: unknown): number | undefined {
  if (typeof value !== 'string') return undefined;
  // With JUSTIFY, `space-between` becomes JUSTIFY_SPACE_BETWEEN; with WRAP, `nowrap` becomes
  // WRAP_NO_WRAP.
  const name = `${prefix}_${value.replace('nowrap', 'no-wrap').replaceAll('-', '_').toUpperCase()}`;
  const found = Reflect.get(Y, name);
  if (found === undefined) throw new Error(`Yoga has no ${name}.`);
  return found;
}

const enums = {
  FlexDirection: 'FLEX_DIRECTION',
  FlexWrap: 'WRAP',
  JustifyContent: 'JUSTIFY',
  AlignItems: 'ALIGN',
  AlignSelf: 'ALIGN',
  AlignContent: 'ALIGN',
  Display: 'DISPLAY',
  Overflow: 'OVERFLOW',
  BoxSizing: 'BOX_SIZING',
};
const lengths = ['Width', 'Height', 'MinWidth', 'MinHeight', 'MaxWidth', 'MaxHeight', 'FlexBasis'] as const;
const numbers = ['Flex', 'FlexGrow', 'FlexShrink', 'AspectRatio'] as const;
const lower = (name: string) => name[0]!.toLowerCase() + name.slice(1);

/** A node with a view's style. */
export function createNode(given: Props): Node {
  const props = { ...given };
  // An alias only fills a gap: where both are given, marginHorizontal wins over marginInline. The
  // copy above keeps the caller's props unchanged.
  for (const [name, other] of Object.entries(aliases)) if (name in props) props[other] ??= props[name];
  const node = Y.Node.createWithConfig(config);
  const set = (name: string, ...values: unknown[]) => {
    // The value comes last, after any edge or gutter. When it is undefined the setter isn't
    // called, and the engine's default stays.
    if (values.at(-1) !== undefined) Reflect.get(node, `set${name}`).call(node, ...values);
  };
  for (const [name, prefix] of Object.entries(enums)) set(name, enumOf(prefix, props[lower(name)]));
  set('PositionType', enumOf('POSITION_TYPE', props.position));
  for (const name of lengths) set(name, lengthOf(props[lower(name)]));
  for (const name of numbers) {
    const value = props[lower(name)];
    // "16/9" gives about 1.78; "1.5" has no slash and goes through numberOf.
    set(name, typeof value === 'string' && value.includes('/') ? ratioOf(value) : numberOf(value));
  }
  for (const [name, edge] of Object.entries(edges)) {
    set('Margin', Y[edge], lengthOf(props[`margin${name}`]));
    set('Padding', Y[edge], lengthOf(props[`padding${name}`]));
    set('Border', Y[edge], numberOf(props[`border${name}Width`]));
    set('Position', Y[edge], lengthOf(props[`inset${name}`]));
  }
  // Runs after the insets and writes to the same edges, so `left` overrides `insetLeft`.
  for (const [name, side] of Object.entries(sides)) set('Position', Y[edges[side]], lengthOf(props[name]));
  set('Gap', Y.GUTTER_ALL, lengthOf(props.gap));
  set('Gap', Y.GUTTER_ROW, lengthOf(props.rowGap));
  set('Gap', Y.GUTTER_COLUMN, lengthOf(props.columnGap));
  // A transformed view is the containing block of its absolute descendants, even when its own
  // position is static.
  if (Array.isArray(props.transform) && props.transform.length > 0) node.setAlwaysFormsContainingBlock(true);
  return node;
}

function ratioOf(text: string): number {
  const [width, height] = text.split('/').map(Number);
  return width! / height!;
}
