/*
 * Shows a short text as a footnote beside an information icon, both in the same colour.
 */
import { StyleSheet } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import type { ThemeColor } from '#/ui/theme/Theme';

/**
 * `color` names a theme colour, while `backgroundColor` is a plain style value that goes onto the
 * row as given; left out, the row sets no background of its own.
 */
type Props = { text: string; color?: ThemeColor; backgroundColor?: string };

export function InfoNote({ text, color = 'secondaryLabel', backgroundColor }: Props) {
  return (
    <GridLayout.Row style={[styles.row, { backgroundColor }]}>
      <Nork__UI_Icon.InformationIcon width={20} height={20} fill={color} stroke="none" />
      <Nork__UI_Text.Footnote color={color} style={NorkStyles.flex}>
        {text}
      </Nork__UI_Text.Footnote>
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: Spacing.s2, paddingVertical: Spacing.s3 },
});
