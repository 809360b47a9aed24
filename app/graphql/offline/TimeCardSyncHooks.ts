import { useCallback, useState } from 'react';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { TimeCardPunch, TimeCardPunchAttachment } from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { MutateArguments, NorkContext } from '#/graphql/NorkMutation';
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
  const roles = AppStoreSetup.getAppState().session.user?.roles ?? [];
  return roles.some(({ code }) => code === 'OWNER' || code === 'SCHEDULE_MANAGER');
}

/** Whether the last punch on its way to this time card says the same already: two quick taps are one punch. */
function isOnItsWay({ timeCardId, punchType }: TimeCardPunchInput): boolean {
  const waiting = (AppStoreSetup.getAppState().apolloQueue.queue ?? [])
    .filter(({ name }) => name === 'SyncTimeCardPunchesMutation')
    .flatMap(({ variables }) => QueuedMutations.parseSyncTimeCardPunchesVariables(variables).input.punches)
    .filter((punch) => punch.timeCardId === timeCardId);
  return waiting.at(-1)?.punchType === punchType;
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
  /** A queued punch is safe on this phone and shows. `onCompleted` and `onError` tell the server's answer, later. */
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
const queued = (operationId: string, more?: NorkContext) =>
  ({ fetchPolicy: 'no-cache', context: { norkContext: { noRetry: false, operationId, ...more } } }) as const;

/**
 * Sends punches. They show at once, wait on this device while the server can't be reached, and get there in
 * order. With `noRetry` they are sent once, now, and a failure is told.
 */
function useSyncTimeCardPunches(noRetry = false) {
  const [norkMutate, loading] = TimeCardOperations.SyncTimeCardPunchesNorkMutation.use();
  const [isKeepingPhoto, setKeepingPhoto] = useState(false);
  const send = useCallback(
    async ({ photoKey, onKept, ...call }: PunchesCall) => {
      const [punch] = call.variables.input.punches;
      const refetchQueries = managesShifts() ? ['TodaySnapshotQuery'] : [];
      if (punch && !noRetry) {
        if (isOnItsWay(punch)) return;
        let alongWith: NorkContext['alongWith'];
        if (photoKey) {
          setKeepingPhoto(true);
          alongWith = await keepPhoto({ ...punch, photoKey });
          setKeepingPhoto(false);
          if (isOnItsWay(punch)) return;
        }
        const atTime = GraphQLScalars.ISO8601DateTime.parse(punch.atTime);
        const body = buildSyncTimeCardPunchesMutationOperationIdBody(punch.timeCardId, atTime);
        return norkMutate({ refetchQueries, ...call, ...queued(toOperationId(body), { alongWith, onKept }) });
      }
      return norkMutate({
        refetchQueries,
        ...call,
        context: { norkContext: { noRetry: true } },
        optimisticResponse: syncTimeCardPunchesOptimisticResponse,
        update(cache, { syncTimeCardPunches }) {
          for (const made of syncTimeCardPunches?.result ?? []) PunchRecords.addPunch(cache, made);
        },
      });
    },
    [norkMutate, noRetry],
  );
  return [send, loading || isKeepingPhoto] as const;
}

/** Sends the photo of an earlier punch in the same way. That of a new punch goes with it, as `photoKey`. */
function useSyncTimeCardPunchAttachment(noRetry = false) {
  const [norkMutate, loading] = TimeCardOperations.SyncTimeCardPunchAttachmentNorkMutation.use();
  const send = useCallback(
    async (call: AttachmentCall) => {
      if (!noRetry) {
        const { id, variables } = await keepPhoto(call.variables.input);
        return norkMutate({ ...call, variables, ...queued(id) });
      }
      return norkMutate({
        ...call,
        context: { norkContext: { noRetry: true } },
        optimisticResponse: syncTimeCardPunchAttachmentOptimisticResponse,
        update(cache, { syncTimeCardPunchAttachment }) {
          const made = syncTimeCardPunchAttachment?.result;
          if (made) PunchRecords.addAttachment(cache, made);
        },
      });
    },
    [norkMutate, noRetry],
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
