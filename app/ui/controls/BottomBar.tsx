import type { ReactNode } from 'react';
import { useFootMargin } from '#/ui/keyboard/useFootMargin';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/** The place of a button that stays under content that scrolls, clear of the phone's own bar. */
export function BottomBar({ margin, children }: { margin?: number; children: ReactNode }) {
  const paddingBottom = useFootMargin(margin);
  return <GridLayout.Row style={{ paddingTop: Spacing.s2, paddingBottom }}>{children}</GridLayout.Row>;
}
