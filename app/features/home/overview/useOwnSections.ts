/*
 * Turns the person's own queries into the list sections that both homes share, and tells a missing
 * answer from an empty one. useOwnSections runs the queries, picks the upcoming shift and then the
 * current time card by the clock, and lets these two decide the first section. Sections that
 * depend on a query carry the state from useUnloaded, where undefined means that the answer is
 * there. Each section is memoized, so the homes can build stable arrays from them.
 */
import { useMemo, useState } from 'react';
import { ClockHooks } from '#/core/time/ClockHooks';
import { HomeHooks } from '#/features/home/HomeHooks';
import { ChecklistAssignmentsNorkQuery, useOwnTasksFilter } from '#/features/home/HomeOperations';
import { type HomeSection, HomeSections, type Unloaded } from '#/features/home/list/HomeSections';
import { MyScheduleHooks } from '#/features/shifts/my_schedule/MyScheduleHooks';
import { useShift } from '#/features/shifts/useShift';
import { openTimeCardsVariables, TimeCardsNorkQuery } from '#/features/time_clock/TimeCardsOperations';
import { type Awaitable, isAwaited } from '#/graphql/isAwaited';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { useAllPages } from '#/graphql/useAllPages';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

const { currentTimeCard, upcomingShift, requestItems, pendingSyncItems, scheduleItems } = HomeSections;

/**
 * A failure wins over loading and brings the query's own refetch as the retry. The result is
 * memoized because the sections list it among their dependencies: a new object at every render
 * would rebuild them all.
 */
export function useUnloaded(query: QueryStatus & Awaitable): Unloaded | undefined {
  const { failed, refetch } = query;
  const isLoading = isAwaited(query);
  return useMemo(() => {
    if (failed) return { state: 'failed', retry: refetch };
    return isLoading ? { state: 'loading' } : undefined;
  }, [failed, isLoading, refetch]);
}

/**
 * A home that was never loaded waits for all of its sections, so that none pushes another aside. One that is cached
 * shows at once, also on a later day, whose tasks and shifts are still to come.
 */
export function useIsFirstLoad(timeCards: Awaitable, all: readonly Awaitable[]): boolean {
  // The initial value is read at the first render only. Time cards that are already there mean
  // that the home has been loaded before, so it shows at once whatever the other queries do.
  const [hasShown, setShown] = useState(!isAwaited(timeCards));
  // Setting state while rendering makes React render again before it goes on to the children. The
  // check of hasShown prevents a loop, and nothing sets it back, so a later refetch does not hide
  // the home again.
  if (!hasShown && !all.some(isAwaited)) setShown(true);
  return !hasShown;
}

function useRequests(
  sectionData: 'ReceivedRequests' | 'SentRequests',
  query: ReturnType<typeof HomeHooks.useSentRequestsQuery>,
): HomeSection {
  const unloaded = useUnloaded(query);
  const tag = sectionData === 'SentRequests' ? 'SentRequestItem' : 'ReceivedRequestItem';
  return useMemo(
    () => ({ sectionData, data: requestItems(tag, query.items1, query.items2), unloaded }),
    [sectionData, tag, query.items1, query.items2, unloaded],
  );
}

/** What both homes show of the person themselves, and the queries behind it. */
export function useOwnSections() {
  const { id } = CurrentUserHooks.useCurrentUser();
  const week = MyScheduleHooks.useOwnWeek();
  const schedule = MyScheduleHooks.useMySchedulesQuery(week.start, week.end);
  useAllPages(schedule);
  const received = HomeHooks.useReceivedRequestsQuery();
  const sent = HomeHooks.useSentRequestsQuery();
  const timeCards = TimeCardsNorkQuery.use(openTimeCardsVariables(id));
  const checklists = ChecklistAssignmentsNorkQuery.use({ filter: useOwnTasksFilter(id) });
  const stuckShifts = HomeHooks.usePendingSyncShifts();

  const { items1: shifts, items2: leaves, items3: availabilities } = schedule;
  const scheduleUnloaded = useUnloaded(schedule);
  const timeCardsUnloaded = useUnloaded(timeCards);
  const { items: openCards } = timeCards;
  // The shift has to be picked first, since the choice of the time card takes it into account.
  // Both depend on the time as well as on the answers, hence the clock.
  const shift = ClockHooks.useByClock((now) => upcomingShift(shifts, openCards, now));
  const timeCard = ClockHooks.useByClock((now) => currentTimeCard(openCards, shift, now));

  // A current time card wins over a shift, and either one shows even while the other query is
  // loading. With neither, an unanswered schedule counts before unanswered time cards: if the
  // schedule is there but the time cards are loading, the section is empty and marked as loading.
  // Once both have answered, the item goes out with an undefined shift.
  const first = useMemo((): HomeSection => {
    if (timeCard)
      return { sectionData: 'CurrentTimeCard', data: [{ tag: 'CurrentTimeCardItem', id: 'card', timeCard }] };
    // "No shift today" is only said after both answers.
    const unloaded = shift ? undefined : (scheduleUnloaded ?? timeCardsUnloaded);
    const data = unloaded ? [] : [{ tag: 'UpcomingShiftItem' as const, id: 'card', shift }];
    return { sectionData: 'UpcommingShift', data, unloaded };
  }, [timeCard, shift, scheduleUnloaded, timeCardsUnloaded]);

  // The tasks carry no unloaded state: a query that is loading, has failed or answers null passes
  // the same undefined on to the item.
  const assignments = checklists.item ?? undefined;
  const tasks = useMemo(
    (): HomeSection => ({
      sectionData: 'ChecklistAssignments',
      data: [{ tag: 'TodayChecklistAssignments', id: 'tasks', assignments }],
    }),
    [assignments],
  );

  const pendingSync = useMemo(
    (): HomeSection => ({ sectionData: 'PendingSyncShifts', data: pendingSyncItems(stuckShifts) }),
    [stuckShifts],
  );

  // Unlike the first section, this one passes on the rows it has together with the unloaded state,
  // rather than emptying itself.
  const thisWeek = useMemo(
    (): HomeSection => ({
      sectionData: 'Schedule',
      data: scheduleItems(shifts, leaves, availabilities, week),
      unloaded: scheduleUnloaded,
    }),
    [shifts, leaves, availabilities, week, scheduleUnloaded],
  );

  // Both homes take all values of `queries` for their first load and their refetch, so a query
  // added here joins both. Two hooks are called inside this object, so no early return may come
  // before it.
  return {
    queries: { schedule, received, timeCards, sent, checklists },
    cardsShift: useShift(shift?.id),
    hasWork: !!(timeCard ?? shift),
    first,
    tasks,
    receivedRequests: useRequests('ReceivedRequests', received),
    pendingSync,
    thisWeek,
    sentRequests: useRequests('SentRequests', sent),
  };
}
