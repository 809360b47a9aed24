/*
 * Turns the changes that each slice defines into makers of actions, and derives the union of all
 * actions from what those makers return. A new change in a slice therefore joins both without
 * being listed here. The slice names given to `makeActions` must match the cases of the reducer.
 * That file and this one import only types from each other, so neither has to load the other
 * first.
 */
import { ApolloQueueSlice } from '#/core/store/ApolloQueueSlice';
import type { AppStoreState } from '#/core/store/AppReducer';
import { DashboardSlice } from '#/core/store/DashboardSlice';
import { ListFilterSlice } from '#/core/store/ListFilterSlice';
import { NotificationPermissionSlice } from '#/core/store/NotificationPermissionSlice';
import { SchedulerWalkthroughSlice } from '#/core/store/SchedulerWalkthroughSlice';
import { SchedulingSlice } from '#/core/store/SchedulingSlice';
import { SessionSlice } from '#/core/store/SessionSlice';
import { Slice } from '#/core/store/Slice';
import { WalkthroughSlice } from '#/core/store/WalkthroughSlice';

/**
 * Taken out because its payload is itself an action; the maker of the same name below unwraps that
 * payload first. The others pass through as they are.
 */
const { SchedulerWalkthroughAction, ...walkthrough } = Slice.makeActions(
  'Walkthrough',
  WalkthroughSlice.changes,
);
/**
 * The reducer has no case for this name: these actions only reach the state inside a
 * `Walkthrough.SchedulerWalkthroughAction`.
 */
const schedulerTours = Slice.makeActions('SchedulerWalkthrough', SchedulerWalkthroughSlice.changes);

/** One maker for each action: `dispatch(AppAction.Session.SetUser(user))`. */
export const AppAction = {
  Session: Slice.makeActions('Session', SessionSlice.changes),
  ApolloQueue: Slice.makeActions('ApolloQueue', ApolloQueueSlice.changes),
  Scheduling: Slice.makeActions('Scheduling', SchedulingSlice.changes),
  Leaves: Slice.makeActions('Leaves', ListFilterSlice.Leaves.changes),
  Timesheets: Slice.makeActions('Timesheets', ListFilterSlice.Timesheets.changes),
  Dashboard: Slice.makeActions('Dashboard', DashboardSlice.changes),
  Walkthrough: {
    ...walkthrough,
    /** Takes one of `AppAction.SchedulerWalkthrough`. */
    SchedulerWalkthroughAction: ({
      action,
    }: ReturnType<(typeof schedulerTours)[keyof typeof schedulerTours]>) =>
      SchedulerWalkthroughAction(action),
  },
  SchedulerWalkthrough: schedulerTours,
  NotificationPermission: Slice.makeActions('NotificationPermission', NotificationPermissionSlice.changes),
  /** Replaces everything. */
  Rehydrate: (state: AppStoreState) => ({ slice: 'Rehydrate' as const, state }),
};

/**
 * `Rehydrate` is a single maker and not a group, so the union adds it by itself.
 */
type Makers = Omit<typeof AppAction, 'Rehydrate' | 'SchedulerWalkthrough'>;
/**
 * With `never` as the payload, makers match whatever parameters they take.
 */
type MadeBy<Maker> = Maker extends (...payload: never) => infer Action ? Action : never;

export type AppAction =
  | { [Name in keyof Makers]: MadeBy<Makers[Name][keyof Makers[Name]]> }[keyof Makers]
  | ReturnType<typeof AppAction.Rehydrate>;
