/*
 * Loads the schedules that the given kind of screen may offer, keeps one of them selected in the
 * store, and shows the weeks of that selection. The selection travels through the store: an effect
 * writes it once the list has arrived, and the weeks read its id and wait under a skeleton until
 * there is one. Tours wrap the same weeks, and the sheet for a pressed cell sits beside them.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { WeekMonth } from '#/core/time/WeekMonth';
import { EmptySchedule } from '#/features/shifts/EmptySchedule';
import { Nork__ShiftsScheduleScreen_BottomSheet } from '#/features/team_schedule/cell_sheet/Nork__ShiftsScheduleScreen_BottomSheet';
import type { SchedulerKind } from '#/features/team_schedule/SchedulerButtons';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { Nork__ShiftsScheduleScreen_AWeekView_AvailabilityWalkthrough } from '#/features/team_schedule/walkthrough/Nork__ShiftsScheduleScreen_AWeekView_AvailabilityWalkthrough';
import { Nork__ShiftsScheduleScreen_AWeekView_Walkthrough } from '#/features/team_schedule/walkthrough/Nork__ShiftsScheduleScreen_AWeekView_Walkthrough';
import { SchedulerWalkthroughSelectors } from '#/features/team_schedule/walkthrough/SchedulerWalkthroughSelectors';
import { Nork__ShiftsScheduleScreen_AWeekView } from '#/features/team_schedule/week/Nork__ShiftsScheduleScreen_AWeekView';
import { TeamShiftsContent } from '#/features/team_schedule/week/WeekPager';
import type { Schedule } from '#/graphql/Fragments';
import { SchedulesNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { QueryView } from '#/ui/status/QueryView';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/**
 * Keeps one of the listed schedules selected. The managers' and the members' screen list different ones and share the
 * selection, so only the screen in front does it.
 */
function useKeepSelection(schedules: readonly Schedule[] | undefined) {
  // The effect reads the store directly, so a change of the selection alone doesn't run it again;
  // a new list or a return to the front does.
  const store = AppStore.useStore();
  const isInFront = useIsFocused();
  useEffect(() => {
    // An undefined list means that it is still loading, which must not count as empty: that would
    // drop the selection.
    if (!schedules || !isInFront) return;
    const stored = SchedulingHooks.selectedScheduleSelector(store.getState());
    // With 7 stored and the list 3, 7, where 3 is the default, 7 stays. If 7 is no longer listed,
    // 3 is taken, and without a default the first one. An empty list gives undefined, which clears
    // the selection.
    const schedule =
      schedules.find(({ id }) => id === stored?.id) ?? schedules.find((one) => one.default) ?? schedules[0];
    // Compared by identity, not by id, so a reloaded schedule replaces its older copy in the
    // store, while an unchanged one causes no dispatch.
    if (schedule !== stored) store.dispatch(AppAction.Scheduling.SetSelectedSchedule(schedule));
  }, [schedules, isInFront, store]);
}

/** The tour of availability comes on a visit after the scheduler's own has ended. */
function useStartAvailabilityTour() {
  const dispatch = AppStore.useDispatch();
  const step = SchedulerWalkthroughSelectors.useSchedulerWalkthroughCurrentStep();
  const tour = SchedulerWalkthroughSelectors.useSchedulerAvailabilityWalkthroughState();
  // Only the first render decides. If the scheduler's tour ends while this screen stays mounted,
  // `isDue` remains false and the second tour waits for the next mount.
  const [isDue] = useState(!step && !tour);
  useEffect(() => {
    const start = AppAction.SchedulerWalkthrough.SetSchedulerAvailabilityWalkthroughStep('leave');
    if (isDue) dispatch(AppAction.Walkthrough.SchedulerWalkthroughAction(start));
  }, [isDue, dispatch]);
}

function Weeks() {
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  // Asked for the selected schedule and not in general, since the right to manage can differ from
  // one schedule to the next.
  const canManage = PolicyHooks.useNorkGeneralPolicy()('Shift_Manage', scheduleId);
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  const step = SchedulerWalkthroughSelectors.useSchedulerWalkthroughCurrentStep();
  const availabilityStep = SchedulerWalkthroughSelectors.useSchedulerAvailabilityWalkthroughCurrentStep();

  // The list can be there one render before the effect in `useKeepSelection` has stored a
  // selection.
  if (!scheduleId)
    return <Nork__ShiftsScheduleScreen_AWeekView.SkeletonLoader week={WeekMonth.Week.make(today)} />;
  // The scheduler's tour takes precedence if both have a step. Each of these returns puts a
  // different component at this place, so starting or ending a tour mounts the weeks anew.
  if (canManage && step)
    return (
      <Nork__ShiftsScheduleScreen_AWeekView_Walkthrough>
        <TeamShiftsContent />
      </Nork__ShiftsScheduleScreen_AWeekView_Walkthrough>
    );
  // Members never see a tour here, even though the step is set in the store for them too.
  if (canManage && availabilityStep)
    return (
      <Nork__ShiftsScheduleScreen_AWeekView_AvailabilityWalkthrough>
        <TeamShiftsContent />
      </Nork__ShiftsScheduleScreen_AWeekView_AvailabilityWalkthrough>
    );
  return <TeamShiftsContent />;
}

/** The body of the scheduler, for managers and for members: the selected schedule's weeks, or a tour in their place. */
export function TeamShifts({ type_ }: { type_: SchedulerKind }) {
  // The kind narrows the query to the schedules managed or belonged to, which is why the two
  // screens get different lists.
  const scheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable()(type_);
  const query = SchedulesNorkQuery.use({ filter: { scheduleIds } });
  // `items` counts only once there is data; until then the hook gets undefined and leaves the
  // stored selection alone.
  useKeepSelection(query.result.data && query.items);
  useStartAvailabilityTour();
  const isLeaving = AppStore.useSelector((state) => state.scheduling.pickedSchedule !== undefined);
  // Both screens can be open at once, and the store holds the sheet of only one.
  const isInFront = useIsFocused();
  return (
    <View style={NorkStyles.flex}>
      <QueryView
        query={query}
        showsBar={false}
        empty={
          <EmptySchedule
            headline={t('form.schedule_select.empty.title')}
            body={t('form.schedule_select.empty.body')}
          />
        }
      >
        {/* A press in the old weeks would be meant for the schedule that was just picked. */}
        <View style={NorkStyles.flex} pointerEvents={isLeaving ? 'none' : 'auto'}>
          <Weeks />
        </View>
      </QueryView>
      {isInFront && <Nork__ShiftsScheduleScreen_BottomSheet />}
    </View>
  );
}
