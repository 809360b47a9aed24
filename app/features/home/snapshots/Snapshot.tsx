/*
 * Draws the cards of counts for today and for this week, where each row opens the screen behind
 * its number. `counted` turns a count into the value and the active flag that RowItem colours by.
 * The rows for today are the same for every viewer, while those for the week depend on the role.
 * Missing counts are drawn as zeros, so a caller that must tell a failure from a zero has to do so
 * before it mounts a card.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { RowItem } from '#/features/home/snapshots/RowItem';
import { TaskListsRowItem } from '#/features/home/snapshots/TaskListsRowItem';
import type { DateDetailsSectionKey } from '#/features/schedule_views/day/DateDetailsSections';
import type { ThisWeekSnapshot, TodaySnapshot } from '#/graphql/Fragments';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { ShiftState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Theme } from '#/ui/theme/Theme';

function Card({ children }: { children: ReactNode }) {
  return (
    <Nork__UI_TableView.Section
      showHeaderSeparator={false}
      showFooterSeparator={false}
      separatorMarginLeft={0}
      style={styles.section}
      containerStyle={[styles.card, { borderColor: Theme.useColor('separator') }]}
    >
      {children}
    </Nork__UI_TableView.Section>
  );
}

/**
 * 3 gives "3" and active; 0 or undefined gives "0" and inactive.
 */
const counted = (count = 0) => ({ value: String(count), active: count > 0 });

/**
 * Without a state, `states` is undefined, so the week opens with no choice of states instead of an
 * empty list.
 */
const openWeek = (state?: ShiftState) => navigate('SHIFTS_WEEK_DETAILS_SCREEN', { states: state && [state] });

type TodayProps = { todaySnapshot?: TodaySnapshot | null; scrolledToTodaySnapshot: boolean };

function Today({ todaySnapshot: counts, scrolledToTodaySnapshot }: TodayProps) {
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  // The server counts the workspace's day. It is read at the tap: the card may have been on the screen since yesterday.
  function openToday(section: DateDetailsSectionKey) {
    // At 02:00 UTC on 2 March it is still 21:00 on 1 March in New York, so a workspace there opens
    // 1 March, whatever zone the phone is in.
    const day = CalendarDay.toDate(CalendarDay.inZone(new Date(), timezone));
    navigate('SHIFTS_DATE_DETAILS_SCREEN', {
      date: GraphQLScalars.ISO8601DateTime.serialize(day),
      sectionKeys: [section],
    });
  }
  // The empty object keeps the destructuring from throwing while there is no snapshot. 2 of 5
  // lists done reads "2 / 5"; without lists the row reads "0", not "0 / 0". It stays active when
  // all of them are done, since only the total counts.
  const { done = 0, total = 0 } = counts?.checklistAssignments ?? {};
  return (
    <Card>
      <RowItem
        title={t('home_screen.snapshot.currently_clocked_in')}
        icon="ClockApprove"
        {...counted(counts?.currentlyClockedIn)}
        onPress={() => openToday('ON_SHIFT')}
      />
      <RowItem
        title={t('home_screen.snapshot.currently_on_break')}
        icon="PauseCircleIcon"
        {...counted(counts?.currentlyOnBreak)}
        onPress={() => openToday('ON_BREAK')}
      />
      <RowItem
        title={t('home_screen.snapshot.currently_late')}
        icon="ExclamationMarkTriangleIcon"
        {...counted(counts?.currentlyLate)}
        activeColor="red"
        onPress={() => openToday('LATE')}
      />
      <RowItem
        title={t('home_screen.snapshot.time_offs')}
        icon="NoSignIcon"
        {...counted(counts?.timeOffs)}
        onPress={() => openToday('ON_LEAVE')}
      />
      <TaskListsRowItem
        value={total > 0 ? `${done} / ${total}` : '0'}
        active={total > 0}
        scrolledToTodaySnapshot={scrolledToTodaySnapshot}
      />
    </Card>
  );
}

/**
 * An owner sees all rows, a schedule manager those about shifts, and a payroll admin only the
 * timesheets.
 */
function ThisWeek({ thisWeekSnapshot: counts }: { thisWeekSnapshot?: ThisWeekSnapshot | null }) {
  const isOwner = CurrentUserHooks.useIsOwner();
  // The hook stands on the left of `||`, here and in the next line, because the right side is
  // skipped when the left is true. The other way round, an owner's render would call fewer hooks,
  // and React needs the same calls each time.
  const managesShifts = CurrentUserHooks.useIsScheduleManager() || isOwner;
  const keepsPayroll = CurrentUserHooks.useIsPayrollAdmin() || isOwner;
  // Worked out ahead of the rows because its active flag also decides whether the row exists:
  // unlike the other counts, 0 unfinished shifts are not shown.
  const unfinished = counted(counts?.unfinishedShifts);
  return (
    <Card>
      {managesShifts && (
        <RowItem
          title={t('home_screen.snapshot.total_scheduled_shifts')}
          icon="Calendar2Icon"
          {...counted(counts?.scheduledShifts)}
          onPress={() => openWeek()}
        />
      )}
      {managesShifts && (
        <RowItem
          title={t('home_screen.snapshot.awaiting_to_confirm')}
          icon="PersonQuestionMarkIcon"
          {...counted(counts?.assignedShifts)}
          onPress={() => openWeek('ASSIGNED')}
        />
      )}
      {managesShifts && (
        <RowItem
          title={t('home_screen.snapshot.unfilled_open_shifts')}
          icon="SquareQuestionMarkIcon"
          {...counted(counts?.openShifts)}
          onPress={() => openWeek('OPENING')}
        />
      )}
      {managesShifts && unfinished.active && (
        <RowItem
          title={t('home_screen.snapshot.unfinished_shifts')}
          icon="ClockBadgeExclamationMarkIcon"
          {...unfinished}
          activeColor="orange"
          onPress={() => openWeek('UNFINISHED')}
        />
      )}
      {keepsPayroll && (
        <RowItem
          title={t('home_screen.snapshot.pending_timesheets')}
          icon="ClockOutlineIcon"
          {...counted(counts?.pendingTimesheets)}
          onPress={() => navigate('TIMESHEETS_SCREEN', {})}
        />
      )}
    </Card>
  );
}

/**
 * `overflow: 'hidden'` clips the rows to the rounded corners, which their backgrounds would
 * otherwise cover.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: GridMetrics.marginSize },
  card: { borderRadius: 12, borderWidth: StyleSheet.hairlineWidth, overflow: 'hidden' },
});

/** The manager's two cards of counts. */
export const Snapshot = { Today, ThisWeek };
