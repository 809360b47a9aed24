/*
 * Draws a title and, where there is one, a description beneath it, as the header inside the lists
 * of both role screens.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/** The role screens have their title on the page, not in the header. */
export function RoleHeading({ title, description }: { title: string; description?: string | null }) {
  // The double negation turns an empty description into false. React Native would otherwise be
  // given a bare string outside a text element, which it refuses.
  return (
    <View style={styles.heading}>
      <Nork__UI_Text.Title2 accessibilityRole="header">{title}</Nork__UI_Text.Title2>
      {!!description && <Nork__UI_Text.Caption1 color="secondaryLabel">{description}</Nork__UI_Text.Caption1>}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: Spacing.s2, paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s4 },
});
