/*
 * Holds the shape of the whole state, its default and the reducer that sends each action to the
 * slice it names. A slice sees only its own part and the inner action, and the other parts stay
 * the same objects. The session is the exception: when the person or the workspace changes, other
 * slices are reset along with it. All of it is free of in-place changes, which lets readers
 * compare by identity.
 */
import { ApolloQueueSlice, type ApolloQueueState } from '#/core/store/ApolloQueueSlice';
import type { AppAction } from '#/core/store/AppAction';
import { DashboardSlice, type DashboardState } from '#/core/store/DashboardSlice';
import {
  ListFilterSlice,
  type ListFilterState,
  type TeamLeaveFilter,
  type TeamTimesheetFilter,
} from '#/core/store/ListFilterSlice';
import {
  NotificationPermissionSlice,
  type NotificationPermissionState,
} from '#/core/store/NotificationPermissionSlice';
import { SchedulingSlice, type SchedulingState } from '#/core/store/SchedulingSlice';
import { SessionSlice, type SessionState } from '#/core/store/SessionSlice';
import { WalkthroughSlice, type WalkthroughState } from '#/core/store/WalkthroughSlice';

/** Everything the application remembers by itself. What the server knows lies in the GraphQL cache instead. */
export type AppStoreState = {
  session: SessionState;
  /**
   * Outlives a change of person, since each queued operation names its own user and workspace.
   */
  apolloQueue: ApolloQueueState;
  scheduling: SchedulingState;
  leaves: ListFilterState<TeamLeaveFilter>;
  timesheets: ListFilterState<TeamTimesheetFilter>;
  dashboard: DashboardState;
  walkthrough: WalkthroughState;
  notificationPermission: NotificationPermissionState;
};

/**
 * Also the source of the blank slices that `reduceSession` puts in for the next person.
 */
const defaultState: AppStoreState = {
  session: SessionSlice.initialState,
  apolloQueue: ApolloQueueSlice.initialState,
  scheduling: SchedulingSlice.initialState,
  leaves: ListFilterSlice.Leaves.initialState,
  timesheets: ListFilterSlice.Timesheets.initialState,
  dashboard: DashboardSlice.initialState,
  walkthrough: WalkthroughSlice.initialState,
  notificationPermission: NotificationPermissionSlice.initialState,
};

function reduceSession(state: AppStoreState, session: SessionState): AppStoreState {
  // Without a new session the whole state stays the same object.
  if (session === state.session) return state;
  // Compared by id, so a user who is loaded again with another name keeps drafts and filters. With
  // nobody before and after, both are undefined and count as the same.
  const isSamePerson = session.user?.id === state.session.user?.id;
  const isSameWorkspace = session.workspace?.id === state.session.workspace?.id;
  if (isSamePerson && isSameWorkspace) return { ...state, session };
  // Rights, schedules, drafts and filters of one person or company are nothing for the next.
  const { scheduling, leaves, timesheets, dashboard } = defaultState;
  // Going from nobody to "user1" is a change too, so abilities that are set before the user and
  // the workspace are lost. The queue, the walkthrough and the notification permission come
  // through with `...state`.
  return {
    ...state,
    session: { ...session, abilities: undefined, unsentMessages: undefined, sentChanges: undefined },
    scheduling,
    leaves,
    timesheets,
    dashboard,
  };
}

function appReducer(state: AppStoreState, action: AppAction): AppStoreState {
  // The cases cover the whole union and there is no default, so a new slice needs a case here.
  switch (action.slice) {
    case 'Session':
      return reduceSession(state, SessionSlice.reduce(state.session, action.action));
    case 'ApolloQueue':
      return { ...state, apolloQueue: ApolloQueueSlice.reduce(state.apolloQueue, action.action) };
    case 'Scheduling':
      return { ...state, scheduling: SchedulingSlice.reduce(state.scheduling, action.action) };
    case 'Leaves':
      return { ...state, leaves: ListFilterSlice.Leaves.reduce(state.leaves, action.action) };
    case 'Timesheets':
      return { ...state, timesheets: ListFilterSlice.Timesheets.reduce(state.timesheets, action.action) };
    case 'Dashboard':
      return { ...state, dashboard: DashboardSlice.reduce(state.dashboard, action.action) };
    case 'Walkthrough':
      return { ...state, walkthrough: WalkthroughSlice.reduce(state.walkthrough, action.action) };
    case 'NotificationPermission':
      return {
        ...state,
        notificationPermission: NotificationPermissionSlice.reduce(
          state.notificationPermission,
          action.action,
        ),
      };
    case 'Rehydrate':
      // Nothing is merged with the defaults and nothing is reset: the given state must hold every
      // slice.
      return action.state;
  }
}

export const AppReducer = { appReducer, defaultState };
