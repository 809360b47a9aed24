/*
 * Shows a person's submitted and approved hours and their paid and unpaid leave. The stored filter
 * or the current month gives one period, which goes to two separate queries. Each query fills its
 * own pair of boxes and loads or fails on its own, while a pull on the page refetches both.
 */
import { StyleSheet } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { DashboardFilters } from '#/features/home/dashboard/DashboardFilters';
import {
  LeaveReportNorkQuery,
  TimesheetReportNorkQuery,
} from '#/features/home/dashboard/DashboardOperations';
import { DashboardPage } from '#/features/home/dashboard/DashboardPage';
import { t } from '#/i18n/I18n';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const { Boxes, Box, Figure, isLoading } = DashboardPage;
const { Caption1, Title2 } = Nork__UI_Text;

/**
 * The spinner takes the place of the value only, so the label can be read while loading.
 */
function DashboardBox({ loading, label, content }: { loading: boolean; label: string; content: string }) {
  return (
    <Box>
      <Figure label={label}>{loading ? <Nork__UI_LoadingSpinner /> : <Title2>{content}</Title2>}</Figure>
    </Box>
  );
}

/** One's own hours and leave in a period. */
export function Nork__CompanyDashboardScreen_MyDashboard({ isActive }: { isActive: boolean }) {
  // Called on its own line, because to the right of ?? it would be a hook that runs only without a
  // filter.
  const month = DashboardFilters.useThisMonth();
  // A stored filter replaces the month as a whole; a single missing end isn't filled in from it.
  const { fromTime, toTime } = DashboardFilters.useStored('myDashboard') ?? month;
  // Only the two times are picked out, so nothing else in a filter reaches the reports.
  const hours = TimesheetReportNorkQuery.use({ timesheetReportFilter: { fromTime, toTime } });
  const leave = LeaveReportNorkQuery.use({ leaveReportFilter: { fromTime, toTime } });
  // The default of 0 stands in for an undefined field, as when there is no item yet. That zero
  // isn't seen while loading, when the spinner shows, nor after a failure, when Boxes drops its
  // children. Minutes become hours here: 510 reads 8h 30m.
  const hoursBox = (label: string, minutes = 0) => (
    <DashboardBox loading={isLoading(hours)} label={label} content={Duration.minutesToShortString(minutes)} />
  );
  // Days are printed as the plain number, so none reads 0.
  const leaveBox = (label: string, days = 0) => (
    <DashboardBox loading={isLoading(leave)} label={label} content={String(days)} />
  );
  return (
    <DashboardPage filterType="myDashboard" isActive={isActive} queries={[hours, leave]}>
      <Title2 accessibilityRole="header" style={styles.title}>
        {t('company_dashboard_screen.worked_hours.title')}
      </Title2>
      <Boxes query={hours}>
        {hoursBox(t('pending'), hours.item?.workingHoursSubmitted)}
        {hoursBox(t('approved'), hours.item?.workingHoursApproved)}
      </Boxes>
      <Caption1 color="secondaryLabel" style={styles.note}>
        {t('company_dashboard_screen.note')}
      </Caption1>
      <Title2 accessibilityRole="header" style={styles.title}>
        {t('leaves')}
      </Title2>
      <Boxes query={leave}>
        {leaveBox(t('leaves_screen.paid'), leave.item?.paidLeaves)}
        {leaveBox(t('leaves_screen.unpaid'), leave.item?.unpaidLeaves)}
      </Boxes>
    </DashboardPage>
  );
}

/**
 * The side margins are repeated here because the page's content container has only vertical
 * padding.
 */
const styles = StyleSheet.create({
  title: { marginTop: Spacing.s5, marginHorizontal: GridMetrics.marginSize },
  note: { alignSelf: 'flex-end', marginTop: Spacing.s2, marginHorizontal: GridMetrics.marginSize },
});
