import type { Context, PropsWithChildren } from 'react';
import { VirtualizedList } from 'react-native';

/** Where a list learns of the list around it. */
const OuterList = VirtualizedList.contextType as Context<unknown>;

/** Without it a modal's list takes itself for a part of the list in which the modal stands, and doesn't scroll. */
export const ListBoundary = ({ children }: PropsWithChildren) => (
  <OuterList value={null}>{children}</OuterList>
);
