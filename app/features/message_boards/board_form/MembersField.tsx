/*
 * Lets the form choose a board's members and give each of them a role. The members come in as a
 * prop and each change goes out as a whole new array through onChange, so the form holds the only
 * copy. Choosing people goes through BoardMembers.choose, while picking a role replaces a single
 * entry here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BoardMembers, type Member } from '#/features/message_boards/board_form/BoardMembers';
import { PeopleHeading } from '#/features/message_boards/forms/PeopleHeading';
import { Form } from '#/form/engine/Form';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Each pair holds a role's stored value and the last part of its translation key. The order is the
 * one the picker lists them in.
 */
const roles = [
  ['ADMIN', 'admin'],
  ['WRITE', 'write'],
  ['READ', 'read'],
] as const;
/**
 * A function and not a constant, so that the labels are translated when they are needed and not
 * once at import.
 */
const roleOptions = () => roles.map(([value, key]) => ({ label: t(`message_board_roles.${key}`), value }));
/**
 * A role that is missing from the list above shows its raw value instead of an empty label.
 */
const roleText = (role: Member['role']) => roleOptions().find(({ value }) => value === role)?.label ?? role;

/**
 * What a member looks like while the picker is closed; pressing it opens the picker that renders
 * it.
 */
function MemberItem({ member: { user, role }, onPress }: { member: Member; onPress: () => void }) {
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" onPress={onPress}>
      <GridLayout.Row style={styles.row}>
        <View aria-hidden>
          <Nork__UI_AvatarCircle imageUrl={user.avatarUrl} size={28} name={user.name} />
        </View>
        <Nork__UI_Text.Body numberOfLines={1} style={NorkStyles.flex}>
          {user.name}
        </Nork__UI_Text.Body>
        <Nork__UI_Text.Footnote color="secondaryLabel">{roleText(role)}</Nork__UI_Text.Footnote>
        {Nork__UI_TableView.disclosureIndicator}
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * The memo below helps only while the parent passes the same members array and the same onChange.
 * A function made anew on each render would undo it.
 */
type Props = { members: readonly Member[]; onChange: (members: readonly Member[]) => void };

/** A board's members, each with the picker of their role. Typing in the form's texts doesn't render it again. */
export const MembersField = memo(function Members({ members, onChange }: Props) {
  // Suppose users 1 (ADMIN) and 2 (WRITE) are members. Choosing 2 and 3 yields 2 as WRITE and 3 as
  // READ. Picking ADMIN for 2 then copies that one entry, found by identity, and keeps the other
  // object as it is; a picker that returns no role changes nothing.
  return (
    <View>
      <PeopleHeading
        heading={t('member_plural')}
        users={members.map(({ user }) => user)}
        onSelect={(chosen) => onChange(BoardMembers.choose(members, chosen))}
      />
      <Nork__UI_TableView.Section
        showHeaderSeparator={false}
        showFooterSeparator={false}
        containerStyle={styles.members}
      >
        {members.map((member) => (
          <Form.SelectField.DefaultSelectField.SingleSelect<Member['role']>
            key={member.user.id}
            title={member.user.name}
            data={roleOptions()}
            value={member.role}
            onSelect={(role) =>
              role && onChange(members.map((one) => (one === member ? { ...one, role } : one)))
            }
            render={(open) => <MemberItem member={member} onPress={open} />}
          />
        ))}
      </Nork__UI_TableView.Section>
    </View>
  );
});

const styles = StyleSheet.create({
  // On the form's own ground, like its other fields.
  members: { backgroundColor: 'transparent' },
  row: { height: 56, alignItems: 'center', gap: Spacing.s2 },
});
