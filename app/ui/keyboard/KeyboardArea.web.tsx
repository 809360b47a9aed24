import type { PropsWithChildren, ReactNode } from 'react';

/** A browser moves what it types into by itself. */
function Area({ children }: PropsWithChildren): ReactNode {
  return children;
}

export const KeyboardArea = Object.assign(Area, { Provider: Area });
