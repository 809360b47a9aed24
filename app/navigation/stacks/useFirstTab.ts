import { AppStore } from '#/core/store/AppStore';
import type { RouteName } from '#/navigation/api/Routes';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** Managers begin with the schedule until they have been shown around it. */
function useManagerInitialRouteName(): RouteName {
  const { schedulerWalkthroughState, schedulerAvailabilityWalkthroughState } = AppStore.useSelector(
    (state) => state.walkthrough.schedulerWalkthrough,
  );
  if (schedulerWalkthroughState.currentStep) return 'SCHEDULE_TAB';
  const hasSeenAll =
    schedulerAvailabilityWalkthroughState && !schedulerAvailabilityWalkthroughState.currentStep;
  return hasSeenAll ? 'HOME_TAB' : 'SCHEDULE_TAB';
}

/** The tab in front when the tabs are made. Later changes move nobody. */
export function useFirstTab(): RouteName {
  const forManagers = useManagerInitialRouteName();
  const isOwner = CurrentUserHooks.useIsOwner();
  const isScheduleManager = CurrentUserHooks.useIsScheduleManager();
  return isOwner || isScheduleManager ? forManagers : 'HOME_TAB';
}
