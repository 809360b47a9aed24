/*
 * Keeps the current step of three guided tours. The two makers below build a reducer for a tour's
 * key, so that all the tours end and move on in the same way without touching one another.
 */
import { Slice } from '#/core/store/Slice';

/** A tour without a step has ended. */
type TourState = { currentStep?: string };

/** The schedule grid's guided tours. The availability tour is absent until it is started. */
export type SchedulerWalkthroughState = {
  blankSchedulerWalkthroughState: TourState;
  schedulerWalkthroughState: TourState;
  schedulerAvailabilityWalkthroughState?: TourState;
};

const initialState: SchedulerWalkthroughState = {
  blankSchedulerWalkthroughState: { currentStep: 'manuallyAddShift' },
  schedulerWalkthroughState: { currentStep: 'blankCell' },
};

/**
 * Leaves an empty record and not an absent one. For the availability tour that tells an ended tour
 * from one that was never started.
 */
const end = (tour: keyof SchedulerWalkthroughState) => (state: SchedulerWalkthroughState) => ({
  ...state,
  [tour]: {},
});

/**
 * Takes any text as the step and doesn't ask whether the tour has ended, so setting a step starts
 * an ended tour again.
 */
const setStep =
  (tour: keyof SchedulerWalkthroughState) => (state: SchedulerWalkthroughState, currentStep: string) => ({
    ...state,
    [tour]: { currentStep },
  });

export const SchedulerWalkthroughSlice = Slice.make(initialState, {
  EndBlankSchedulerWalkthrough: end('blankSchedulerWalkthroughState'),
  EndSchedulerWalkthrough: end('schedulerWalkthroughState'),
  EndSchedulerAvailabilityWalkthrough: end('schedulerAvailabilityWalkthroughState'),
  SetBlankSchedulerWalkthroughStep: setStep('blankSchedulerWalkthroughState'),
  SetSchedulerWalkthroughStep: setStep('schedulerWalkthroughState'),
  SetSchedulerAvailabilityWalkthroughStep: setStep('schedulerAvailabilityWalkthroughState'),
});
