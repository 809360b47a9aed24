/*
 * Keeps the graph of natively driven animation nodes by tag and works out what they come to only
 * when asked. The application's calls to the module create, connect and change nodes.
 * `animatedProps` starts from the node attached to a view, and `evaluate` walks from there to the
 * inputs. No result is cached, so a new value on one node shows in whatever depends on it at the
 * next evaluation. `nodes` and `nodeOfView` are shared by the calls, and a tag has to be created
 * before anything evaluates it.
 */
import { nothing, turboModule } from './nativeModule';
import { outside } from './outside';
import type { ViewNode } from './screen';

/** A part of React Native's `Animated` that was handed over to the native side: `NativeAnimatedNodesManager`. */
interface AnimatedNode {
  /**
   * `value` and `offset` below win over those in the config as soon as they are set. `parent` is
   * read by interpolations alone; the other kinds name their inputs in the config.
   */
  config: Config;
  parent?: number;
  value?: number;
  offset?: number;
}
interface Config {
  type: string;
  value?: number;
  offset?: number;
  input?: number | number[];
  inputRange?: number[];
  outputRange?: (number | string)[];
  extrapolateLeft?: string;
  extrapolateRight?: string;
  modulus?: number;
  min?: number;
  max?: number;
  style?: Record<string, number>;
  props?: Record<string, number>;
  transforms?: { type: string; property: string; nodeTag: number; value: unknown }[];
  r?: number;
  g?: number;
  b?: number;
  a?: number;
}

const nodes = new Map<number, AnimatedNode>();
/**
 * From a view's tag to the node with its props. Dropping a node leaves its entry here, so a view
 * has to be disconnected too before its props are asked for again.
 */
const nodeOfView = new Map<number, number>();

const configOf = (tag: number) => nodes.get(tag)?.config;
const numberIn = (tag: number) => Number(evaluate(tag));
const mapValues = (given: Record<string, number> = {}) =>
  Object.fromEntries(Object.entries(given).map(([name, tag]) => [name, evaluate(tag)]));

/**
 * Finds the pair of stops around `x` and goes the same share of the way between their outputs.
 * With stops 0, 100, 200 and outputs 0, 10, 30, an `x` of 150 lies halfway in the second pair and
 * gives 20. The outer pairs also serve values beyond the ends: 250 gives 40, or 30 if the right
 * side is clamped.
 */
function interpolate({ inputRange: from = [], outputRange: to = [], ...config }: Config, x: number) {
  let index = 1;
  while (index < from.length - 1 && x > from[index]!) index++;
  const [start, end] = [from[index - 1]!, from[index]!];
  // Two equal stops would divide by zero; the 1 stands in for their distance.
  let part = (x - start) / (end - start || 1);
  if (part < 0 && config.extrapolateLeft === 'clamp') part = 0;
  if (part > 1 && config.extrapolateRight === 'clamp') part = 1;
  const [one, other] = [to[index - 1]!, to[index]!];
  const between = (a: number, b: number) => a + (b - a) * part;
  if (typeof one === 'number' && typeof other === 'number') return between(one, other);
  // "90deg", "50%"
  const unit = String(one).replace(/^-?[\d.]+/, '');
  // The unit comes from the first output: halfway from "0deg" to "90deg" is "45deg".
  return `${between(Number.parseFloat(String(one)), Number.parseFloat(String(other)))}${unit}`;
}

/**
 * Calls itself for the nodes that this one depends on, so a dropped node throws for those that
 * still use it. Numbers come from most kinds, objects from style and props, and a list from
 * transform.
 */
