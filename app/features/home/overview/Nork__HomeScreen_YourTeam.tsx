/*
 * Shows one row that opens the list of people, in a version for managers or one for employees.
 * They are separate components so that the count of missing addresses is only queried where it is
 * shown.
 */
import { LinkRow } from '#/features/home/overview/LinkRow';
import { useMissingEmailCount } from '#/features/people/useMissingEmailCount';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';

type ItemProps = { onPress: () => void };

function ManagerItem({ onPress }: ItemProps) {
  // A count of 3 gives the remark "⚠️ 3"; 0 gives no remark.
  const count = useMissingEmailCount();
  return (
    <LinkRow
      title={t('home_screen.my_team')}
      remark={count > 0 ? `⚠️ ${count}` : undefined}
      icon="PersonBadgePlus"
      description={t('home_screen.my_team_desc_manager')}
      onPress={onPress}
    />
  );
}

function EmployeeItem({ onPress }: ItemProps) {
  return (
    <LinkRow
      title={t('home_screen.my_team')}
      icon="UserGroupIcon"
      description={t('home_screen.my_team_desc_employee')}
      onPress={onPress}
    />
  );
}

/** Managers also see how many members have no e-mail address. */
export function Nork__HomeScreen_YourTeam({ isManager = false }: { isManager?: boolean }) {
  // If isManager changes, the component type changes and React mounts a new row, so the extra hook
  // of ManagerItem never upsets the hook order.
  const Item = isManager ? ManagerItem : EmployeeItem;
  return <Item onPress={() => navigate('PEOPLE_SCREEN')} />;
}
