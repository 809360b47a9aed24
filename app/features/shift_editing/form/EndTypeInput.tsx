/*
 * Lets a shift be marked as ending at closing time or when business declines, with at most one of
 * the two set. A press hands `toggle` to the form, which stores the type and, for closing time, an
 * end computed from the start. No state is held here: the check marks are read back from the
 * form's input on each render.
 */
import { StyleSheet, View } from 'react-native';
import type { ShiftFormHandle, ShiftFormInput } from '#/features/shift_editing/form/ShiftForm';
import { ShiftDefaults } from '#/features/shift_editing/ShiftDefaults';
import { InfoPopover } from '#/form/fields/InfoPopover';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

type EndType = NonNullable<ShiftFormInput['endType']>;

/** In restaurants a shift may last until closing time, or until business declines. */
export function EndTypeInput({ form }: { form: ShiftFormHandle }) {
  const { industry } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const [, closingTime] = ShiftDefaults.useWorkspaceOffsets();
  // Stands after both hooks, since React needs the same hooks in the same order on each render,
  // even if the workspace changes.
  if (industry !== 'FOOD_BEVERAGES') return null;

  function toggle(input: ShiftFormInput, endType: EndType): ShiftFormInput {
    // Pressing the checked box again clears the type but leaves the end time, so a shift that was
    // set to closing time keeps that hour as an ordinary end.
    if (input.endType === endType) return { ...input, endType: undefined };
    // Business decline has no hour of its own, so the end that is already there stays as the
    // planned one.
    const endTime =
      endType === 'CLOSE' ? ShiftDefaults.atOffset(input.startTime, closingTime) : input.endTime;
    return { ...input, endType, endTime };
  }

  const renderToggle = (endType: EndType, label: string) => {
    const checked = form.input.endType === endType;
    return (
      <Nork__UI_TouchableContainer
        accessibilityRole="checkbox"
        accessibilityState={{ checked }}
        onPress={() => form.updateEndType(toggle, endType)}
        disabled={form.submitting}
        style={styles.toggle}
      >
        <Nork__UI_CircleCheckMark checked={checked} size={16} style={styles.mark} />
        <Nork__UI_Text.SubHead>{label}</Nork__UI_Text.SubHead>
      </Nork__UI_TouchableContainer>
    );
  };
  return (
    <View style={styles.toggles}>
      {renderToggle('CLOSE', t('new_shift_screen.until_close'))}
      {renderToggle('BUSINESS_DECLINE', 'BD')}
      <InfoPopover text={t('new_shift_screen.business_decline_desc')} />
    </View>
  );
}

const styles = StyleSheet.create({
  toggles: { flexDirection: 'row', alignItems: 'center' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s2,
    height: 44,
    paddingRight: Spacing.s4,
  },
  mark: { marginLeft: 0 },
});
