import { addHours } from 'date-fns';
import { ArrayEx } from '#/core/ArrayEx';
import { CalendarDay } from '#/core/time/CalendarDay';
import {
  type AvailabilityDate,
  type DayWindow,
  type LeaveDate,
  ScheduleDays,
} from '#/features/shifts/sections/ScheduleDays';
import type {
  Availability,
  CompactChecklistAssignment,
  FullShiftRequest,
  FullTimeCard,
  LeaveRequest,
  Shift,
  ThisWeekSnapshot,
  TodaySnapshot,
} from '#/graphql/Fragments';
import { overtime } from '#/rules/overtime';
import { isOpenByClock, nearestOpen } from '#/rules/stateByClock';

export type HomeSectionKey =
  | 'CurrentTimeCard'
  | 'UpcommingShift'
  | 'ReceivedRequests'
  | 'TodaySnapshot'
  | 'ThisWeekSnapshot'
  | 'PendingSyncShifts'
  | 'ChecklistAssignments'
  | 'Schedule'
  | 'SentRequests';

export type HomeRequest =
  { tag: 'LeaveRequest'; record: LeaveRequest } | { tag: 'ShiftRequest'; record: FullShiftRequest };

export type HomeScheduleEntry = { id: string; date: Date } & (
  | { tag: 'Shift'; shift: Shift }
  | ({ tag: 'ApprovedLeave' } & LeaveDate)
  | ({ tag: 'Unavailability' } & AvailabilityDate)
);

/** `id` is the row's key within its section. */
export type HomeListItem = { id: string } & (
  | { tag: 'CurrentTimeCardItem'; timeCard?: FullTimeCard }
  | { tag: 'UpcomingShiftItem'; shift?: Shift }
  | { tag: 'ReceivedRequestItem' | 'SentRequestItem'; request: HomeRequest }
  | { tag: 'PendingSyncShiftItem' | 'ScheduleItem'; entries: HomeScheduleEntry[] }
  | { tag: 'TodayChecklistAssignments'; assignments?: readonly CompactChecklistAssignment[] }
  | { tag: 'TodaySnapshotItem'; snapshot?: TodaySnapshot }
  | { tag: 'ThisWeekSnapshotItem'; snapshot?: ThisWeekSnapshot }
);

/** Why a section can't say yet what there is. */
export type Unloaded = { state: 'loading' } | { state: 'failed'; retry: () => void };

export type HomeSection = { sectionData: HomeSectionKey; data: readonly HomeListItem[]; unloaded?: Unloaded };

const isIn = (states: readonly string[]) => (record: { state: string }) => states.includes(record.state);

/** Whether the time has come to work this shift, which its assignee has accepted. */
const isOpen = (shift: Shift, now: Date) => shift.state !== 'ASSIGNED' && isOpenByClock(shift, now);

/**
 * Work without a shift, for the first card. On a break it gives way to a shift that is worked, or open. A punch doesn't
 * refetch the list of open time cards, so a finished one may still be in it.
 */
function currentTimeCard(timeCards: readonly FullTimeCard[], shift: Shift | undefined, now: Date) {
  const isDue = shift && (shift.state === 'ON_SHIFT' || isOpen(shift, now));
  const states = isDue ? ['CLOCKED_IN'] : ['READY', 'CLOCKED_IN', 'CLOCKED_OUT'];
  return timeCards
    .filter(({ shiftId, punches }) => !shiftId && !overtime.isForgotten({ shift: undefined, punches }, now))
    .find(isIn(states));
}

/** In milliseconds, how far somebody is from a shift that they may be at, or come for. */
function distanceTo({ state, startTime, endTime }: Shift, now: Date): number {
  if (state === 'ON_SHIFT') return Math.max(0, +now - +endTime);
  // A late meal is a break until the shift's end. Only then have they left.
  if (state === 'ON_BREAK') return now < endTime ? 0 : +addHours(now, 1) - +endTime;
  return Math.abs(+startTime - +now);
}

/**
 * The shift for the first card. It shows what somebody is at: the clock that they started last, or to whoever comes the
 * shift that begins nearest. Otherwise it shows what comes next, and what they seem to have left behind only if nothing
 * else is due today.
 */
