// Lays the application's views out, and says where each of them stands on the screen.
import { apply, identity, type Matrix, matrixOf, multiply } from './matrix';
import type { ViewNode } from './native/screen';
import { layOutText, runsOf, type TextLayout } from './text';
import { createNode, type Node, Y } from './yoga';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A view as it is laid out. */
export interface View {
  node: ViewNode;
  name: string;
  /** With what animations and the person have changed. */
  props: Record<string, unknown>;
  parent?: View;
  children: View[];
  /** Within its parent, as the application is told. */
  frame: Box;
  /** In its window, before any transform. */
  box: Box;
  /** From the window to the screen. */
  matrix: Matrix;
  /** On the screen. */
  left: number;
  top: number;
  width: number;
  height: number;
  /** With the border; only of texts and fields. */
  padding: { left: number; top: number; right: number; bottom: number };
  isHidden: boolean;
  text?: TextLayout;
}

export interface Screen {
  /** The application's own, and over it one for each open modal. */
  windows: View[];
  /** All of them, from the back to the front. */
  views: View[];
  /** Whether an animation has changed something since, which nobody else tells. */
  isMoving: () => boolean;
}

/** What the layout asks of the running application. */
export interface Surroundings {
  width: number;
  height: number;
  scale: number;
  insets: { top: number; bottom: number };
  roots: ViewNode[];
  animatedProps: (view: number) => object | undefined;
  /** What stands in a field. */
  typed: (field: ViewNode) => string;
  scrolled: (scroller: ViewNode) => { x: number; y: number };
}

export const isScroller = ({ name }: { name: string }) => /ScrollView$/.test(name);
export const isSideways = ({ name }: { name: string }) => name.includes('Horizontal');
export const isTextField = ({ name }: { name: string }) => name.includes('TextInput');
export const isModal = ({ name }: { name: string }) => name.includes('ModalHostView');
const isDrawing = ({ name }: { name: string }) => name.startsWith('RNSVG');

interface Fiber {
  memoizedProps?: Record<string, { value?: object }>;
  stateNode?: { canonical?: { publicInstance?: { previousStyle?: object } } };
}

/**
 * Where it has no native side, Reanimated leaves the style that a view begins with in its props, and what has moved
 * since at its reference.
 */
function reanimatedProps({ handle }: ViewNode): object | undefined {
  const { memoizedProps: props, stateNode } = (handle ?? {}) as Fiber;
  const [style, own] = [props?.jestAnimatedStyle?.value, props?.jestAnimatedProps?.value];
  return style || own
    ? { ...style, ...own, ...stateNode?.canonical?.publicInstance?.previousStyle }
    : undefined;
}

const linesOf = ({ numberOfLines, multiline }: Record<string, unknown>) =>
  multiline ? 0 : Number(numberOfLines) || 0;

/** Views that measure themselves, other than texts: Android's own switch and wheel. */
const ownSizes: Record<string, { width: number; height: number }> = {
  AndroidSwitch: { width: 47, height: 27 },
  AndroidProgressBar: { width: 48, height: 48 },
};

const noPadding = { left: 0, top: 0, right: 0, bottom: 0 };

interface Draft {
  view: Pick<View, 'node' | 'name' | 'props'>;
  layout: Node;
  children: Draft[];
  text?: (room: number) => TextLayout;
}

/** Gives each view its node in the layout engine. Modals are set aside: each has a window of its own. */
function draft(node: ViewNode, around: Surroundings, found: Found): Draft {
  const { name } = node;
  const { modals, animated } = found;
  const moved = reanimatedProps(node);
  if (moved) animated.push({ node, style: JSON.stringify(moved) });
  const props: Record<string, unknown> = { ...node.props, ...around.animatedProps(node.tag), ...moved };
  if (name === 'RNCSafeAreaView') Object.assign(props, safeAreaPadding(props, around.insets));
  const isField = isTextField(node);
  if (isField) props.text = around.typed(node);
  const layout = createNode(props);
  const children: Draft[] = [];
  let measureText: Draft['text'];
  if (name === 'RCTText' || isField) {
    const runs = textRuns({ node, name, props });
    let last: { room: number; text: TextLayout } | undefined;
    const measure = (width: number) => {
      const room = isField && !props.multiline ? Number.POSITIVE_INFINITY : width;
      if (last?.room !== room) last = { room, text: layOutText(runs, room, linesOf(props), around.scale) };
      return last.text;
    };
    measureText = measure;
    layout.setMeasureFunc((width, mode) => {
      const isFree = mode === Y.MEASURE_MODE_UNDEFINED;
      const text = measure(isFree ? Number.POSITIVE_INFINITY : width);
      const isExact = mode === Y.MEASURE_MODE_EXACTLY;
      return {
        width: isExact ? width : isFree ? text.width : Math.min(text.width, width),
        height: text.height,
      };
    });
  } else if (ownSizes[name]) {
    layout.setMeasureFunc(() => ownSizes[name]!);
  } else if (!isDrawing(node)) {
    for (const child of node.children) {
      if (isModal(child)) {
        modals.push(child);
        continue;
      }
      const inner = draft(child, around, found);
      layout.insertChild(inner.layout, children.length);
      children.push(inner);
    }
  }
  return { view: { node, name, props }, layout, children, text: measureText };
}

