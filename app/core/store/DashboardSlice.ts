/*
 * Keeps the filters of two dashboards side by side, so that setting one leaves the other alone.
 */
import { Slice } from '#/core/store/Slice';
import type { Schedule } from '#/graphql/fragments/schedules.generated';

export type DashboardFilter = {
  /** ISO 8601 texts. */
  fromTime?: string;
  toTime?: string;
  schedules?: Schedule[];
};

export type DashboardState = {
  overviewDashboardFilter?: DashboardFilter;
  myDashboardFilter?: DashboardFilter;
};

type State = DashboardState;

const initialState: State = {};

export const DashboardSlice = Slice.make(initialState, {
  // Replaces the filter as a whole: a `fromTime` that the new one lacks is gone, and undefined
  // takes the filter away.
  SetOverviewDashboardFilter: (state: State, overviewDashboardFilter: DashboardFilter | undefined) => ({
    ...state,
    overviewDashboardFilter,
  }),
  SetMyDashboardFilter: (state: State, myDashboardFilter: DashboardFilter | undefined) => ({
    ...state,
    myDashboardFilter,
  }),
});
