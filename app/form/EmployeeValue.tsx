/*
 * Shows an employee as the value of a form's row, in one of three shapes. With no employee it
 * draws what `renderNoneValue` gives, or else the `Nobody` icon; `nameOnly` gives the plain name;
 * otherwise initials stand beside the photo. Initials come from the first two words, so "Helen
 * Anna Marsh" gives "HA", and the pair carries the full name as its accessibility label.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_AvatarCircle } from '#/ui/Nork__UI_AvatarCircle';
import { Nork__UI_Icon } from '#/ui/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/Nork__UI_Text';
import { Spacing } from '#/ui/Spacing';

/**
 * Shared by the icon and the photo, so both take the same space.
 */
const size = 28;

/** "Helen Marsh": "HM" */
const initialsOf = (name: string) =>
  name
    .split(' ')
    .slice(0, 2)
    .map((word) => Array.from(word)[0] ?? '')
    .join('');

function Nobody() {
  return <Nork__UI_Icon.UserPlusIcon width={size} height={size} fill="none" stroke="placeholderText" />;
}

type Props = {
  employee?: { name: string; avatarUrl: string | null };
  nameOnly?: boolean;
  renderNoneValue?: () => ReactNode;
};

/** Whom a form's row holds, in short. */
function Value({ employee, nameOnly = false, renderNoneValue }: Props) {
  // The function's presence decides, not its result: one that returns null leaves the value empty
  // instead of bringing the icon back.
  if (!employee) return renderNoneValue ? renderNoneValue() : <Nobody />;
  const { name, avatarUrl } = employee;
  if (nameOnly) return <Nork__UI_Text.Body color="secondaryLabel">{name}</Nork__UI_Text.Body>;
  return (
    <View style={styles.person} accessible accessibilityLabel={name}>
      <Nork__UI_Text.Body color="secondaryLabel">{initialsOf(name)}</Nork__UI_Text.Body>
      <Nork__UI_AvatarCircle imageUrl={avatarUrl} size={size} name={name} />
    </View>
  );
}

const styles = StyleSheet.create({ person: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 } });

/**
 * Puts `Nobody` on the component function itself, so other code can draw the same icon without an
 * `EmployeeValue`.
 */
export const EmployeeValue = Object.assign(Value, { Nobody });