/** An empty text is as high as a line, an empty field as its placeholder. */
function textRuns({ node, name, props }: Draft['view']) {
  const runs = name === 'RCTText' ? runsOf({ ...node, props }) : [];
  if (runs.length > 0) return runs;
  return [{ text: String(props.text || props.placeholder || ''), style: props }];
}

/** What react-native-safe-area-context does with `edges`. */
function safeAreaPadding(props: Record<string, unknown>, insets: Surroundings['insets']): object {
  const edges = props.edges as Record<string, string> | undefined;
  const side = (name: 'top' | 'bottom', title: 'Top' | 'Bottom') => {
    const own = Number(props[`padding${title}`] ?? props.paddingVertical ?? props.padding ?? 0);
    const mode = edges?.[name] ?? 'additive';
    return mode === 'off' ? own : mode === 'maximum' ? Math.max(own, insets[name]) : own + insets[name];
  };
  return { paddingTop: side('top', 'Top'), paddingBottom: side('bottom', 'Bottom') };
}

interface Found {
  modals: ViewNode[];
  /** What Reanimated moves, with the style that it had. */
  animated: { node: ViewNode; style: string }[];
}

export function layOut(around: Surroundings): Screen {
  const views: View[] = [];
  const found: Found = { modals: [], animated: [] };

  function place(drafted: Draft, origin: { x: number; y: number }, outer: Matrix, parent?: View): View {
    const { view: given, layout } = drafted;
    const { props, name } = given;
    const { left, top, width, height } = layout.getComputedLayout();
    const edge = (side: number) => layout.getComputedPadding(side) + layout.getComputedBorder(side);
    const box = { x: origin.x + left, y: origin.y + top, width, height };
    const own = matrixOf(props.transform, props.transformOrigin, box);
    const matrix = own ? multiply(outer, own) : outer;
    const [x1, y1] = apply(matrix, [box.x, box.y]);
    const [x2, y2] = apply(matrix, [box.x + width, box.y + height]);
    const view: View = {
      ...given,
      parent,
      children: [],
      frame: { x: left, y: top, width, height },
      box,
      matrix,
      left: Math.min(x1, x2),
      top: Math.min(y1, y2),
      width: Math.abs(x2 - x1),
      height: Math.abs(y2 - y1),
      padding: drafted.text
        ? {
            left: edge(Y.EDGE_LEFT),
            top: edge(Y.EDGE_TOP),
            right: edge(Y.EDGE_RIGHT),
            bottom: edge(Y.EDGE_BOTTOM),
          }
        : noPadding,
      isHidden:
        Boolean(parent?.isHidden) ||
        props.display === 'none' ||
        props.opacity === 0 ||
        // Screens under others stay in the tree, and are taken off the window.
        (name === 'RNSScreen' && props.activityState === 0),
    };
    // The engine may have measured it for another width last. Half a pixel may have gone by rounding.
    if (drafted.text)
      view.text = drafted.text(width - view.padding.left - view.padding.right + 0.5 / around.scale);
    views.push(view);
    const offset = isScroller(given) ? around.scrolled(given.node) : { x: 0, y: 0 };
    const start = { x: box.x - offset.x, y: box.y - offset.y };
    view.children = drafted.children.map((child) => place(child, start, matrix, view));
    return view;
  }

  function openWindow(node: ViewNode): View {
    const props = { width: around.width, height: around.height };
    const drafted = draft({ ...node, name: 'Window', props }, around, found);
    drafted.layout.calculateLayout(around.width, around.height, Y.DIRECTION_LTR);
    const window = place(drafted, { x: 0, y: 0 }, identity);
    drafted.layout.freeRecursive();
    return window;
  }
  const windows = [
    openWindow({ tag: 0, name: 'Window', props: {}, handle: undefined, children: around.roots }),
  ];
  // A modal may open another one.
  for (const modal of found.modals) if (modal.props.visible !== false) windows.push(openWindow(modal));
  const isMoving = () =>
    found.animated.some(({ node, style }) => JSON.stringify(reanimatedProps(node)) !== style);
  return { windows, views, isMoving };
}

export const textOf = ({ name, props, children }: ViewNode): string =>
  name === 'RCTRawText' ? String(props.text ?? '') : children.map(textOf).join('');
