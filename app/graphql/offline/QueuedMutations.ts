import type { ApolloCache, DocumentNode } from '@apollo/client';
import type { QueuedOperation } from '#/core/store/ApolloQueueSlice';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { PunchRecords } from '#/graphql/offline/PunchRecords';
import {
  SyncTimeCardPunchAttachmentMutation,
  SyncTimeCardPunchesMutation,
} from '#/graphql/offline/TimeCardOperations.generated';
import type {
  SyncTimeCardPunchAttachmentInput,
  SyncTimeCardPunchesInput,
  TimeCardPunchInput,
} from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { PunchTimes } from '#/rules/PunchTimes';

/** What the queue has to know of a mutation that it sends. */
type QueuedMutation = {
  document: DocumentNode;
  /** The variables for a saved change, which an earlier version may have written. */
  parseVariables: (json: unknown) => object;
  /** The same for several of one order key, which go out together. Without this each goes alone. */
  joinVariables?: (changes: unknown[]) => object;
  /** An attempt without an answer ends after this time. */
  timeLimit: number;
  /** Isn't tried while the device knows that it has no connection. */
  waitsForConnection?: boolean;
  getTimeCardId: (operation: QueuedOperation) => string | undefined;
  /** The file of this device that goes with it. */
  getFile?: (operation: QueuedOperation) => string;
  /** The variables that tell the server that the file will never come. */
  withoutFile?: (operation: QueuedOperation) => object;
  /** Mutations of one order key go out in their order. */
  getOrderKey: (operation: QueuedOperation) => string;
  /** Whether it also waits for the earlier ones of other order keys. Only mutations that have this are waited for. */
  waitsForOthers?: (operation: QueuedOperation) => boolean;
  /** What the person is told when the server doesn't take it. */
  describeRefusal: (cache: ApolloCache, operation: QueuedOperation) => string;
  showPending: (cache: ApolloCache, operation: QueuedOperation) => void;
  takeAnswer: (cache: ApolloCache, data: unknown) => void;
};

const punchTypes = ['CLOCK_IN', 'CLOCK_OUT', 'FINISH'] as const;

function parseSyncTimeCardPunchesVariables(json: unknown): { input: SyncTimeCardPunchesInput } {
  const { input } = (json ?? {}) as { input?: { punches?: TimeCardPunchInput[] } };
  const punches = (input?.punches ?? []).map(({ timeCardId, atTime, note, attachment, punchType }) => ({
    timeCardId,
    atTime,
    punchType: punchTypes.find((known) => known === punchType) ?? ('CLOCK_IN' as const),
    note,
    attachment,
  }));
  return { input: { punches } };
}

function parseSyncTimeCardPunchAttachmentVariables(json: unknown): {
  input: SyncTimeCardPunchAttachmentInput;
} {
  const { input } = (json ?? {}) as { input?: SyncTimeCardPunchAttachmentInput };
  const { timeCardId = '', atTime = '', photoKey = '' } = input ?? {};
  return { input: { timeCardId, atTime, photoKey } };
}

/** In milliseconds, how far a phone's clock may be from the server's. */
const clockDifference = 50_000;

const punches: QueuedMutation = {
  document: SyncTimeCardPunchesMutation,
  parseVariables: parseSyncTimeCardPunchesVariables,
  // A break that was made offline only fits as a whole into a time card that another phone has finished since.
  joinVariables: (changes) => ({
    input: { punches: changes.flatMap((json) => parseSyncTimeCardPunchesVariables(json).input.punches) },
  }),
  timeLimit: 15_000,
  getTimeCardId: ({ variables }) => parseSyncTimeCardPunchesVariables(variables).input.punches[0]?.timeCardId,
  getOrderKey: (operation) => `SyncTimeCardPunchesMutation@${punches.getTimeCardId(operation)}`,
  // A clock-in is refused while the server hasn't heard that the shift before has ended. What was made a while ago it
  // takes in any case, so a punch that never gets through keeps the other time cards waiting no longer than that.
  waitsForOthers: ({ variables }) =>
    parseSyncTimeCardPunchesVariables(variables).input.punches.some(({ atTime }) =>
      PunchTimes.isFromNow(atTime, new Date(), clockDifference),
    ),
  describeRefusal(cache, { variables }) {
    const [punch] = parseSyncTimeCardPunchesVariables(variables).input.punches;
    return punch ? PunchRecords.describeRefusal(cache, punch) : '';
  },
  showPending(cache, { variables, id }) {
    const { input } = parseSyncTimeCardPunchesVariables(variables);
    for (const punch of PunchRecords.fromPunchesInput(input, id)) PunchRecords.addPunch(cache, punch);
  },
  takeAnswer(cache, data) {
    const answer = GraphQLRecords.read(data as Wire<SyncTimeCardPunchesMutation>);
    for (const punch of answer.syncTimeCardPunches?.result ?? []) PunchRecords.addPunch(cache, punch);
  },
};

const attachment: QueuedMutation = {
  document: SyncTimeCardPunchAttachmentMutation,
  parseVariables: parseSyncTimeCardPunchAttachmentVariables,
  timeLimit: 120_000,
  waitsForConnection: true,
  getTimeCardId: ({ variables }) => parseSyncTimeCardPunchAttachmentVariables(variables).input.timeCardId,
  getFile: ({ variables }) => parseSyncTimeCardPunchAttachmentVariables(variables).input.photoKey,
  withoutFile({ variables }) {
    const { input } = parseSyncTimeCardPunchAttachmentVariables(variables);
    return { input: { ...input, photoKey: '' } };
  },
  // A photo may overtake its punch, and a slow one holds nothing back.
  getOrderKey: ({ id }) => id,
  describeRefusal(cache, { variables }) {
    const { input } = parseSyncTimeCardPunchAttachmentVariables(variables);
    return t('timeclock.photo_refused', { punch: PunchRecords.describe(cache, input) });
  },
  showPending(cache, { variables, id }) {
    const { input } = parseSyncTimeCardPunchAttachmentVariables(variables);
    PunchRecords.addAttachment(cache, PunchRecords.fromAttachmentInput(input, id));
  },
  takeAnswer(cache, data) {
    const answer = GraphQLRecords.read(data as Wire<SyncTimeCardPunchAttachmentMutation>);
    const result = answer.syncTimeCardPunchAttachment?.result;
    if (result) PunchRecords.addAttachment(cache, result);
  },
};

const byName: Partial<Record<string, QueuedMutation>> = {
  SyncTimeCardPunchesMutation: punches,
  SyncTimeCardPunchAttachmentMutation: attachment,
};

export const QueuedMutations = {
  get: (name: string) => byName[name],
  getTimeCardId: (operation: QueuedOperation) => byName[operation.name]?.getTimeCardId(operation),
  parseSyncTimeCardPunchesVariables,
  parseSyncTimeCardPunchAttachmentVariables,
};
