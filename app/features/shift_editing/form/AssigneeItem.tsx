/*
 * Draws one person's row in the shift form, with a picker for the employee, one for the position
 * and, if there are several rows, a button that removes it. The row keeps no state: it shows the
 * value it is given and reports each choice to the form handle under its index. The form then
 * passes new values down. The note on availability below follows the chosen employee. While the
 * form is submitting, the controls are disabled.
 */
import { StyleSheet, View } from 'react-native';
import { FullAvailabilityNote } from '#/features/shift_editing/form/FullAvailabilityNote';
import type { ShiftAssignee, ShiftFormHandle } from '#/features/shift_editing/form/ShiftForm';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__Form_EmployeeSelect } from '#/form/pickers/Nork__Form_EmployeeSelect';
import { Nork__Form_GroupSelect } from '#/form/pickers/Nork__Form_GroupSelect';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarSquare } from '#/ui/images/Nork__UI_AvatarSquare';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const { Body } = Nork__UI_Text;
/**
 * Shared by the avatar and the question mark, so a row keeps its layout when somebody is chosen.
 */
const avatarSize = 28;

/**
 * The value has to be the assignee at this index in the form's input, since updates and the
 * removal are addressed by the index alone.
 */
export type AssigneeItemProps = {
  value: ShiftAssignee;
  form: ShiftFormHandle;
  index: number;
  /** Whose employees are offered. */
  schedule?: Schedule;
};

/** A row of the shift form: who works, and in which position. */
export function AssigneeItem({ value: { user, group }, form, index, schedule }: AssigneeItemProps) {
  // Needed to keep people from being chosen twice. The picker leaves out those of the other rows,
  // but not the row's own person. With Ann, nobody and Ben in three rows, the first row excludes
  // Ben: its own entry and the empty one give an empty array, which flatMap drops.
  const { assignees } = form.input;
  // A shift keeps at least one row, even if nobody is in it. Without the button the position is
  // the last part of the row and takes over the padding at the right edge.
  const isRemovable = assignees.length > 1;
  return (
    <>
      <View style={styles.row}>
        <Nork__Form_EmployeeSelect
          value={user}
          onSelect={(employee) => form.updateAssigneeUser(index, employee)}
          allowNone
          noneItemType="none"
          type_="manager"
          schedule={schedule}
          excludedUserIds={assignees.flatMap((other, at) => (at !== index && other.user?.id) || [])}
          render={(open) => (
            <Nork__UI_TouchableContainer
              onPress={open}
              disabled={form.submitting}
              accessibilityHint={t('employee')}
              style={[styles.part, styles.employee]}
            >
              {user ? (
                <Nork__UI_AvatarSquare imageUrl={user.avatarUrl} name={user.name} size={avatarSize} />
              ) : (
                <Nork__UI_Icon.SquareQuestionMarkIcon
                  width={avatarSize}
                  height={avatarSize}
                  fill="secondaryLabel"
                  stroke="none"
                />
              )}
              <Body numberOfLines={1} style={styles.name}>
                {user?.name ?? t('opening')}
              </Body>
            </Nork__UI_TouchableContainer>
          )}
        />
        <Nork__Form_GroupSelect
          value={group}
          userId={user?.id}
          onSelect={(position) => form.updateAssigneeGroup(index, position)}
          display={(open) => (
            <Nork__UI_TouchableContainer
              onPress={open}
              disabled={form.submitting}
              accessibilityHint={t('position')}
              style={[styles.part, styles.position, !isRemovable && styles.last]}
            >
              <Body color="secondaryLabel" numberOfLines={1} style={styles.name}>
                {group?.name ?? t('new_shift_screen.no_position')}
              </Body>
              {group && <View style={[styles.dot, { backgroundColor: group.color ?? undefined }]} />}
            </Nork__UI_TouchableContainer>
          )}
        />
        {isRemovable && (
          <Nork__UI_TouchableContainer
            onPress={() => form.removeAssignee(index)}
            disabled={form.submitting}
            accessibilityLabel={t('new_shift_screen.remove_assignee')}
            style={[styles.part, styles.last]}
          >
            <Nork__UI_Icon.Trash width={20} height={20} fill="red" stroke="none" />
          </Nork__UI_TouchableContainer>
        )}
      </View>
      <FullAvailabilityNote employee={user} form={form} />
    </>
  );
}

/**
 * The position gets at most 42% of the width and the employee's part fills the rest. Names may
 * shrink, so long ones are cut to one line instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: Nork__Form_RowItem.rowHeight },
  part: { flexDirection: 'row', alignItems: 'center', paddingLeft: Spacing.s3 },
  employee: { flex: 1, gap: Spacing.s3, paddingLeft: GridMetrics.paddingSize },
  position: { maxWidth: '42%', gap: Spacing.s2 },
  last: { paddingRight: GridMetrics.paddingSize },
  name: { flexShrink: 1 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
