/*
 * Supplies the home with what it derives from the store, the offline queue and the Apollo cache:
 * requests, unsent punches, whether to show a hint, and a redirect to the onboarding questions.
 * The selectors are shared between the hooks and the exported HomeHooks object. Punches lead from
 * a queued operation to its time card and from there to a shift, which is looked up only in the
 * cache.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { type QueuedOperation, selectQueue } from '#/core/store/ApolloQueueSlice';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import {
  RequestsNorkQuery,
  receivedRequestsVariables,
  sentRequestsVariables,
} from '#/features/home/HomeOperations';
import { useBreakEndsReminderNotification } from '#/features/home/useBreakEndsReminderNotification';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { Shift, TimeCard } from '#/graphql/Fragments';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/**
 * One shared empty list: setting it again is no change for React, so it causes no render.
 */
const noShifts: readonly Shift[] = [];

const toursSelector = (state: AppStoreState) => state.session.viewedProductTours;
const notificationPermissionRequestedSelector = (state: AppStoreState) =>
  state.notificationPermission.requested;
const viewedTasksInstructionSelector = (state: AppStoreState) => state.walkthrough.viewedTasksInstruction;

/**
 * Counts whole seconds, so 10.9 seconds are cut to 10 and don't pass, while 11 do. A date that
 * can't be parsed gives NaN, which is never greater than 10.
 */
const createdMoreThan10SecsAgo = ({ createdAt }: QueuedOperation) =>
  Math.trunc((Date.now() - Date.parse(createdAt)) / 1000) > 10;

/**
 * Two steps through the cache, from the card to its shiftId and on to the shift. Without an id or
 * a shiftId the result is undefined.
 */
function getShiftFromTimeCardId(id: string | undefined, { cache }: { cache: ApolloCache }) {
  const shiftId = id && CacheRecords.readFragment(cache, TimeCard, id)?.shiftId;
  return shiftId ? CacheRecords.readFragment(cache, Shift, shiftId) : undefined;
}

/** The shifts whose punches are stuck in the offline queue. The list keeps its identity while they stay the same. */
function usePendingSyncShifts(): readonly Shift[] {
  const client = useApolloClient();
  const queue = AppStore.useSelector(selectQueue);
  const { id: userId } = CurrentUserHooks.useCurrentUser();
  const [shifts, setShifts] = useState(noShifts);

  useEffect(() => {
    // The queue may also hold operations of another user, and these don't count here.
    const own = queue.filter((operation) => operation.userId === userId);
    if (own.length === 0) return setShifts(noShifts);
    // An operation grows older without any change in the store, so nothing would cause a render
    // when it passes the limit. Hence the look at the ages every second.
    const timer = setInterval(() => {
      // Several punches of one time card give its id once, so its shift isn't listed twice.
      const timeCardIds = new Set(own.filter(createdMoreThan10SecsAgo).map(QueuedMutations.getTimeCardId));
      const next = [...timeCardIds].flatMap((id) => getShiftFromTimeCardId(id, client) ?? []);
      // Only ids, states and their order are compared. A shift that changes in another field keeps
      // the list that was there before.
      const describe = (list: readonly Shift[]) => list.map(({ id, state }) => id + state).join();
      setShifts((before) => (describe(before) === describe(next) ? before : next));
    }, 1000);
    return () => clearInterval(timer);
  }, [queue, userId, client]);
  return shifts;
}

const useReceivedRequestsQuery = () =>
  RequestsNorkQuery.use(receivedRequestsVariables(CurrentUserHooks.useCurrentUser().id));

const useSentRequestsQuery = () =>
  RequestsNorkQuery.use(sentRequestsVariables(CurrentUserHooks.useCurrentUser().id));

/** The hint about tasks waits for the tour of the application and for the question about notifications. */
const useShouldShowTasksInstruction = (): boolean =>
  AppStore.useSelector(
    (state) =>
      toursSelector(state).includes('app') &&
      notificationPermissionRequestedSelector(state) &&
      !viewedTasksInstructionSelector(state),
  );

/** An owner who has not answered the onboarding questions is taken to them. */
function useNavigateToWorkspaceMetadataScreens(): void {
  const { id, metadata } = CurrentWorkspaceHooks.useCurrentWorkspace();
  // The default workspace, which stands in until one is loaded, has no answers either.
  const isDue = CurrentUserHooks.useIsOwner() && id !== '' && metadata == null;
  // Depends on the boolean alone, so later renders, or metadata objects that change, don't reset
  // the navigation again while the answer stays the same.
  useEffect(() => {
    if (isDue) navigate.reset({ name: 'NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN' });
  }, [isDue]);
}

export const HomeHooks = {
  queueSelector: selectQueue,
  toursSelector,
  notificationPermissionRequestedSelector,
  viewedTasksInstructionSelector,
  createdMoreThan10SecsAgo,
  getShiftFromTimeCardId,
  useBreakEndsReminderNotification,
  usePendingSyncShifts,
  useReceivedRequestsQuery,
  useSentRequestsQuery,
  useShouldShowTasksInstruction,
  useNavigateToWorkspaceMetadataScreens,
};
