import type { ViewStyle } from 'react-native';

/** For a view that grows or fades over a backdrop. The phone paints it apart by itself. */
export const ownLayer: ViewStyle = {};
