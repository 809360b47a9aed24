import type { ReactNode } from 'react';
import { useFootHeight } from '#/ui/keyboard/useFootHeight';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/** The place of a button that stays under content that scrolls, clear of the phone's own bar. */
export function BottomBar({ margin = Spacing.s4, children }: { margin?: number; children: ReactNode }) {
  const paddingBottom = Math.max(useFootHeight(), margin);
  return <GridLayout.Row style={{ paddingTop: Spacing.s2, paddingBottom }}>{children}</GridLayout.Row>;
}
