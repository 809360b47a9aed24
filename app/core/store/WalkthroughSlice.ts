/*
 * Remembers which hints are done with, and holds the state of the schedule grid's tours inside its
 * own. Most actions are a fixed change made by one helper. The others take a payload: one replaces
 * the join code's pair, and one hands an action on to the nested slice.
 */
import {
  SchedulerWalkthroughSlice,
  type SchedulerWalkthroughState,
} from '#/core/store/SchedulerWalkthroughSlice';
import { Slice, type SliceAction } from '#/core/store/Slice';

/** Which one-time hints were seen or dismissed on this device. */
export type WalkthroughState = {
  /**
   * The viewed flags start false and the show flags true. Their actions move them one way only, so
   * a hint that is done with stays so.
   */
  viewedCreateGroupColorButton: boolean;
  viewedTimesheetItemSwipeButton: boolean;
  viewedShiftItemSwipeButton: boolean;
  showPositionDescription: boolean;
  showJobSiteDescription: boolean;
  showScheduleDescription: boolean;
  showChecklistDescription: boolean;
  showMessageBoardDescription: boolean;
  schedulerWalkthrough: SchedulerWalkthroughState;
  /** How often the hint was shown, and when last, as ISO 8601 text. */
  joinCodeWalkthrough: [count: number, lastShownAt: string | undefined];
  viewedPublishShiftsButton: boolean;
  /**
   * Absent until it is marked, which reads as not viewed.
   */
  viewedTasksInstruction?: boolean;
  viewedMessageBoardInstruction?: boolean;
};

const initialState: WalkthroughState = {
  viewedCreateGroupColorButton: false,
  viewedTimesheetItemSwipeButton: false,
  viewedShiftItemSwipeButton: false,
  showPositionDescription: true,
  showJobSiteDescription: true,
  showScheduleDescription: true,
  showChecklistDescription: true,
  showMessageBoardDescription: true,
  schedulerWalkthrough: SchedulerWalkthroughSlice.initialState,
  joinCodeWalkthrough: [0, undefined],
  viewedPublishShiftsButton: false,
};

/**
 * The change is fixed when the slice is made, so these actions need no payload. Doing one twice
 * gives equal values in a new record.
 */
const set = (change: Partial<WalkthroughState>) => (state: WalkthroughState) => ({ ...state, ...change });

export const WalkthroughSlice = Slice.make(initialState, {
  MarkCreateGroupColorButtonViewed: set({ viewedCreateGroupColorButton: true }),
  MarkTimesheetItemSwipeButtonViewed: set({ viewedTimesheetItemSwipeButton: true }),
  MarkShiftItemSwipeButtonViewed: set({ viewedShiftItemSwipeButton: true }),
  HidePositionDescription: set({ showPositionDescription: false }),
  HideJobSiteDescription: set({ showJobSiteDescription: false }),
  HideScheduleDescription: set({ showScheduleDescription: false }),
  HideChecklistDescription: set({ showChecklistDescription: false }),
  HideMessageBoardDescription: set({ showMessageBoardDescription: false }),
  MarkPublishShiftsButtonViewed: set({ viewedPublishShiftsButton: true }),
  MarkTasksInstructionViewed: set({ viewedTasksInstruction: true }),
  MarkMessageBoardInstructionViewed: set({ viewedMessageBoardInstruction: true }),
  // Doesn't count by itself: the caller passes the new pair, such as a count of 1 with its time
  // after the initial 0 and undefined.
  SetJoinCodeWalkthrough: (
    state: WalkthroughState,
    joinCodeWalkthrough: WalkthroughState['joinCodeWalkthrough'],
  ) => ({ ...state, joinCodeWalkthrough }),
  // The payload is itself an action of the nested slice. With the name EndSchedulerWalkthrough,
  // for example, that slice empties its schedulerWalkthroughState, and the result takes the old
  // record's place here.
  SchedulerWalkthroughAction: (
    state: WalkthroughState,
    action: SliceAction<typeof SchedulerWalkthroughSlice.changes>,
  ) => ({
    ...state,
    schedulerWalkthrough: SchedulerWalkthroughSlice.reduce(state.schedulerWalkthrough, action),
  }),
});
