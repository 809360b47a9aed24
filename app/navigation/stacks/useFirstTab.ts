import { SchedulerWalkthroughSelectors } from '#/features/team_schedule/walkthrough/SchedulerWalkthroughSelectors';
import type { RouteName } from '#/navigation/api/Routes';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** Managers begin with the schedule until they have been shown around it. */
function useManagerInitialRouteName(): RouteName {
  const step = SchedulerWalkthroughSelectors.useSchedulerWalkthroughCurrentStep();
  const lastTour = SchedulerWalkthroughSelectors.useSchedulerAvailabilityWalkthroughState();
  const hasSeenAll = !step && lastTour && !lastTour.currentStep;
  return hasSeenAll ? 'HOME_TAB' : 'SCHEDULE_TAB';
}

/** The tab in front when the tabs are made. Later changes move nobody. */
export function useFirstTab(): RouteName {
  const forManagers = useManagerInitialRouteName();
  const isOwner = CurrentUserHooks.useIsOwner();
  const isScheduleManager = CurrentUserHooks.useIsScheduleManager();
  return isOwner || isScheduleManager ? forManagers : 'HOME_TAB';
}
