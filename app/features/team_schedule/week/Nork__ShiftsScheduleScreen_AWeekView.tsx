/*
 * Shows one week of the selected schedule as a spinner, a failure, the grid, photos or the
 * explanation of an empty week. AWeekView reads the data once and hands it to WeekContent, which
 * tests these cases in order, each relying on the earlier ones being ruled out. The publish button
 * sits beside that content and gets the same shifts. A pull to refresh has a flag of its own, kept
 * apart from other loading so that what is on the screen stays there meanwhile.
 */
import { memo, use, useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { AppStore } from '#/core/store/AppStore';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { Nork__ShiftsScheduleScreen_EmployeesShifts } from '#/features/team_schedule/grid/Nork__ShiftsScheduleScreen_EmployeesShifts';
import { PublishAllButton } from '#/features/team_schedule/publish/PublishAllButton';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { Nork__ShiftsScheduleScreen_AWeekView_NoShifts } from '#/features/team_schedule/walkthrough/Nork__ShiftsScheduleScreen_AWeekView_NoShifts';
import { FilterDescription } from '#/features/team_schedule/week/FilterDescription';
import { Nork__ShiftsScheduleScreen_SchedulePhotosOnly } from '#/features/team_schedule/week/Nork__ShiftsScheduleScreen_SchedulePhotosOnly';
import { useWeekData, type WeekData } from '#/features/team_schedule/week/useWeekData';
import { WeekFrame } from '#/features/team_schedule/week/WeekFrame';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { ListFooter } from '#/ui/lists/ListFooter';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { QueryFailure } from '#/ui/status/QueryView';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Brings its own day header when given a week. WeekContent leaves the week out, as it already
 * stands inside a WeekFrame and would show the header twice.
 */
function SkeletonLoader({ week }: { week?: Week }) {
  const spinner = <Nork__UI_LoadingSpinner containerStyle={styles.spinner} />;
  return week ? <WeekFrame week={week}>{spinner}</WeekFrame> : spinner;
}

type ContentProps = { week: Week; data: WeekData; pull: () => Promise<void>; refreshing: boolean };

function WeekContent({ week, data, pull, refreshing }: ContentProps) {
  const { users, shifts, leaves, availabilities, schedulePhotos, isPartial, failed, loading } = data;
  const { manuallyAddShiftWeeks } = use(SchedulerWeekContext.context);
  const { createdAt } = CurrentWorkspaceHooks.useCurrentWorkspace();
  // Reduced to a boolean, so going from one filter to another yields the same value here.
  const isFiltered = AppStore.useSelector(
    (state) => SchedulingHooks.shiftFilterSelector(state) !== undefined,
  );
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  const canManageShifts = PolicyHooks.useNorkGeneralPolicy()('Shift_Manage', scheduleId);
  const palette = Theme.useColors();

  // The others may have some.
  if (isPartial && shifts.length === 0) return <SkeletonLoader />;
  // An empty week invites copying another one into it, so it is never shown on a guess.
  if (failed && shifts.length === 0) return <QueryFailure loading={loading} onRetry={data.refetch} />;
  if (!data.isLoaded) return <SkeletonLoader />;

  // A week without shifts still gets the grid if the workspace was created in it, or if it is
  // among the weeks chosen for adding shifts by hand.
  const showsGrid =
    shifts.length > 0 ||
    WeekMonth.Week.includes(week, createdAt) ||
    manuallyAddShiftWeeks.some((other) => WeekMonth.Week.isSameWeek(week, other));

  if (showsGrid || leaves.length > 0) {
    // When a filter leaves no shifts and only leaves have led here, the grid gets neither leaves
    // nor photos, just the preferred working times. With a filter, no shifts and two leaves, for
    // example, `leaves` is passed as an empty list.
    const records =
      showsGrid || !isFiltered
        ? { leaves, availabilities, schedulePhotos }
        : {
            leaves: [],
            availabilities: availabilities.filter(({ type }) => type === 'PREFERRED_WORKING_TIME'),
            schedulePhotos: [],
          };
    // A failure gets this far only along with shifts, so they stay in view with a retry above
    // them. The key gives another schedule a fresh grid, without state from the previous one.
    return (
      <>
        {failed && <ListFooter.Failed onRetry={data.refetch} />}
        <Nork__ShiftsScheduleScreen_EmployeesShifts
          key={scheduleId}
          week={week}
          users={users}
          shifts={shifts}
          {...records}
          isPartial={isPartial}
          refetch={pull}
          refreshing={refreshing}
        />
      </>
    );
  }

  const hasPhotos = schedulePhotos.length > 0;
  // From here on there are neither shifts nor leaves. While loading, photos may still come, so the
  // empty week isn't explained yet. During a pull the scroll view has to stay, because it carries
  // the refresh control.
  if (!hasPhotos && loading && !refreshing) return <SkeletonLoader />;
  return (
    <PageScrollView
      style={{ backgroundColor: hasPhotos ? palette.systemGroupedBackground : palette.systemBackground }}
      contentContainerStyle={hasPhotos ? styles.photos : styles.empty}
      refreshControl={<Nork__UI_RefreshControl refreshing={refreshing} onRefresh={pull} />}
    >
      {hasPhotos ? (
        <Nork__ShiftsScheduleScreen_SchedulePhotosOnly schedulePhotos={schedulePhotos} />
      ) : (
        <Nork__ShiftsScheduleScreen_AWeekView_NoShifts
          week={week}
          isFocused={data.isFocused}
          canManageShifts={canManageShifts}
          refetch={pull}
        />
      )}
    </PageScrollView>
  );
}

/**
 * Over the grid, and not in it: under a filter the published shifts can leave the week empty, and there is still
 * something to say about them.
 */
const PublishDrafts = memo(function PublishDrafts({
  week,
  shifts,
}: Pick<WeekData, 'shifts'> & { week: Week }) {
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  const canManageShifts = PolicyHooks.useNorkGeneralPolicy()('Shift_Manage', scheduleId);
  // Keeps the same array until the shifts change, so the button doesn't get a new prop on every
  // render.
  const draftShifts = useMemo(() => shifts.filter(({ state }) => state === 'DRAFT'), [shifts]);
  // Keyed by schedule, so that nothing the button remembers carries over to another one.
  return canManageShifts && <PublishAllButton key={scheduleId} week={week} draftShifts={draftShifts} />;
});

type Props = {
  week: Week;
  /** Nothing is on its way any more, whether it has arrived or failed. */
  onSettled?: () => void;
};

/** One page of the scheduler: a week of the selected schedule. */
const AWeekView = memo(function AWeekView({ week, onSettled }: Props) {
  const data = useWeekData(week);
  const { loading } = data;
  const [pull, refreshing] = DeviceHooks.usePullToRefresh(data.refetch, loading);
  // Also runs after the first render, so a week that has nothing to load settles at once. It runs
  // again after each later load and whenever the callback changes, so onSettled must bear being
  // called repeatedly.
  useEffect(() => {
    if (!loading) onSettled?.();
  }, [loading, onSettled]);

  // The line in the header is for loading behind visible content. With three shifts on show a
  // refetch lights it; with none, it stays off, and so it does during a pull, which has its own
  // indicator.
  const showsSomething = data.shifts.length > 0 || data.schedulePhotos.length > 0;
  // No publish button while the data is partial, as it would be given only some of the drafts.
  return (
    <WeekFrame week={week} loading={loading && !refreshing && showsSomething}>
      <WeekContent week={week} data={data} pull={pull} refreshing={refreshing} />
      {!data.isPartial && <PublishDrafts week={week} shifts={data.shifts} />}
    </WeekFrame>
  );
});

const styles = StyleSheet.create({
  spinner: { marginTop: 40 },
  photos: { paddingBottom: 40 },
  empty: { flexGrow: 1, paddingVertical: Spacing.s6 },
});

/**
 * Object.assign adds to the memoized component itself and returns it, so the export still renders
 * as a component and also carries these two.
 */
export const Nork__ShiftsScheduleScreen_AWeekView = Object.assign(AWeekView, {
  SkeletonLoader,
  FilterDescription,
});
