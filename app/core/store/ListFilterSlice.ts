/*
 * Holds what the leave list and the timesheet list are narrowed to. One generic builder gives both
 * slices the same two actions, so only the filter's type differs. Each action replaces one tab's
 * filter as a whole and keeps the other's.
 */
import { Slice } from '#/core/store/Slice';
import type { LeaveState, TimesheetState } from '#/graphql/schema.generated';

type Named = { id: string; name: string };

export type TeamFilter = {
  employee?: Named & { avatarUrl?: string | null };
  /** ISO 8601 texts. */
  fromTime?: string;
  toTime?: string;
  schedules?: Named[];
};

export type TeamLeaveFilter = TeamFilter & { leaveStates?: LeaveState[]; leaveCategoryIds?: string[] };

export type TeamTimesheetFilter = TeamFilter & {
  timesheetStates?: TimesheetState[];
  referenceObjectTypes?: ('TIME_CARD' | 'LEAVE_REQUEST' | 'NONE')[];
};

/** The filters of a list's two tabs. Absent, the screen's own default holds. */
export type ListFilterState<Filter> = { allFilter?: Filter; pendingFilter?: Filter };

function make<Filter>() {
  type State = ListFilterState<Filter>;
  const initialState: State = {};
  return Slice.make(initialState, {
    // Conditions aren't merged with the filter before, so a caller passes all that should hold.
    // Undefined brings back the default.
    SetAllFilter: (state: State, allFilter: Filter | undefined) => ({ ...state, allFilter }),
    SetPendingFilter: (state: State, pendingFilter: Filter | undefined) => ({ ...state, pendingFilter }),
  });
}

export const ListFilterSlice = { Leaves: make<TeamLeaveFilter>(), Timesheets: make<TeamTimesheetFilter>() };
