import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { selectQueue } from '#/core/store/ApolloQueueSlice';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import {
  FullTimeCard,
  type TimeCardPunch,
  type TimeCardPunchAttachment,
} from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { type MutateArguments, type NorkContext, NorkMutation } from '#/graphql/NorkMutation';
import { LateAnswers } from '#/graphql/offline/LateAnswers';
import type { QueuedContext } from '#/graphql/offline/OfflineQueue';
import { PunchRecords } from '#/graphql/offline/PunchRecords';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';
import { TimeCardOperations } from '#/graphql/offline/TimeCardOperations';
import type {
  SyncTimeCardPunchAttachmentMutation,
  SyncTimeCardPunchAttachmentMutationVariables,
  SyncTimeCardPunchesMutation,
  SyncTimeCardPunchesMutationVariables,
} from '#/graphql/offline/TimeCardOperations.generated';
import { WaitingPhotos } from '#/graphql/offline/WaitingPhotos';
import { RandomId } from '#/graphql/RandomId';
import type { SyncTimeCardPunchAttachmentInput, TimeCardPunchInput } from '#/graphql/schema.generated';
import { PunchTimes } from '#/rules/PunchTimes';
import { policies } from '#/rules/policies';

const toBody = (name: string, timeCardId: string, atTime: Date) =>
  `${name}_${timeCardId}_${GraphQLScalars.ISO8601DateTime.serialize(atTime)}`;

/** What the ids of all queued attempts of one punch begin with. */
const buildSyncTimeCardPunchesMutationOperationIdBody = (timeCardId: string, atTime: Date) =>
  toBody('SyncTimeCardPunchesMutation', timeCardId, atTime);

const buildSyncTimeCardPunchAttachmentOperationIdBody = (timeCardId: string, atTime: Date) =>
  toBody('SyncTimeCardPunchAttachmentMutation', timeCardId, atTime);

const toOperationId = (body: string) => `${body}__${RandomId.make()}`;

/** The server's answer as it will be, if it agrees. */
function syncTimeCardPunchesOptimisticResponse({
  input,
}: SyncTimeCardPunchesMutationVariables): SyncTimeCardPunchesMutation {
  return {
    syncTimeCardPunches: {
      __typename: 'SyncTimeCardPunchesPayload',
      result: PunchRecords.fromPunchesInput(input, RandomId.make()),
      errors: [],
    },
  };
}

function syncTimeCardPunchAttachmentOptimisticResponse({
  input,
}: SyncTimeCardPunchAttachmentMutationVariables): SyncTimeCardPunchAttachmentMutation {
  return {
    syncTimeCardPunchAttachment: {
      __typename: 'SyncTimeCardPunchAttachmentPayload',
      result: PunchRecords.fromAttachmentInput(input, RandomId.make()),
      errors: [],
    },
  };
}

/** The figures of today only show to those who manage shifts. */
function managesShifts(): boolean {
  const { user, abilities } = AppStoreSetup.getAppState().session;
  return !!user && policies.general(policies.viewer(user, abilities), 'Shift_Manage');
}

/** The punches on their way to a time card, and when each was made. */
const getWaiting = (timeCardId: string) =>
  selectQueue(AppStoreSetup.getAppState())
    .filter(({ name }) => name === 'SyncTimeCardPunchesMutation')
    .flatMap(({ variables, createdAt }) => {
      const { punches } = QueuedMutations.parseSyncTimeCardPunchesVariables(variables).input;
      return punches.map((punch) => ({ ...punch, createdAt }));
    })
    .filter((punch) => punch.timeCardId === timeCardId);

/** Nobody starts and ends something, and starts it again, in a shorter time. */
const doubleTap = 5000;

/** Whether the last punch on its way to this time card has just said the same: two quick taps are one punch. */
function isOnItsWay({ timeCardId, punchType }: TimeCardPunchInput): boolean {
  const last = getWaiting(timeCardId).at(-1);
  return last?.punchType === punchType && Math.abs(Date.now() - Date.parse(last.createdAt)) < doubleTap;
}

/** The punch, after the last one of its time card also when the phone's clock has been put back since. */
function datedInOrder(cache: ApolloCache, punch: TimeCardPunchInput): TimeCardPunchInput {
  const { parse, serialize } = GraphQLScalars.ISO8601DateTime;
  const known = CacheRecords.readFragment(cache, FullTimeCard, punch.timeCardId)?.punches ?? [];
  const waiting = getWaiting(punch.timeCardId).map((each) => ({ ...each, atTime: parse(each.atTime) }));
  const last = [...known, ...waiting].sort((one, other) => +one.atTime - +other.atTime).at(-1);
  const atTime = serialize(PunchTimes.nextTime(last, parse(punch.atTime)));
  const { attachment } = punch;
  // The photo's token is the punch's time.
  return {
    ...punch,
    atTime,
    attachment: attachment?.photoToken ? { ...attachment, photoToken: atTime } : attachment,
  };
}

/** The queue's entry for a photo, which is safe on this device by then. */
async function keepPhoto({ timeCardId, atTime, photoKey }: SyncTimeCardPunchAttachmentInput) {
  const time = GraphQLScalars.ISO8601DateTime.parse(atTime);
  return {
    id: toOperationId(buildSyncTimeCardPunchAttachmentOperationIdBody(timeCardId, time)),
    name: 'SyncTimeCardPunchAttachmentMutation',
    variables: { input: { timeCardId, atTime, photoKey: await WaitingPhotos.keep(photoKey) } },
  };
}