function evaluate(tag: number): unknown {
  const node = nodes.get(tag);
  if (!node) throw new Error(`There is no animated node ${tag}.`);
  const { config, parent } = node;
  // One tag, a list of tags or none all become a list of numbers.
  const inputs = () => [config.input ?? []].flat().map(numberIn);
  switch (config.type) {
    case 'value':
      return (node.value ?? config.value ?? 0) + (node.offset ?? config.offset ?? 0);
    case 'interpolation':
      return parent === undefined ? 0 : interpolate(config, numberIn(parent));
    case 'addition':
      return inputs().reduce((sum, each) => sum + each);
    case 'subtraction':
      // Without a start value the first input is what the others are taken from: 10, 3 and 2 give
      // 5. An empty list throws a TypeError here, as in the other three calculations.
      return inputs().reduce((sum, each) => sum - each);
    case 'multiplication':
      return inputs().reduce((product, each) => product * each);
    case 'division':
      return inputs().reduce((quotient, each) => quotient / each);
    case 'modulus': {
      const modulus = config.modulus!;
      // The remainder in JavaScript takes the sign of the left side. Adding the modulus brings it
      // into range: -30 by 360 gives -30, then 330.
      return ((inputs()[0]! % modulus) + modulus) % modulus;
    }
    case 'diffclamp':
      return Math.min(Math.max(inputs()[0]!, config.min!), config.max!);
    case 'style':
      return mapValues(config.style);
    case 'transform':
      return config.transforms!.map(({ type, property, nodeTag, value }) => ({
        [property]: type === 'animated' ? evaluate(nodeTag) : value,
      }));
    case 'props': {
      // The style's entries are lifted to the level of the props and win over a prop of the same
      // name.
      const { style, ...props } = mapValues(config.props);
      return { ...props, ...(style as object) };
    }
    case 'color': {
      const { r, g, b, a } = config;
      const alpha = Math.round(numberIn(a!) * 255);
      // Packs alpha, red, green and blue into a signed 32-bit number: opaque red, with 255 for red
      // and 1 for alpha, gives -65536.
      return ((alpha << 24) | (numberIn(r!) << 16) | (numberIn(g!) << 8) | numberIn(b!)) >> 0;
    }
    default:
      throw new Error(`The stand-in for Animated has no node of the type ${config.type}.`);
  }
}

/** What natively driven animations make of a view's props right now. */
export const animatedProps = (view: number) =>
  nodeOfView.has(view) ? (evaluate(nodeOfView.get(view)!) as object) : undefined;

/**
 * The commit is reported even if the node has gone.
 */
function setValue(tag: number, value: number): void {
  const node = nodes.get(tag);
  if (node) node.value = value;
  outside.onCommit();
}

type Animation = { type: string; toValue?: number; iterations?: number; frames?: number[] };

const animatedModule = turboModule(
  'NativeAnimatedModule',
  {
    startOperationBatch: nothing,
    finishOperationBatch: nothing,
    createAnimatedNode: (tag: number, config: Config) => void nodes.set(tag, { config }),
    updateAnimatedNodeConfig(tag: number, config: Config) {
      // Only the config is replaced. A value or offset set since then stays and still wins over
      // the new config.
      if (configOf(tag)) nodes.get(tag)!.config = config;
    },
    dropAnimatedNode: (tag: number) => void nodes.delete(tag),
    connectAnimatedNodes(parent: number, child: number) {
      const node = nodes.get(child);
      if (node) node.parent = parent;
    },
    disconnectAnimatedNodes: nothing,
    connectAnimatedNodeToView: (tag: number, view: number) => void nodeOfView.set(view, tag),
    connectAnimatedNodeToShadowNodeFamily: (tag: number, view: ViewNode) =>
      void nodeOfView.set(view.tag, tag),
    disconnectAnimatedNodeFromView: (_: number, view: number) => void nodeOfView.delete(view),
    setAnimatedNodeValue: setValue,
    setAnimatedNodeOffset(tag: number, offset: number) {
      const node = nodes.get(tag);
      if (node) node.offset = offset;
    },
    flattenAnimatedNodeOffset(tag: number) {
      const node = nodes.get(tag);
      // The sum is worked out before the assignment: a value of 5 with an offset of 20 becomes 25
      // and 0, so the result stays the same.
      if (node) Object.assign(node, { value: numberIn(tag), offset: 0 });
    },
    extractAnimatedNodeOffset(tag: number) {
      const node = nodes.get(tag);
      if (node) Object.assign(node, { value: 0, offset: numberIn(tag) });
    },
    getValue: (tag: number, tell: (value: number) => void) => tell(numberIn(tag)),
    /** An animation jumps to its end. One that never ends doesn't move. */
    startAnimatingNode(_: number, tag: number, animation: Animation, onEnd?: (result: object) => void) {
      // `onEnd` isn't called for such a loop.
      if (animation.iterations === -1) return;
      setTimeout(() => {
        const value = animation.toValue ?? (nodes.has(tag) ? numberIn(tag) : 0);
        setValue(tag, value);
        onEnd?.({ finished: true, value, offset: 0 });
      }, 30);
    },
    stopAnimation: nothing,
    startListeningToAnimatedNodeValue: nothing,
    stopListeningToAnimatedNodeValue: nothing,
    addAnimatedEventToView: nothing,
    removeAnimatedEventFromView: nothing,
    restoreDefaultValues: nothing,
  },
  {},
  ['queueAndExecuteBatchedOperations'],
);

export const animationModules = {
  NativeAnimatedModule: animatedModule,
  NativeAnimatedTurboModule: animatedModule,
};
