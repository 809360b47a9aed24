import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  label: string;
  value: string;
  renderLabel?: (label: string) => ReactNode;
  renderValue?: (value: string) => ReactNode;
  fluid?: boolean;
  /** The least height: a value of several lines makes the row grow. */
  height?: number;
};

const defaultHeight = 64;

function InfoRow({ label, value, renderLabel, renderValue, fluid = false, height = defaultHeight }: Props) {
  return (
    <GridLayout.Row fluid={fluid} style={[styles.row, { minHeight: height }]}>
      {renderLabel ? (
        renderLabel(label)
      ) : (
        <Nork__UI_Text.Body style={styles.label}>{label}</Nork__UI_Text.Body>
      )}
      <View style={styles.value}>
        {renderValue ? (
          renderValue(value)
        ) : (
          <Nork__UI_Text.Body color="secondaryLabel" style={styles.valueText}>
            {value}
          </Nork__UI_Text.Body>
        )}
      </View>
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between', paddingVertical: Spacing.s3 },
  // Leaves a part of the row to the value, however long the label is.
  label: { paddingRight: Spacing.s6, maxWidth: '65%' },
  value: { flex: 1, alignItems: 'flex-end' },
  // In a browser a very long word would lie over the label, and not break.
  valueText: { textAlign: 'right', maxWidth: '100%' },
});

export const Nork__UI_InfoRow = Object.assign(InfoRow, { defaultHeight });
