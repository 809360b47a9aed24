import type { ComponentType, PropsWithChildren } from 'react';
// @ts-expect-error: the package brings no types
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

/** Without it a modal's list takes itself for a part of the list in which the modal stands, and doesn't scroll. */
export const ListBoundary: ComponentType<PropsWithChildren> = VirtualizedListContextResetter;
