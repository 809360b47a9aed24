/*
 * Frames the pages for signing in: a centred title, and below it the children in a view that
 * scrolls.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useFootHeight } from '#/ui/keyboard/useFootHeight';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { title: string; children: ReactNode };

/** A page for somebody who is not signed in yet. Its buttons act while the keyboard is open. */
export function SignedOutPage({ title, children }: Props) {
  // The height comes from a hook and can differ between renders, so this padding is added at
  // render and not in the fixed styles.
  const paddingBottom = useFootHeight() + Spacing.s5;
  return (
    <PageScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      <Nork__UI_Text.BigTitle accessibilityRole="header" style={[NorkStyles.textCenter, styles.title]}>
        {title}
      </Nork__UI_Text.BigTitle>
      {children}
    </PageScrollView>
  );
}

/**
 * flexGrow lets a short page fill the whole view, while a longer one grows past it and scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: Spacing.s5 },
  title: { paddingHorizontal: GridMetrics.paddingSize },
});