type PunchesCall = Omit<
  MutateArguments<SyncTimeCardPunchesMutation, SyncTimeCardPunchesMutationVariables, TimeCardPunch[]>,
  'context' | 'optimisticResponse' | 'update'
> & {
  /** The selfie of a queued punch, wherever the camera has left it. */
  photoKey?: string;
  /**
   * A queued punch is safe on this phone and shows. The server's answer comes later: `onCompleted` tells it in any case,
   * `onError` while the screen is there. After that the person is told which punch was refused.
   */
  onKept?: () => void;
};

type AttachmentCall = Omit<
  MutateArguments<
    SyncTimeCardPunchAttachmentMutation,
    SyncTimeCardPunchAttachmentMutationVariables,
    TimeCardPunchAttachment
  >,
  'context' | 'optimisticResponse' | 'update'
>;

/** The queue shows the change, keeps it, and writes the server's answer into the cache. */
const queued = (norkContext: QueuedContext) =>
  ({ fetchPolicy: 'no-cache', context: { norkContext: { noRetry: false, ...norkContext } } }) as const;

/** What the server has made stays, whatever older answers still come. */
const keep = ({ id }: { id: string }, write: () => void) =>
  NorkMutation.isOptimisticResponse(id) ? write() : LateAnswers.write(write);

/**
 * Sends punches. They show at once, wait on this device while the server can't be reached, and get there in
 * order. With `noRetry` they are sent once, now, and a failure is told. After a second quick tap none of the callbacks
 * runs: callers count that as made.
 */
function useSyncTimeCardPunches(noRetry = false) {
  const [norkMutate, loading] = TimeCardOperations.SyncTimeCardPunchesNorkMutation.use();
  const [isKeepingPhoto, setKeepingPhoto] = useState(false);
  const { cache } = useApolloClient();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const send = useCallback(
    async ({ photoKey, onKept, ...call }: PunchesCall) => {
      const [made] = call.variables.input.punches;
      // Nobody is late for a shift, or has missed it, that they work on this time card as well.
      const refetchQueries = ['MyShiftsQuery', ...(managesShifts() ? ['TodaySnapshotQuery'] : [])];
      if (made && !noRetry) {
        if (isOnItsWay(made)) return;
        const punch = datedInOrder(cache, made);
        let alongWith: NorkContext['alongWith'];
        if (photoKey) {
          setKeepingPhoto(true);
          alongWith = await keepPhoto({ ...punch, photoKey });
          setKeepingPhoto(false);
          if (isOnItsWay(punch)) return;
        }
        const atTime = GraphQLScalars.ISO8601DateTime.parse(punch.atTime);
        const body = buildSyncTimeCardPunchesMutationOperationIdBody(punch.timeCardId, atTime);
        return norkMutate({
          refetchQueries,
          ...call,
          variables: { input: { punches: [punch] } },
          ...queued({
            operationId: toOperationId(body),
            alongWith,
            onKept,
            isAwaited: () => isOpen.current,
          }),
        });
      }
      return norkMutate({
        refetchQueries,
        ...call,
        context: { norkContext: { noRetry: true } },
        optimisticResponse: syncTimeCardPunchesOptimisticResponse,
        update(cache, { syncTimeCardPunches }) {
          for (const each of syncTimeCardPunches?.result ?? []) {
            keep(each, () => PunchRecords.addPunch(cache, each));
          }
        },
      });
    },
    [norkMutate, noRetry, cache],
  );
  return [send, loading || isKeepingPhoto] as const;
}

/** Sends the photo of an earlier punch, once. That of a new punch goes with it, as `photoKey`. */
function useSyncTimeCardPunchAttachment() {
  const [norkMutate, loading] = TimeCardOperations.SyncTimeCardPunchAttachmentNorkMutation.use();
  const send = useCallback(
    (call: AttachmentCall) =>
      norkMutate({
        ...call,
        context: { norkContext: { noRetry: true } },
        optimisticResponse: syncTimeCardPunchAttachmentOptimisticResponse,
        update(cache, { syncTimeCardPunchAttachment }) {
          const made = syncTimeCardPunchAttachment?.result;
          if (made) keep(made, () => PunchRecords.addAttachment(cache, made));
        },
      }),
    [norkMutate],
  );
  return [send, loading] as const;
}

const useDestroyTimeCard = () =>
  TimeCardOperations.DestroyTimeCardNorkMutation.use({ refetchQueries: ['TimeCardsQuery'] });

export const TimeCardSyncHooks = {
  useSyncTimeCardPunches,
  useSyncTimeCardPunchAttachment,
  useDestroyTimeCard,
  buildSyncTimeCardPunchesMutationOperationIdBody,
  buildSyncTimeCardPunchAttachmentOperationIdBody,
  syncTimeCardPunchesOptimisticResponse,
  syncTimeCardPunchAttachmentOptimisticResponse,
  parseSyncTimeCardPunchesVariables: QueuedMutations.parseSyncTimeCardPunchesVariables,
  parseSyncTimeCardPunchAttachmentVariables: QueuedMutations.parseSyncTimeCardPunchAttachmentVariables,
};
