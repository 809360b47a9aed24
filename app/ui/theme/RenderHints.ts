import type { ViewStyle } from 'react-native';

type Hints = {
  /** For a box whose children simply stand one under the other, and for each of these children. */
  block: object;
  /** For a view whose size doesn't depend on its content, and whose content stays inside it. */
  contained: ViewStyle;
  /** For a view that moves or changes often, while what is around it doesn't. */
  ownLayer: ViewStyle;
  /** For a `View` without absolute children, of which there are hundreds: a positioned one is a layer to paint. */
  unpositioned: object;
  /** For an empty view over what is moving: the browser would tell each element that passes under the mouse. */
  mouseShield: ViewStyle;
  /** What is out of sight keeps its state and its scroll position, and is neither laid out nor painted. */
  skippedUnless: (isInSight: boolean) => ViewStyle;
  /** After a render between two frames: takes the layout off the next frame, which has the painting to do. */
  layOutNow: () => void;
};

/** What changes no look, and spares a browser work. A phone's views have no use for it. */
export const RenderHints: Hints = {
  block: {},
  contained: {},
  ownLayer: {},
  unpositioned: {},
  mouseShield: { display: 'none' },
  skippedUnless: () => ({}),
  layOutNow() {},
};
