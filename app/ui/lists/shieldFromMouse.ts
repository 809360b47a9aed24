import type { FlatList } from 'react-native';

/** Keeps the mouse from the rows that pass under it: a browser would tell each of them. Gives the function that ends it. */
export const shieldFromMouse =
  (_list: Pick<FlatList, 'getScrollableNode'> | null): (() => void) =>
  () => {};
