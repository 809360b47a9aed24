import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';

const tours = (state: AppStoreState) => state.walkthrough.schedulerWalkthrough;

const schedulerWalkthroughStateSelector = (state: AppStoreState) =>
  tours(state).schedulerWalkthroughState.currentStep;
const blankSchedulerWalkthroughStateSelector = (state: AppStoreState) =>
  tours(state).blankSchedulerWalkthroughState.currentStep;
const schedulerAvailabilityWalkthroughStateSelector = (state: AppStoreState) =>
  tours(state).schedulerAvailabilityWalkthroughState;

/** Absent before the tour has started; without a step once it has ended. */
const useSchedulerAvailabilityWalkthroughState = () =>
  AppStore.useSelector(schedulerAvailabilityWalkthroughStateSelector);

/** Where the scheduler's three tours stand. A tour without a step doesn't show. */
export const SchedulerWalkthroughSelectors = {
  schedulerWalkthroughStateSelector,
  blankSchedulerWalkthroughStateSelector,
  schedulerAvailabilityWalkthroughStateSelector,
  useSchedulerWalkthroughCurrentStep: () => AppStore.useSelector(schedulerWalkthroughStateSelector),
  useBlankSchedulerWalkthroughCurrentStep: () => AppStore.useSelector(blankSchedulerWalkthroughStateSelector),
  useSchedulerAvailabilityWalkthroughState,
  useSchedulerAvailabilityWalkthroughCurrentStep: () =>
    useSchedulerAvailabilityWalkthroughState()?.currentStep,
};
