import type { ApolloCache, ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { CachedList } from '#/graphql/cache/CachedList';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import type { ShiftFilter } from '#/graphql/schema.generated';

type Listed = Pick<
  Shift,
  '__typename' | 'id' | 'state' | 'startTime' | 'endTime' | 'timezone' | 'assignee' | 'group' | 'schedule'
>;

type Period = Pick<Shift, 'startTime' | 'endTime' | 'timezone'>;

const hasId = (wanted: readonly string[] | null | undefined, record: { id: string } | null) =>
  !wanted || wanted.includes(record?.id ?? 'NULL');

/** Bounds on the edge of a UTC day are calendar days, which count on the shift's own clock. */
function touches({ startTime, endTime, timezone }: Period, from?: string | null, to?: string | null) {
  const last = new Date(Math.max(+endTime - 1, +startTime));
  const isBefore = from?.endsWith('T00:00:00.000Z')
    ? CalendarDay.inZone(last, timezone) < from.slice(0, 10)
    : from && +last < Date.parse(from);
  const isAfter = to?.endsWith('T23:59:59.999Z')
    ? CalendarDay.inZone(startTime, timezone) > to.slice(0, 10)
    : to && +startTime >= Date.parse(to);
  return !isBefore && !isAfter;
}

/** Whoever still works past the planned end is there until now, also when another day has begun. */
function periodOf({ startTime, endTime, timezone, state }: Listed): Period {
  const isAtWork = state === 'ON_SHIFT' || state === 'ON_BREAK';
  return { startTime, endTime: isAtWork ? new Date(Math.max(+endTime, Date.now())) : endTime, timezone };
}

/** Whether the server would list the shift under this filter. */
function matches(filter: ShiftFilter | null | undefined, shift: Listed): boolean {
  const { _or, ...own } = filter ?? {};
  if (_or?.some((alternative) => matches(alternative, shift))) return true;
  if (_or?.length && Object.values(own).every((value) => value === null || value === undefined)) return false;
  return (
    hasId(own.scheduleIds, shift.schedule) &&
    hasId(own.groupIds, shift.group) &&
    hasId(own.userIds, shift.assignee) &&
    (!own.shiftStates?.length || (own.shiftStates as readonly string[]).includes(shift.state)) &&
    touches(periodOf(shift), own.fromTime, own.toTime)
  );
}

function put(cache: ApolloCache, changed: Listed | readonly Listed[] | null | undefined): void {
  const shifts = [changed ?? []].flat();
  CachedList.place<{ filter?: ShiftFilter }, Listed>(cache, 'shifts', shifts, {
    belongs: ({ filter }, shift) => matches(filter, shift),
    orderBy: 'startTime',
  });
}

const remove = (cache: ApolloCache, ids: string | readonly string[]) =>
  CachedList.all(cache, 'shifts').remove(ids);

const reload = (client: ApolloClient) => CachedList.reload(client, 'shifts');

function useReload(): () => Promise<void> {
  const client = useApolloClient();
  return useCallback(() => reload(client), [client]);
}

/**
 * Keeps every cached list of shifts right after a change: the scheduler's weeks, a day, a person's shifts, open shifts.
 *
 *     const reload = ShiftLists.useReload();
 *     UpdateShiftNorkMutation.use({
 *       update(cache, data, { input }) {
 *         ShiftLists.put(cache, data.updateShift?.result);
 *         if (changesSeries(input)) reload();
 *       },
 *     });
 */
export const ShiftLists = {
  /** Created or changed shifts, as a mutation returns them, join the lists whose filter they pass and leave the rest. */
  put,
  remove,
  /** For a change of more shifts than the answer holds: a series, or copies. */
  useReload,
  matches,
  touches,
};
