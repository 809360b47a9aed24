/*
 * Lists the access roles, with the names of those who hold each one as the row's subtitle. The
 * right is checked first, and the component that runs the query is mounted only for those who
 * pass. A tap hands the whole role record to the edit screen as a route param.
 */
import { SharedUtils } from '#/core/SharedUtils';
import { RoleHeading } from '#/features/people/roles/RoleHeading';
import { RolesNorkQuery } from '#/features/people/roles/RolesOperations';
import { roleTexts } from '#/features/people/roles/roleTexts';
import type { FullRole } from '#/graphql/fragments/abilities.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { List } from '#/ui/lists/List';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';

function RoleItem({ role }: { role: FullRole }) {
  const names = role.rolesUsers.map(({ user }) => user.name);
  // Stands in for the names when nobody holds the role.
  const nobody = t('personWithCount', { count: 0 });
  return (
    <Nork__UI_TableView.NavigationRow
      title={roleTexts(role).title}
      content={{ subTitle: SharedUtils.ArrayEx.toString(names, true, 'personWithCount', nobody) }}
      onPress={() =>
        navigate('COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN', {
          role,
          headerBackTitle: t('company_management_screen.access_management'),
        })
      }
    />
  );
}

function Roles() {
  // The connection query gives the list both its loading state and its items, so one object is
  // passed on twice below.
  const query = RolesNorkQuery.use({});
  return (
    <List
      query={query}
      items={query.items}
      renderItem={(role) => <RoleItem role={role} />}
      onRefresh={false}
      header={
        <RoleHeading
          title={t('company_management_screen.access_management')}
          description={t('company_management_access_management_screen.description')}
        />
      }
    />
  );
}

/** The workspace's access roles with their holders. For owners. */
export function Nork__AccessManagementScreen() {
  const can = PolicyHooks.useNorkGeneralPolicy();
  // The query hook sits inside Roles, so without the right no request for the roles goes out from
  // here.
  return can('Company_Manage') ? <Roles /> : <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
}
