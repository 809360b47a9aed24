import type { RefAttributes } from 'react';
import type { View, ViewProps } from 'react-native';

export type ReachProps = ViewProps & RefAttributes<View>;

export type Reach = {
  /** Keeps what is out of sight, but still mounted, from fingers, keys and screen readers. */
  only: (isInSight: boolean) => ReachProps;
  /** Puts the focus of keys and screen readers on a view that has just opened. */
  onOpening: ReachProps;
  /** Lets go of a view that is being unmounted, though it is still to be seen on its way out. */
  letGo: (view: View | null) => void;
};

export const reach: Reach = {
  only: (isInSight) => ({
    importantForAccessibility: isInSight ? 'auto' : 'no-hide-descendants',
    accessibilityElementsHidden: !isInSight,
    pointerEvents: isInSight ? 'auto' : 'none',
  }),
  // A phone's modal is a window of its own, which the system enters by itself.
  onOpening: {},
  // Nobody reaches there what is unmounted.
  letGo: () => {},
};
