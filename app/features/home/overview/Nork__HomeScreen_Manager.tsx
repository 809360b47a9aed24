/*
 * Builds the manager's home from the person's own sections and two snapshots of workspace counts.
 * The viewer's role decides whether today's snapshot is shown, and the presence of work or tasks
 * decides whether those sections take up room. The own queries and the snapshots together feed
 * both the wait of the first load and the refetch hook. The workspace's setup step only controls
 * the action button.
 */
import { useMemo } from 'react';
import { AfterContent } from '#/core/AfterContent';
import { Nork__HomeScreen_GetStartedSteps } from '#/features/getting_started/Nork__HomeScreen_GetStartedSteps';
import { useProductGuideStep } from '#/features/getting_started/useProductGuideStep';
import { ThisWeekSnapshotNorkQuery, TodaySnapshotNorkQuery } from '#/features/home/HomeOperations';
import type { HomeListItem, HomeSection, HomeSectionKey, Unloaded } from '#/features/home/list/HomeSections';
import { DeleteSampleData } from '#/features/home/overview/DeleteSampleData';
import { HomeFrame } from '#/features/home/overview/HomeFrame';
import { Nork__HomeScreen_YourTeam } from '#/features/home/overview/Nork__HomeScreen_YourTeam';
import { NotificationPrompts } from '#/features/home/overview/NotificationPrompts';
import { useHomeRefetch } from '#/features/home/overview/useHomeRefetch';
import { useIsFirstLoad, useOwnSections, useUnloaded } from '#/features/home/overview/useOwnSections';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** While the workspace is being set up, the steps say what to create next. */
function useIsSetUp(): boolean {
  // No step at all counts as set up, and so do the two steps named here. Any other step name keeps
  // the action button away.
  const step = CurrentWorkspaceHooks.useWorkspaceStepName();
  return step == null || step === 'TRY_WEB_APP' || step === 'VIEW_PRODUCT_GUIDE';
}

/** Figures that could not be loaded must not show as zeros. */
const snapshotSection = (
  sectionData: HomeSectionKey,
  item: HomeListItem,
  unloaded?: Unloaded,
): HomeSection => ({
  sectionData,
  data: unloaded?.state === 'failed' ? [] : [item],
  unloaded,
});

/** The home of owners, schedule managers and payroll admins. */
export function Nork__HomeScreen_Manager() {
  const { isOwner, isScheduleManager } = CurrentUserHooks.useViewer();
  // A payroll admin who is neither owner nor schedule manager gets false: no section for today,
  // and the plain team row without the count of missing addresses.
  const isManager = isOwner || isScheduleManager;
  const isSetUp = useIsSetUp();
  const {
    queries,
    cardsShift,
    hasWork,
    first,
    tasks,
    receivedRequests,
    pendingSync,
    thisWeek,
    sentRequests,
  } = useOwnSections();
  // These three are needed by name. `schedule` and `sent` still reach the refetch and the first
  // load through Object.values below.
  const { received, timeCards, checklists } = queries;
  const today = TodaySnapshotNorkQuery.use();
  const week = ThisWeekSnapshotNorkQuery.use();
  const all = [...Object.values(queries), today, week];
  // The guide loads for itself. A first load waits for it, or it would push the list down.
  const guide = useProductGuideStep({ fetchPolicy: 'cache-first' });
  const isFetching = useIsFirstLoad(timeCards, [...all, cardsShift, guide]);
  // The snapshots are left to `onReturn` and `all`, and the checklists to `all` alone, so gaining
  // focus asks again only for the time cards and the received requests.
  const refetchAll = useHomeRefetch({
    all,
    onFocus: [timeCards, received],
    onReturn: [today, week],
    stampsAll: true,
  });

  const todayUnloaded = useUnloaded(today);
  const weekUnloaded = useUnloaded(week);
  // Depends on the items and the unloaded states, not on the query objects, so the sections stay
  // the same until an answer or a state changes. While a query is loading its item is kept with an
  // undefined snapshot; only a failure empties the section.
  const snapshots = useMemo(() => {
    const id = 'snapshot';
    const ofToday: HomeListItem = { tag: 'TodaySnapshotItem', id, snapshot: today.item ?? undefined };
    const ofWeek: HomeListItem = { tag: 'ThisWeekSnapshotItem', id, snapshot: week.item ?? undefined };
    return [
      ...(isManager ? [snapshotSection('TodaySnapshot', ofToday, todayUnloaded)] : []),
      snapshotSection('ThisWeekSnapshot', ofWeek, weekUnloaded),
    ];
  }, [isManager, today.item, week.item, todayUnloaded, weekUnloaded]);

  // Requests and stuck punches take no room while there are none.
  const hasTasks = !!checklists.item?.length;
  // `first` is dropped entirely without a time card or a shift, so its loading and "no shift"
  // forms do not appear here. The tasks keep their place in the list but lose their data when
  // there are none, or while the checklists have not arrived.
  const sections = useMemo(
    () => [
      ...(hasWork ? [first] : []),
      receivedRequests,
      ...snapshots,
      pendingSync,
      hasTasks ? tasks : { ...tasks, data: [] },
      thisWeek,
      sentRequests,
    ],
    [hasWork, first, receivedRequests, snapshots, pendingSync, hasTasks, tasks, thisWeek, sentRequests],
  );

  return (
    <>
      <AfterContent>
        <NotificationPrompts.Manager />
      </AfterContent>
      <HomeFrame
        sections={sections}
        isFetching={isFetching}
        onRefresh={refetchAll}
        header={
          <>
            <DeleteSampleData />
            <Nork__HomeScreen_GetStartedSteps />
          </>
        }
        footer={<Nork__HomeScreen_YourTeam isManager={isManager} />}
        hasActionButton={isSetUp}
      />
    </>
  );
}
