/*
 * Draws a form row whose value is one employee or, while none is given, a placeholder the caller
 * may replace. Row settles the defaults and passes its other props on to Nork__Form_RowItem, along
 * with a function that draws the value. That function hands an employee to Value, which chooses
 * between the full name and initials beside a photo. Nobody is attached to the export so that
 * other rows can show the same placeholder.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Shared by the placeholder icon and the avatar, so the picture keeps its size when somebody is
 * chosen.
 */
const size = 28;

function Nobody() {
  return <Nork__UI_Icon.UserPlusIcon width={size} height={size} fill="none" stroke="placeholderText" />;
}

export type EmployeeRowProps = {
  label?: string;
  disabled?: boolean;
  error?: string;
  showAccessory?: boolean;
  height?: number;
  /** The name in full, without the photo. */
  nameOnly?: boolean;
};

type Employee = { name: string; avatarUrl: string | null };

/**
 * In the second form only initials are drawn, so the wrapping view carries the full name as its
 * accessibility label.
 */
function Value({ employee: { name, avatarUrl }, nameOnly }: { employee: Employee; nameOnly: boolean }) {
  if (nameOnly) return <Nork__UI_Text.Body color="secondaryLabel">{name}</Nork__UI_Text.Body>;
  return (
    <View style={styles.person} accessibilityLabel={name}>
      <Nork__UI_Text.Body color="secondaryLabel">{SharedUtils.StringEx.initialsOf(name)}</Nork__UI_Text.Body>
      <Nork__UI_AvatarCircle imageUrl={avatarUrl} size={size} name={name} />
    </View>
  );
}

type Props = EmployeeRowProps & {
  employee?: Employee;
  /**
   * Used only while there is no employee; left out, the row draws Nobody.
   */
  renderNoneValue?: () => ReactNode;
  onPress: () => void;
};

/** A form's row that holds one employee. */
function Row({
  employee,
  label = t('employee'),
  disabled = false,
  nameOnly = false,
  renderNoneValue = () => <Nobody />,
  ...props
}: Props) {
  return (
    <Nork__Form_RowItem
      {...props}
      label={label}
      touchable={!disabled}
      renderValue={() => (employee ? <Value employee={employee} nameOnly={nameOnly} /> : renderNoneValue())}
    />
  );
}

const styles = StyleSheet.create({ person: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 } });

export const EmployeeRow = Object.assign(Row, { Nobody });
