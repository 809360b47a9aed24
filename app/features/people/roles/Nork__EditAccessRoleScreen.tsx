/*
 * Shows who holds one role and lets them be changed. The role comes from the route params, while
 * the holders and their two setters come from EditAccessRoleForm, which saves every choice as it
 * is made; there is no save button. The header's pencil opens the people picker, whose answer goes
 * to setUsers. For schedule managers each row also opens a schedule picker, whose answer goes to
 * setSchedules. The right to be here is taken from the first render, so that losing it later leads
 * away from the screen instead of to an error.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { EditAccessRoleForm, type RoleUser } from '#/features/people/roles/EditAccessRoleForm';
import { RoleHeading } from '#/features/people/roles/RoleHeading';
import { roleTexts } from '#/features/people/roles/roleTexts';
import { Nork__Form_SchedulesSelect } from '#/form/pickers/Nork__Form_SchedulesSelect';
import { useListPicker } from '#/form/pickers/useListPicker';
import type { FullRole } from '#/graphql/fragments/abilities.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { List } from '#/ui/lists/List';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Used twice: for the picture itself and for the separator's inset, which has to grow with it.
 */
const avatarSize = 28;

const renderAvatar = ({ avatarUrl, name }: User) => (
  <View style={styles.avatar}>
    <Nork__UI_AvatarCircle size={avatarSize} imageUrl={avatarUrl} name={name} />
  </View>
);

function RoleEmployeeItem({ employee }: { employee: User }) {
  return (
    <Nork__UI_TableView.Row imageView={renderAvatar(employee)} title={employee.name} content="labelOnly" />
  );
}

type ManagerProps = RoleUser & { onPress: () => void; submitting: boolean };

function ScheduleManagerRoleEmployeeItem({ user, schedules, onPress, submitting }: ManagerProps) {
  const names = schedules.map(({ name }) => name);
  // A holder who was just added starts without schedules, so the warning sign would flash up while
  // that first save is still running. It is held back until then: "Schedules not set" during a
  // save, the same with the sign before it afterwards. The flag belongs to the whole form, so a
  // save for one person hides the sign on the other rows too.
  const none = `${submitting ? '' : '⚠️ '}${t('schedule_plural')} ${t('not_set')}`;
  return (
    <Nork__UI_TableView.NavigationRow
      imageView={renderAvatar(user)}
      title={user.name}
      content={{ subTitle: SharedUtils.ArrayEx.toString(names, true, 'scheduleWithCount', none) }}
      onPress={onPress}
    />
  );
}

function NoHolders() {
  return (
    <GridLayout.Row style={styles.empty}>
      <Nork__UI_Icon.InformationIcon width={24} height={24} fill="indigo" stroke="none" />
      <Nork__UI_Text.Caption1 color="secondaryLabel" style={NorkStyles.flex}>
        {t('company_management_edit_access_role_screen.empty.information')}
      </Nork__UI_Text.Caption1>
    </GridLayout.Row>
  );
}

function EmployeesList({ initialValue: role }: { initialValue: FullRole }) {
  // Only the holders are live here. The heading and the role's code are read from the record the
  // route brought along.
  const { roleUsers, submitting, setUsers, setSchedules } = EditAccessRoleForm.useForm(role);
  // The picker knows people only. The schedules are left out here and joined again by user id in
  // setUsers, so those who stay keep theirs.
  const users = roleUsers.map(({ user }) => user);
  const openPicker = useListPicker('EMPLOYEES_SELECT_SCREEN', users, setUsers);
  const { gray6 } = Theme.useColors();
  useHeader({
    right: (
      <Nork__UI_Button.RoundButton
        size={30}
        accessibilityLabel={t('edit')}
        style={{ backgroundColor: gray6 }}
        onPress={() => openPicker({ title: t('member_plural'), type_: 'all' })}
      >
        <Nork__UI_Icon.PencilSquare width={21} height={21} fill="indigo" stroke="none" />
      </Nork__UI_Button.RoundButton>
    ),
  });

  // The picker's answer replaces this person's whole list of schedules, it is not added to it. The
  // user id goes along because the form finds the entry by it.
  const renderManager = (entry: RoleUser) => (
    <Nork__Form_SchedulesSelect
      type_="manager"
      value={entry.schedules}
      onSelect={(schedules) => setSchedules(entry.user.id, schedules)}
      display={(open) => (
        <ScheduleManagerRoleEmployeeItem {...entry} submitting={submitting} onPress={open} />
      )}
    />
  );
  // An entry has no id of its own, so rows are keyed by the person. The separator is inset by the
  // page margin, the 28 of the avatar and the gap after it, which makes it begin where the names
  // do.
  return (
    <List
      items={roleUsers}
      keyExtractor={({ user }) => user.id}
      renderItem={(entry) =>
        role.code === 'SCHEDULE_MANAGER' ? renderManager(entry) : <RoleEmployeeItem employee={entry.user} />
      }
      separator={GridMetrics.marginSize + avatarSize + Spacing.s3}
      header={<RoleHeading {...roleTexts(role)} />}
      empty={<NoHolders />}
    />
  );
}

/** Who holds an access role, and which schedules each schedule manager manages. For owners. */
export function Nork__EditAccessRoleScreen() {
  const { role } = useRouteParams<'COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN'>();
  // Follows the current rights, so it turns false once they are refreshed after the user has given
  // the role away.
  const isAllowed = PolicyHooks.useNorkGeneralPolicy()('Company_Manage');
  // State keeps the value of the first render. It stays true when the right is lost, and the pair
  // of values tells that loss apart from never having had the right.
  const [wasAllowed] = useState(isAllowed);
  // An owner who hands over may no longer see the settings below this screen either.
  useEffect(() => {
    // Both halves are needed: somebody who never had the right sees the error below and is not
    // sent anywhere.
    if (wasAllowed && !isAllowed) navigate('WORKSPACE_SCREEN');
  }, [wasAllowed, isAllowed]);
  // Asks for the earlier value on purpose. With isAllowed, an owner who hands over would see the
  // error screen before the navigation takes effect.
  if (!wasAllowed) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
  return <EmployeesList initialValue={role} />;
}

const styles = StyleSheet.create({
  avatar: { marginRight: Spacing.s3 },
  empty: { height: 300, alignItems: 'center', gap: Spacing.s3 },
});
