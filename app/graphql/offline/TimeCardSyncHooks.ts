import { useCallback } from 'react';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { TimeCardPunch, TimeCardPunchAttachment } from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { MutateArguments } from '#/graphql/NorkMutation';
import { PunchRecords } from '#/graphql/offline/PunchRecords';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';
import { TimeCardOperations } from '#/graphql/offline/TimeCardOperations';
import type {
  SyncTimeCardPunchAttachmentMutation,
  SyncTimeCardPunchAttachmentMutationVariables,
  SyncTimeCardPunchesMutation,
  SyncTimeCardPunchesMutationVariables,
} from '#/graphql/offline/TimeCardOperations.generated';
import { RandomId } from '#/graphql/RandomId';
import type { TimeCardPunchInput } from '#/graphql/schema.generated';
import { crashReports } from '#/platform/crashReports';
import { localFiles } from '#/platform/localFiles';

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

/** The camera leaves its photos where the device may clear them away. */
const keepPhoto = (photoKey: string) =>
  localFiles.keep(photoKey, photoKey.split('.').at(-1) ?? '').catch((error) => {
    crashReports.report(error);
    return photoKey;
  });

type PunchesCall = Omit<
  MutateArguments<SyncTimeCardPunchesMutation, SyncTimeCardPunchesMutationVariables, TimeCardPunch[]>,
  'context' | 'optimisticResponse' | 'update'
>;

type AttachmentCall = Omit<
  MutateArguments<
    SyncTimeCardPunchAttachmentMutation,
    SyncTimeCardPunchAttachmentMutationVariables,
    TimeCardPunchAttachment
  >,
  'context' | 'optimisticResponse' | 'update'
>;

/** The queue shows the change, keeps it, and writes the server's answer into the cache. */
const queued = (operationId: string) =>
  ({ fetchPolicy: 'no-cache', context: { norkContext: { noRetry: false, operationId } } }) as const;

/**
 * Sends punches. They show at once, wait on this device while the server can't be reached, and get there in
 * order. With `noRetry` they are sent once, now, and a failure is told.
 */
function useSyncTimeCardPunches(noRetry = false) {
  const [norkMutate, loading] = TimeCardOperations.SyncTimeCardPunchesNorkMutation.use();
  const send = useCallback(
    async (call: PunchesCall) => {
      const [punch] = call.variables.input.punches;
      const refetchQueries = managesShifts() ? ['TodaySnapshotQuery'] : [];
      if (punch && !noRetry) {
        if (isOnItsWay(punch)) return;
        const atTime = GraphQLScalars.ISO8601DateTime.parse(punch.atTime);
        const body = buildSyncTimeCardPunchesMutationOperationIdBody(punch.timeCardId, atTime);
        return norkMutate({ refetchQueries, ...call, ...queued(toOperationId(body)) });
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
  return [send, loading] as const;
}

/** Sends the photo of a punch, which lies on this device, in the same way. */
function useSyncTimeCardPunchAttachment(noRetry = false) {
  const [norkMutate, loading] = TimeCardOperations.SyncTimeCardPunchAttachmentNorkMutation.use();
  const send = useCallback(
    async (call: AttachmentCall) => {
      const { timeCardId, atTime, photoKey } = call.variables.input;
      if (!noRetry) {
        const time = GraphQLScalars.ISO8601DateTime.parse(atTime);
        const body = buildSyncTimeCardPunchAttachmentOperationIdBody(timeCardId, time);
        const variables = { input: { timeCardId, atTime, photoKey: await keepPhoto(photoKey) } };
        return norkMutate({ ...call, variables, ...queued(toOperationId(body)) });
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
