/*
 * Draws a form row with a label at the left, a switch at the right and an optional description
 * below. It keeps no state: value, onValueChange and disabled go straight to the switch, so the
 * caller has to store each change and pass the new value back. While loading is true a spinner
 * stands before the switch.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Switch } from '#/ui/controls/Nork__UI_Switch';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const rowHeight = 64;

type Props = {
  label?: string;
  /**
   * Replaces just the drawn label. The switch still takes its accessibility label from label, so
   * pass both.
   */
  renderLabel?: () => ReactNode;
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** A change is on its way. The switch can be turned all the same. */
  loading?: boolean;
  /** The least height. */
  height?: number;
  description?: string;
};

function SwitchInput({
  label = '',
  renderLabel = () => <Nork__UI_Text.Body>{label}</Nork__UI_Text.Body>,
  loading = false,
  height = rowHeight,
  description,
  ...props
}: Props) {
  // A minHeight and not a height, so that a wrapped label or a description can make the row taller
  // than 64.
  return (
    <View style={[styles.body, { minHeight: height }]}>
      <GridLayout.Row style={styles.row}>
        <View style={NorkStyles.flex}>{renderLabel()}</View>
        <View style={styles.control}>
          {loading && <Nork__UI_LoadingSpinner />}
          <Nork__UI_Switch {...props} accessibilityLabel={label} />
        </View>
      </GridLayout.Row>
      {description !== undefined && (
        <GridLayout.Row>
          <Nork__UI_Text.Footnote color="secondaryLabel" style={styles.description}>
            {description}
          </Nork__UI_Text.Footnote>
        </GridLayout.Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { justifyContent: 'center', paddingVertical: Spacing.s3 },
  row: { alignItems: 'center', gap: Spacing.s4 },
  control: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 },
  description: { flex: 1, marginRight: 60 },
});

export const Nork__Form_SwitchInput = Object.assign(SwitchInput, { rowHeight });
