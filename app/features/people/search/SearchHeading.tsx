/*
 * Draws a small grey line of text above the hint or the results of a search.
 */
import { StyleSheet } from 'react-native';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

export function SearchHeading({ text }: { text: string }) {
  return (
    <GridLayout.Row style={styles.row}>
      <Nork__UI_Text.Footnote color="gray" style={styles.text}>
        {text}
      </Nork__UI_Text.Footnote>
    </GridLayout.Row>
  );
}

/**
 * Capitals come from the style alone, so translations keep their normal spelling.
 */
const styles = StyleSheet.create({
  row: { marginTop: Spacing.s6, marginBottom: Spacing.s2 },
  text: { textTransform: 'uppercase' },
});
