/*
 * Shows the owner one person for each of four titles, with a way to their employee screen. One
 * query, limited by the stored period and schedules, brings all four. Each box then goes from
 * spinners to a person or to a note that there is no data. The parts of a person's box carry ids
 * for the transition to the employee screen, built from the same transitionId that is sent along
 * with the navigation.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { DashboardFilters } from '#/features/home/dashboard/DashboardFilters';
import { DashboardOverviewNorkQuery } from '#/features/home/dashboard/DashboardOperations';
import { DashboardPage } from '#/features/home/dashboard/DashboardPage';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { SharedElements } from '#/navigation/api/SharedElements';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Boxes, Box, Figure } = DashboardPage;
const { SharedElement } = SharedElements;
const { Title2 } = Nork__UI_Text;

/**
 * Each pair is the field in the query's item and the end of its translation key. The order is that
 * of the boxes.
 */
const titles = [
  ['mostReliable', 'most_reliable_title'],
  ['mostLeaveDays', 'most_leave_days_title'],
  ['mostLate', 'most_late_title'],
  ['mostAbsent', 'most_absent_title'],
] as const;

/**
 * The user is missing both while loading and when nobody qualifies, so loading has to be checked
 * first; otherwise every box would claim to have no data at the start.
 */
function DashboardBox({ loading, text, user }: { loading: boolean; text: string; user?: User | null }) {
  if (loading) {
    return (
      <Box>
        <View style={styles.spinners}>
          <Nork__UI_LoadingSpinner />
          <Nork__UI_LoadingSpinner />
        </View>
      </Box>
    );
  }
  // Without onPress the box can't be touched, as there is nobody to open.
  if (!user) {
    return (
      <Box>
        <Figure
          label={text}
          picture={<Nork__UI_Icon.PeopleIcon width={36} height={36} fill="gray" stroke="none" />}
        >
          <Title2>{t('no_data')}</Title2>
        </Figure>
      </Box>
    );
  }
  // One person may stand in several boxes.
  const transitionId = user.id + text;
  // The label is part of the id: for user 7, Most late and Most absent give employee.7Most
  // late.photo and employee.7Most absent.photo. With the user's id alone, two elements on one
  // screen would share an id.
  const shared = (part: string) => `employee.${transitionId}.${part}`;
  // Only the first word of the name is shown, cut to fit: Anna Maria Berg reads Anna. The position
  // and details elements show nothing of their own here and are just places for the transition to
  // start from.
  return (
    <Box onPress={() => navigate('EMPLOYEE_SCREEN', { employee: user, employeeId: user.id, transitionId })}>
      <Figure
        label={text}
        picture={
          <SharedElement id={shared('photo')}>
            <Nork__UI_AvatarCircle size={36} imageUrl={user.avatarUrl} name={user.name} />
          </SharedElement>
        }
      >
        <SharedElement id={shared('name')} style={styles.name}>
          <Title2 numberOfLines={1}>{SharedUtils.StringEx.truncate(user.name.split(' ')[0] ?? '', 8)}</Title2>
        </SharedElement>
        <SharedElement id={shared('position')}>
          <View />
        </SharedElement>
      </Figure>
      <View style={styles.bottom}>
        <SharedElement id={shared('details')}>
          <View style={styles.strip} />
        </SharedElement>
      </View>
    </Box>
  );
}

/** The four people who stand out in a period. For owners. */
export function Overview({ isActive }: { isActive: boolean }) {
  const filter = DashboardFilters.useStored('overview');
  const month = DashboardFilters.useThisMonth();
  // Each end of the period falls back to this month by itself, so a filter with only a start still
  // gets an end. Without chosen schedules scheduleIds is undefined, and the query isn't narrowed
  // by any.
  const query = DashboardOverviewNorkQuery.use({
    dashboardOverviewFilter: {
      scheduleIds: filter?.schedules?.map(({ id }) => id),
      fromTime: filter?.fromTime ?? month.fromTime,
      toTime: filter?.toTime ?? month.toTime,
    },
  });
  return (
    <DashboardPage filterType="overview" isActive={isActive} queries={[query]}>
      <Boxes query={query}>
        {titles.map(([field, title]) => (
          <DashboardBox
            key={field}
            loading={DashboardPage.isLoading(query)}
            text={t(`company_dashboard_screen.overview.${title}`)}
            user={query.item?.[field]}
          />
        ))}
      </Boxes>
    </DashboardPage>
  );
}

/**
 * The bottom part is taken out of the layout, so the strip for the transition adds no height to
 * the box.
 */
const styles = StyleSheet.create({
  spinners: { gap: Spacing.s2 },
  name: { maxWidth: '100%' },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  strip: { height: 1 },
});
