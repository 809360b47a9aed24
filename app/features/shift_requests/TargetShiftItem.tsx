/*
 * Lays out one row with the employee's avatar on the left and the summary of the shift beside it.
 * The summary is asked for the end type, so a shift without a fixed end can show "CL" or "BD" in
 * place of a plain time.
 */
import { StyleSheet } from 'react-native';
import { ShiftSummary } from '#/features/shift_requests/ShiftSummary';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * `employee` may be null or left out; the avatar then gets an empty name and no image address.
 */
type Props = { shift: Shift; employee?: User | null; hasSeparator?: boolean };

/** A colleague's shift that a swap asks for. */
export function TargetShiftItem({ shift, employee, hasSeparator }: Props) {
  return (
    <Nork__UI_RowItem
      hasSeparator={hasSeparator}
      containerStyle={styles.row}
      leftIconStyle={styles.avatar}
      renderLeftIcon={() => (
        <Nork__UI_AvatarCircle size={36} imageUrl={employee?.avatarUrl} name={employee?.name ?? ''} />
      )}
      renderBody={() => <ShiftSummary shift={shift} showsEndType />}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.s4 },
  avatar: { marginTop: Spacing.s1 },
});
