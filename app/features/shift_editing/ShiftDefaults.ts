import { constructFrom, isSameDay, startOfHour } from 'date-fns';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { ZonedTime } from '#/core/time/ZonedTime';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { endAfter } from '#/rules/endAfter';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** Minutes after the midnight with which a shift's day begins. */
export type Offsets = readonly [start: number, end: number];

const minute = 60_000;
const minutesPerDay = 1440;

/** Counted by the clock, so that "10 pm to 6 am" holds in the night in which it changes, also where it skips midnight. */
function atOffset(day: Date, minutes: number): Date {
  const moved = constructFrom(day, day);
  moved.setHours(0, minutes, 0, 0);
  return moved;
}

const later = (date: Date, minutes: number) =>
  atOffset(date, date.getHours() * 60 + date.getMinutes() + minutes);

const overnight = ([start, end]: Offsets): Offsets => [start, endAfter(start, end)];

function useWorkspaceOffsets(): Offsets {
  const { shiftStartTimeOffset, shiftEndTimeOffset } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  return overnight([shiftStartTimeOffset, shiftEndTimeOffset]);
}

/** The hours of the shift that was saved last, else the workspace's usual ones. */
function useOffsets(): Offsets {
  const remembered = AppStore.useSelector((state) => state.scheduling.commonShiftTimeOffset);
  const usual = useWorkspaceOffsets();
  return remembered ? overnight(remembered) : usual;
}

const endFor = (startTime: Date, [start, end]: Offsets) => later(startTime, end - start);

/** The times of a new shift, on the zone's clock. `date` is a day of the device's calendar, as the scheduler has it. */
function timesOn(date: Date | undefined, offsets: Offsets, zone: string, now = new Date()) {
  const clock = ZonedTime.utcToZonedTime(now, zone);
  const day = date ? ZonedTime.utcToZonedTime(ZonedTime.zonedTimeToUtc(date, zone), zone) : clock;
  const startTime = isSameDay(day, clock) ? later(startOfHour(clock), 60) : atOffset(day, offsets[0]);
  return { startTime, endTime: endFor(startTime, offsets) };
}

/** The next new shift starts from this one. */
function setCommonShiftTimeOffsetAndBreakDuration(shift: FullShift): void {
  const { dispatch } = AppStoreSetup.store;
  const minutesOf = (time: Date) => Math.floor(ZonedTime.clockTime(time, shift.timezone) / minute);
  const start = minutesOf(shift.startTime) % minutesPerDay;
  const length = minutesOf(shift.endTime) - minutesOf(shift.startTime);
  if (length > 0) dispatch(AppAction.Scheduling.SetCommonShiftTimeOffset([start, start + length]));
  dispatch(AppAction.Scheduling.SetBreakDuration(shift.breakDuration));
  if (!shift.assignee) dispatch(AppAction.Scheduling.SetRequireClaimApproval(shift.requireClaimApproval));
}

/** The hours that the shift form suggests. All are counted on the shift's own clock. */
export const ShiftDefaults = {
  useOffsets,
  useWorkspaceOffsets,
  atOffset,
  endFor,
  timesOn,
  setCommonShiftTimeOffsetAndBreakDuration,
};
