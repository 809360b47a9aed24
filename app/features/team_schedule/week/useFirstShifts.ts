import { isReference } from '@apollo/client';
import { useEffect, useState } from 'react';
import { ShiftsQuery } from '#/features/shifts/ShiftListOperations';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import type { WeekVariables } from '#/features/team_schedule/WeekVariables';
import { GraphqlCache } from '#/graphql/cache/GraphqlCache';
import { recordsAhead } from '#/graphql/cache/recordsAhead';
import type { User } from '#/graphql/Fragments';
import { GridMetrics } from '#/ui/theme/GridMetrics';

type Variables = ReturnType<typeof WeekVariables.of>['shifts'];

/** With the row of the open shifts they fill the grid, also when nobody has a shift. */
const firstCount = Math.floor((0.75 * GridMetrics.currentScreenHeight) / ScheduleGridMetrics.rowHeight);

/** In milliseconds, between two moments at which a press is answered. */
const sliceLength = 8;

function readFirst(variables: Variables, users: readonly User[]) {
  if (users.length <= firstCount) return undefined;
  const records = recordsAhead(GraphqlCache.cache, ShiftsQuery, variables, 'shifts');
  const laterIds = new Set(users.slice(firstCount).map(({ id }) => `User:${id}`));
  const isLater = ({ stored: { assignee } }: { stored: { assignee?: unknown } }) =>
    isReference(assignee) && laterIds.has(assignee.__ref);
  const shifts = records?.filter((record) => !isLater(record)).map(({ read }) => read());
  if (!records || !shifts?.every((shift) => shift !== undefined)) return undefined;
  return { variables, users: users.slice(0, firstCount), shifts, others: records.filter(isLater) };
}

/**
 * The people and shifts at the top of a cached week, until the others are read: for a large team that takes a phone seconds,
 * in which no press would be answered. Nothing from then on, nor for a week that isn't cached or fits the screen.
 */
export function useFirstShifts(variables: Variables, users: readonly User[]) {
  const [first, setFirst] = useState(() => readFirst(variables, users));
  // Another filter, schedule or team.
  if (first && first.variables !== variables) setFirst(undefined);

  useEffect(() => {
    if (!first) return undefined;
    const others = first.others.values();
    let timer = setTimeout(function readSome() {
      const end = Date.now() + sliceLength;
      do {
        const { value, done } = others.next();
        // Not as a transition: each time one is interrupted, the query would ask the server again.
        if (done) return setFirst(undefined);
        value.read();
      } while (Date.now() < end);
      timer = setTimeout(readSome);
    });
    return () => clearTimeout(timer);
  }, [first]);
  return first;
}
