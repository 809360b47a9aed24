/*
 * Records how far asking for push messages has come. Each action replaces one field and leaves the
 * others as they are, so setting the flag touches neither the events nor the time of the last
 * request.
 */
import { Slice } from '#/core/store/Slice';

export type NotificationPermissionEvent =
  'firstOpen' | 'publishShift' | 'visitShiftRequest' | 'visitLeaveRequest' | 'visitTimesheet';

/** Whether and why the person was asked for push messages. */
export type NotificationPermissionState = {
  /** Settled in this run: asked, or found granted. */
  requested: boolean;
  data?: { title: string; body: string };
  requestedEvents?: NotificationPermissionEvent[];
  lastRequestedAt?: Date;
};

type State = NotificationPermissionState;

const initialState: State = { requested: false };

export const NotificationPermissionSlice = Slice.make(initialState, {
  ResetRequestedEvents: (state: State) => ({ ...state, requestedEvents: undefined }),
  SetRequested: (state: State, requested: boolean) => ({ ...state, requested }),
  SetData: (state: State, data: { title: string; body: string }) => ({ ...state, data }),
  // Appends without a check for duplicates: the same event added twice stands twice. After a reset
  // the list is undefined, and the next event starts a new one.
  AddRequestedEvent: (state: State, event: NotificationPermissionEvent) => ({
    ...state,
    requestedEvents: [...(state.requestedEvents ?? []), event],
  }),
  SetLastRequestedAt: (state: State, lastRequestedAt: Date) => ({ ...state, lastRequestedAt }),
});
