/*
 * Lists what waits for a manager's approval: timesheets, leave requests and shift requests, with a
 * badge for the number pending. The policy decides which rows appear. Each badge is a component of
 * its own that runs its own query and passes the count and the loading state to one shared
 * accessory.
 */
import { StyleSheet, View } from 'react-native';
import { HubRows } from '#/features/home/hub/HubRows';
import { LeaveRequestsNorkQuery, LeaveVariables } from '#/features/leave_requests/LeaveRequestsListQuery';
import { badgeText } from '#/features/messaging/unreadMessages';
import {
  ShiftRequestsNorkQuery,
  ShiftRequestVariables,
} from '#/features/shift_requests/ShiftRequestsListQuery';
import { TimesheetsNorkQuery, TimesheetVariables } from '#/features/timesheets/TimesheetsListQuery';
import { isAwaited } from '#/graphql/isAwaited';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Badge } from '#/ui/status/Nork__UI_Badge';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * The spinner takes the badge's place while loading, and a count of zero, or one that is missing
 * from the result, leaves just the arrow.
 */
function ItemAccessary({ count = 0, loading }: { count?: number; loading: boolean }) {
  return (
    <View style={styles.accessory}>
      {loading && <Nork__UI_LoadingSpinner />}
      {!loading && count > 0 && (
        <Nork__UI_Badge text={badgeText(count)} color="white" backgroundColor="pink" />
      )}
      {Nork__UI_TableView.disclosureIndicator}
    </View>
  );
}

// Each count reads the Pending list itself, so that the list's cache edits reach the badge.

function PendingTimesheetsCountBadge() {
  // What is pending is asked for as of the workspace's today, which may differ from the phone's
  // date.
  const query = TimesheetsNorkQuery.use(
    TimesheetVariables.pending(CurrentWorkspaceHooks.useWorkspaceToday()),
  );
  return <ItemAccessary count={query.result.data?.timesheets.totalCount} loading={isAwaited(query)} />;
}

function PendingLeaveRequestsCountBadge() {
  const me = CurrentUserHooks.useCurrentUser();
  const query = LeaveRequestsNorkQuery.use(LeaveVariables.pending(me.id));
  return <ItemAccessary count={query.result.data?.leaveRequests.totalCount} loading={isAwaited(query)} />;
}

function PendingShiftRequestsCountBadge() {
  const query = ShiftRequestsNorkQuery.use(ShiftRequestVariables.pending());
  return <ItemAccessary count={query.result.data?.shiftRequests.totalCount} loading={isAwaited(query)} />;
}

export function ManagerialSchedulingSection() {
  const can = PolicyHooks.useNorkGeneralPolicy();
  // Either permission shows the row, but its badge asks for `Timesheet_Manage`, so whoever merely
  // oversees timesheets sees the row without a count.
  const hasTimesheets = can('Timesheet_Manage') || can('Timesheet_Oversee');
  // Without this the heading would stand above an empty card.
  if (!hasTimesheets && !can('LeaveRequest_Manage') && !can('Shift_Manage')) return null;
  // Hooks can't be called conditionally, but a component can be left out: a badge that isn't
  // rendered runs no query, so nobody asks here for the count of a list that they may not manage.
  return (
    <HubRows.Section title="awaiting_approval">
      {hasTimesheets && (
        <HubRows.Row
          icon="ClockApprove"
          title="shifts_home_screen.timesheets"
          accessory={can('Timesheet_Manage') ? <PendingTimesheetsCountBadge /> : undefined}
          onPress={() => navigate('TIMESHEETS_SCREEN')}
        />
      )}
      {can('LeaveRequest_Manage') && (
        <HubRows.Row
          icon="CalendarLeaveIcon"
          title="shifts_home_screen.leaves"
          accessory={<PendingLeaveRequestsCountBadge />}
          onPress={() => navigate('LEAVES_SCREEN')}
        />
      )}
      {can('Shift_Manage') && (
        <HubRows.Row
          icon="ArrowLeftArrowRightIcon"
          title="shifts_home_screen.shift_requests"
          accessory={<PendingShiftRequestsCountBadge />}
          onPress={() => navigate('SHIFT_REQUESTS_SCREEN')}
        />
      )}
    </HubRows.Section>
  );
}

const styles = StyleSheet.create({
  accessory: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
});
