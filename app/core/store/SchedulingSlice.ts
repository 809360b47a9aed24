import { Slice } from '#/core/store/Slice';
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { LeaveRequest } from '#/graphql/fragments/leave.generated';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { CreateShiftInput, ShiftState } from '#/graphql/schema.generated';

/** A cell of the schedule grid: a person's day, or without a person the open shifts of the day. */
type SchedulerCell = {
  date: Date;
  employee?: User;
  leaves: LeaveRequest[];
  availabilities: Availability[];
  /** Always empty: the sheet shows none. */
  shifts: Shift[];
};

type SchedulerFilter = {
  group?: Group;
  shiftStates?: ShiftState[];
  /** The first and the last instant of a week, as ISO 8601 texts. */
  timeRange?: [first: string, last: string];
};

/** A founder's first shift, as it was last sent. Its id is unknown while no answer has come. */
export type FirstShift = { input: CreateShiftInput; id?: string; isPublished?: boolean };

export type PublishShiftType = 'NOTIFY_AND_REQUIRE_CONFIRMATION' | 'NOTIFY_ONLY' | 'NO_NOTIFY';

export type SchedulingState = {
  /** What the open bottom sheet of the grid shows. */
  bottomSheetData?: SchedulerCell;
  selectedSchedule?: Schedule;
  /** Takes the place of the selected one in a moment. */
  pickedSchedule?: Schedule;
  filter?: SchedulerFilter;
  publishShiftType?: PublishShiftType;
  /** What the next new shift starts from: minutes since the start of its day, minutes of break, and so on. */
  commonShiftTimeOffset?: [start: number, end: number];
  breakDuration?: number;
  requireClaimApproval?: boolean;
  firstShift?: FirstShift;
};

type State = SchedulingState;

const initialState: State = { publishShiftType: 'NOTIFY_AND_REQUIRE_CONFIRMATION' };

export const SchedulingSlice = Slice.make(initialState, {
  SetBottomSheetData: (state: State, bottomSheetData: SchedulerCell | undefined) => ({
    ...state,
    bottomSheetData,
  }),
  /** A filter without a condition is none. An empty list of states is no condition. */
  SetFilter: (state: State, filter: SchedulerFilter | undefined) => ({
    ...state,
    filter: filter?.group || filter?.shiftStates?.length || filter?.timeRange ? filter : undefined,
  }),
  SetSelectedSchedule: (state: State, selectedSchedule: Schedule | undefined) => ({
    ...state,
    selectedSchedule,
    // A refreshed copy of the one before doesn't end the change.
    pickedSchedule: state.pickedSchedule === selectedSchedule ? undefined : state.pickedSchedule,
  }),
  SetPickedSchedule: (state: State, pickedSchedule: Schedule) => ({ ...state, pickedSchedule }),
  SetPublishShiftType: (state: State, publishShiftType: PublishShiftType) => ({ ...state, publishShiftType }),
  SetCommonShiftTimeOffset: (state: State, commonShiftTimeOffset: [start: number, end: number]) => ({
    ...state,
    commonShiftTimeOffset,
  }),
  SetBreakDuration: (state: State, breakDuration: number) => ({ ...state, breakDuration }),
  SetRequireClaimApproval: (state: State, requireClaimApproval: boolean) => ({
    ...state,
    requireClaimApproval,
  }),
  SetFirstShift: (state: State, firstShift: FirstShift | undefined) => ({ ...state, firstShift }),
});
