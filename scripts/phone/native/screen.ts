import { nativeModule, nothing } from './nativeModule';
import { outside } from './outside';

/** A view as React Native's renderer creates it. A change makes a new node of the same tag. */
export interface ViewNode {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** What React wants back with each event. */
  handle: unknown;
  children: ViewNode[];
}

type EventHandler = (handle: unknown, name: string, body: object) => void;
let handleEvent: EventHandler = nothing;
export const dispatch: EventHandler = (...event) => handleEvent(...event);

export const roots = new Map<number, ViewNode[]>();

/** Reanimated asks for this key to find out whether an object is a native one. */
const asNative = (node: ViewNode) => Object.defineProperty(node, 'REANIMATED_MAGIC_KEY', { value: true });
const copy = (node: ViewNode, children: ViewNode[], props?: object) =>
  asNative({ ...node, children: [...children], props: { ...node.props, ...props } });

type Box = [number, number, number, number];
const boxOf = ({ tag }: { tag: number }): Box => outside.boxOf(tag) ?? [0, 0, 0, 0];

/** The places of a node among the children of those around it. */
function pathOf(tag: number, nodes = [...roots.values()].flat()): number[] | undefined {
  for (const [index, node] of nodes.entries()) {
    if (node.tag === tag) return [index];
    const path = pathOf(tag, node.children);
    if (path) return [index, ...path];
  }
  return undefined;
}

function findNode(tag: number): ViewNode | null {
  const path = pathOf(tag);
  const top = { children: [...roots.values()].flat() } as ViewNode;
  return path ? path.reduce((node, index) => node.children[index]!, top) : null;
}

/** As in a browser: 1 apart, 2 before, 4 after, 8 around, 16 within. */
function compareDocumentPosition(node: ViewNode, other: ViewNode): number {
  if (node.tag === other.tag) return 0;
  const [own, its] = [pathOf(node.tag), pathOf(other.tag)];
  if (!own || !its) return 1;
  const parting = own.findIndex((place, index) => place !== its[index]);
  if (parting < 0) return 16 + 4;
  if (parting >= its.length) return 8 + 2;
  return its[parting]! < own[parting]! ? 2 : 4;
}

export const measuring = {
  compareDocumentPosition,
  measure(node: ViewNode, tell: (...values: number[]) => void) {
    const [x, y, width, height] = boxOf(node);
    tell(0, 0, width, height, x, y);
  },
  measureInWindow: (node: ViewNode, tell: (...box: Box) => void) => tell(...boxOf(node)),
  measureLayout(node: ViewNode, relative: ViewNode, _: () => void, tell: (...box: Box) => void) {
    const [[x, y, width, height], [left, top]] = [boxOf(node), boxOf(relative)];
    tell(x - left, y - top, width, height);
  },
  getBoundingClientRect: boxOf,
};

export const fabric = nativeModule('nativeFabricUIManager', {
  registerEventHandler(handler: EventHandler) {
    handleEvent = handler;
  },
  createNode: (tag: number, name: string, _: number, props: object | null, handle: unknown) =>
    asNative({ tag, name, props: { ...props }, handle, children: [] }),
  cloneNode: (node: ViewNode) => copy(node, node.children),
  cloneNodeWithNewProps: (node: ViewNode, props: object) => copy(node, node.children, props),
  // Their children follow one by one.
  cloneNodeWithNewChildren: (node: ViewNode) => copy(node, []),
  cloneNodeWithNewChildrenAndProps: (node: ViewNode, props: object) => copy(node, [], props),
  createChildSet: () => [],
  appendChild(node: ViewNode, child: ViewNode) {
    node.children.push(child);
    return node;
  },
  appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
  completeRoot(root: number, set: ViewNode[]) {
    roots.set(root, set);
    outside.onCommit();
  },
  ...measuring,
  dispatchCommand: (node: ViewNode, name: string, args: unknown[]) =>
    outside.command(node.tag, name, [...args]),
  setNativeProps(node: ViewNode, props: object) {
    Object.assign(node.props, props);
    outside.onCommit(true);
  },
  findShadowNodeByTag_DEPRECATED: (tag: number) => findNode(tag),
  setIsJSResponder: nothing,
  sendAccessibilityEvent: nothing,
  configureNextLayoutAnimation: (_: object, onEnd: () => void) => void setTimeout(onEnd, 0),
  unstable_getCurrentEventPriority: () => 16,
  unstable_DefaultEventPriority: 16,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 4,
  unstable_IdleEventPriority: 268_435_456,
});
