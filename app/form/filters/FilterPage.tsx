/*
 * Lays out a filter that fills its screen, in the theme's background colour.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFootMargin } from '#/ui/keyboard/useFootMargin';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** Sections that scroll, over a button that stays. */
export function FilterPage({ children, button }: { children: ReactNode; button: ReactNode }) {
  const { systemBackground } = Theme.useColors();
  // Belongs to the outer view and not to the scrolled content, so it keeps the button off the foot
  // as well.
  const paddingBottom = useFootMargin();
  // With "handled", a tap on a row while the keyboard is up reaches the row instead of just
  // closing the keyboard.
  return (
    <View style={{ flex: 1, backgroundColor: systemBackground, paddingBottom }}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sections}>
        {children}
      </ScrollView>
      {button}
    </View>
  );
}

const styles = StyleSheet.create({ sections: { paddingTop: Spacing.s6, gap: Spacing.s6 } });