function upcomingShift(
  shifts: readonly Shift[],
  timeCards: readonly FullTimeCard[],
  now: Date,
): Shift | undefined {
  const isAhead = ({ endTime }: Shift) => endTime > now;
  const dayOf = (time: Date, { timezone }: Shift) => CalendarDay.inZone(time, timezone);
  const isDueToday = (shift: Shift) => isAhead(shift) && dayOf(shift.startTime, shift) <= dayOf(now, shift);
  const isToday = (shift: Shift) => dayOf(shift.startTime, shift) === dayOf(now, shift);
  const punchesOf = (shift: Shift) =>
    timeCards.find(({ shiftId }) => shiftId === shift.id)?.punches ?? [
      { punchType: 'CLOCK_IN', atTime: shift.startTime },
    ];
  const others = shifts.filter(overtime.mayBeElsewhere);
  const started = shifts.filter(isIn(['ON_SHIFT', 'ON_BREAK'])).reverse();
  const begun = started.filter(
    (shift) => !overtime.isForgotten({ shift, punches: punchesOf(shift), others }, now),
  );
  const accepted = shifts.filter(isIn(['CONFIRMED', 'READY', 'LATE']));
  const next = nearestOpen(accepted, now);
  // Whoever would have worked it on the clock that still runs, if they left now, doesn't come for it any more.
  const leaving = { punchType: 'CLOCK_OUT', atTime: now };
  const isWorked = (due: Shift) =>
    begun.some((shift) => overtime.isWorkedOn({ shift, punches: [...punchesOf(shift), leaving] }, due));
  const [nearest] = [...begun, ...(next && !isWorked(next) ? [next] : [])].sort(
    (one, other) => distanceTo(one, now) - distanceTo(other, now),
  );
  return (
    nearest ??
    accepted.find(isDueToday) ??
    shifts.filter(isIn(['ASSIGNED'])).find(isDueToday) ??
    // Their next shift may have been taken away from them while they worked it on this clock.
    started.find(isToday) ??
    accepted.find((shift) => isAhead(shift) || isToday(shift))
  );
}

/** A request that was decided on this phone leaves before its list is refetched. */
function requestItems(
  tag: 'ReceivedRequestItem' | 'SentRequestItem',
  leaves: readonly LeaveRequest[],
  shiftRequests: readonly FullShiftRequest[],
): HomeListItem[] {
  const requests: HomeRequest[] = [
    ...leaves.filter(isIn(['SUBMITTED'])).map((record) => ({ tag: 'LeaveRequest' as const, record })),
    ...shiftRequests
      .filter(isIn(['PENDING', 'ACCEPTED']))
      .map((record) => ({ tag: 'ShiftRequest' as const, record })),
  ];
  return requests.map((request) => ({ tag, id: request.record.id, request }));
}

function shiftEntry(shift: Shift): HomeScheduleEntry {
  const date = CalendarDay.toDate(CalendarDay.inZone(shift.startTime, shift.timezone));
  return { tag: 'Shift', id: shift.id, date, shift };
}

const byDay = (tag: 'PendingSyncShiftItem' | 'ScheduleItem', all: HomeScheduleEntry[]): HomeListItem[] =>
  ArrayEx.groupBy(all, ({ date }) => CalendarDay.of(date)).map(([id, entries]) => ({ tag, id, entries }));

const pendingSyncItems = (shifts: readonly Shift[]) => byDay('PendingSyncShiftItem', shifts.map(shiftEntry));

const scheduleItems = (
  shifts: readonly Shift[],
  leaves: readonly LeaveRequest[],
  availabilities: readonly Availability[],
  week: DayWindow,
) =>
  byDay('ScheduleItem', [
    ...shifts.map(shiftEntry),
    ...ScheduleDays.leaveDates(leaves, week).map(
      (entry): HomeScheduleEntry => ({ tag: 'ApprovedLeave', id: entry.leave.id, ...entry }),
    ),
    ...ScheduleDays.availabilityDates(availabilities, week).map(
      (entry): HomeScheduleEntry => ({ tag: 'Unavailability', id: entry.availability.id, ...entry }),
    ),
  ]);

/** Turns records into the items of the home's list. */
export const HomeSections = { currentTimeCard, upcomingShift, requestItems, pendingSyncItems, scheduleItems };
