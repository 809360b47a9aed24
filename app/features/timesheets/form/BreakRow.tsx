/*
 * Draws the rows for unpaid breaks in a form: one to edit or remove a break, and one to add
 * another. The form owns the breaks, and the rows only report changes through their callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__Form_DurationInput } from '#/form/time/Nork__Form_DurationInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Shared by the remove button, the circle of the add row and the indent of the label, so that the
 * two rows line up.
 */
const buttonSize = 32;

type Props = {
  label: string;
  duration: number;
  disabled: boolean;
  onChange: (minutes: number) => void;
  onRemove: () => void;
};

/**
 * The remove button lies over the duration row and isn't part of it, so the label is indented to
 * make room. A cleared duration is reported as 0 minutes.
 */
function Row({ label, duration, disabled, onChange, onRemove }: Props) {
  const { gray5: backgroundColor } = Theme.useColors();
  return (
    <View>
      <Nork__Form_DurationInput.DurationRowInput
        label={label}
        renderLabel={(text) => <Nork__UI_Text.Body style={styles.label}>{text}</Nork__UI_Text.Body>}
        height={48}
        duration={duration}
        disabled={disabled}
        onDurationChange={(minutes = 0) => onChange(minutes)}
      />
      <View style={styles.remove} pointerEvents="box-none">
        <Nork__UI_Button.RoundButton
          size={buttonSize}
          style={{ backgroundColor }}
          accessibilityLabel={`${t('delete')}: ${label}`}
          onPress={onRemove}
        >
          <Nork__UI_Icon.Trash width={16} height={16} fill="red" stroke="none" />
        </Nork__UI_Button.RoundButton>
      </View>
    </View>
  );
}

function Add({ onPress }: { onPress: () => void }) {
  const { gray5: backgroundColor } = Theme.useColors();
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" onPress={onPress}>
      <GridLayout.Row height={64} style={styles.add}>
        <View style={[styles.circle, { backgroundColor }]}>
          <Nork__UI_Icon.PlusIcon width={20} height={20} fill="none" stroke="indigo" />
        </View>
        <Nork__UI_Text.Body style={NorkStyles.flex}>
          {t('new_timesheet_screen.add_unpaid_break')}
        </Nork__UI_Text.Body>
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * The remove layer spans the row's height to centre its button. With box-none on that layer,
 * touches beside the button still reach the row below.
 */
const styles = StyleSheet.create({
  label: { marginLeft: buttonSize + Spacing.s3 },
  remove: { position: 'absolute', top: 0, bottom: 0, left: GridMetrics.marginSize, justifyContent: 'center' },
  add: { alignItems: 'center', gap: Spacing.s3 },
  circle: { width: buttonSize, height: buttonSize, borderRadius: buttonSize / 2, ...NorkStyles.center },
});

/**
 * Makes the add row available as BreakRow.Add, beside the row itself.
 */
export const BreakRow = Object.assign(Row, { Add });
