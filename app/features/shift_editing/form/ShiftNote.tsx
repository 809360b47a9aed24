/*
 * Places an information icon beside a footnote in one grid row. The note may be any React node, so
 * a caller can pass a sentence with coloured parts as well as plain text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** A line of information under a row. */
export function ShiftNote({ note, style }: { note: ReactNode; style?: StyleProp<ViewStyle> }) {
  // The polite live region lets Android's screen reader announce a changed note without
  // interrupting what it is saying.
  return (
    <GridLayout.Row style={[styles.row, style]} accessibilityLiveRegion="polite">
      <Nork__UI_Icon.InformationIcon width={18} height={18} fill="secondaryLabel" stroke="none" />
      <Nork__UI_Text.Footnote color="secondaryLabel" style={NorkStyles.flex}>
        {note}
      </Nork__UI_Text.Footnote>
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({ row: { gap: Spacing.s2, paddingBottom: Spacing.s3 } });
