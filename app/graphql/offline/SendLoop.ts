import type { ApolloLink } from '@apollo/client';
import { first, type Observable, Subscription, timer } from 'rxjs';
import type { QueuedOperation } from '#/core/store/ApolloQueueSlice';
import type { MutationError } from '#/graphql/fragments/common.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';
import { RefusedPhoto } from '#/graphql/upload/RefusedPhoto';
import { appState } from '#/platform/appState';
import { connection } from '#/platform/connection';

/** Between the starts of two attempts. The first repetitions come sooner: many a failure is over in a moment. */
const longestInterval = 20_000;
const shortestInterval = 1000;

type Surroundings = {
  /** The queued changes that may be sent in the session of the moment, the earliest first. */
  getOperations: () => QueuedOperation[];
  /** Whether the change is saved on the device: it doesn't go out before. */
  isKept: (operation: QueuedOperation) => boolean;
  /** Sends changes of one order key once. */
  send: (operations: QueuedOperation[]) => Observable<ApolloLink.Result>;
  /** Has to take the change out of the queue at once, and `run` the loop: the next ones of its order key wait for that. */
  onAnswer: (operation: QueuedOperation, answer: ApolloLink.Result, errors: MutationError[]) => void;
  /** The same, for a change that no further attempt would bring to the server. */
  onRefusedPhoto: (operation: QueuedOperation, refusal: RefusedPhoto) => void;
};

/** What can go out now, by order key. */
function getBatches(operations: QueuedOperation[], isKept: Surroundings['isKept']) {
  const batches = new Map<string, QueuedOperation[]>();
  /** Order keys with a change that can't go yet: their later ones wait behind it. */
  const heldBack = new Set<string>();
  /** Order keys, so far, of changes for which those of other keys wait: once there are two, a new punch is held back. */
  const ordered = new Set<string>();
  for (const operation of operations) {
    const mutation = QueuedMutations.get(operation.name);
    const key = mutation?.getOrderKey(operation);
    if (!mutation || key === undefined || heldBack.has(key)) continue;
    if (mutation.waitsForOthers) ordered.add(key);
    const isHeldBack =
      !isKept(operation) ||
      (batches.has(key) && !mutation.joinVariables) ||
      (mutation.waitsForConnection && !connection.isOnline()) ||
      (ordered.size > 1 && mutation.waitsForOthers?.(operation));
    if (isHeldBack) heldBack.add(key);
    else batches.set(key, [...(batches.get(key) ?? []), operation]);
  }
  return batches;
}

/**
 * Decides which queued changes go out when, and retries each until the server has answered it. It knows neither the store
 * nor the cache.
 */
function create({ getOperations, isKept, send, onAnswer, onRefusedPhoto }: Surroundings) {
  /** Attempts on their way, by order key. */
  const attempts = new Map<string, { operations: QueuedOperation[]; subscription: Subscription }>();
  /** Order keys that rest after a failed attempt, and how many there were in a row. */
  const resting = new Map<string, ReturnType<typeof setTimeout>>();
  const failures = new Map<string, number>();

  /** After each change of the queue: stops the attempts whose changes have all left it, and sends what can go out. */
  function run(): void {
    const queued = getOperations();
    const ids = new Set(queued.map(({ id }) => id));
    stopAttempts((operations) => !operations.some(({ id }) => ids.has(id)));
    for (const [key, operations] of getBatches(queued, isKept)) {
      if (!attempts.has(key) && !resting.has(key)) attempt(key, operations);
    }
  }

  function attempt(key: string, operations: QueuedOperation[]): void {
    const startedAt = Date.now();
    const subscription = new Subscription();
    attempts.set(key, { operations, subscription });
    const next = (answer: ApolloLink.Result) => {
      const errors = MutationPayload.getVerdict(answer.data);
      // The server takes all or none of them. Without the last one it may take the others.
      if (errors?.length !== 0 && operations.length > 1) return attempt(key, operations.slice(0, -1));
      if (!errors) return rest(key, startedAt);
      failures.delete(key);
      // The attempt ends when the last one leaves the queue.
      for (const operation of operations) onAnswer(operation, answer, errors);
    };
    const error = (failure: unknown) => {
      if (!(failure instanceof RefusedPhoto)) return rest(key, startedAt);
      for (const operation of operations) onRefusedPhoto(operation, failure);
    };
    subscription.add(send(operations).subscribe({ next, error }));
  }

  /** After an attempt that has failed. */
  function rest(key: string, startedAt: number): void {
    attempts.delete(key);
    const count = failures.get(key) ?? 0;
    failures.set(key, count + 1);
    const interval = Math.min(longestInterval, shortestInterval * 2 ** count);
    // The device's clock may have been set meanwhile, in either direction.
    const passed = Math.max(0, Date.now() - startedAt);
    const wakeUp = () => {
      resting.delete(key);
      run();
    };
    resting.set(key, setTimeout(wakeUp, Math.max(shortestInterval, interval - passed)));
  }

  function stopAttempts(isStopped: (operations: QueuedOperation[]) => boolean): void {
    for (const [key, { operations, subscription }] of [...attempts]) {
      if (!isStopped(operations)) continue;
      attempts.delete(key);
      subscription.unsubscribe();
    }
  }

  function endRest(): void {
    for (const timer of resting.values()) clearTimeout(timer);
    resting.clear();
    failures.clear();
  }

  function wake(): void {
    endRest();
    run();
  }

  /** Waits until no new change is on its way that others have to wait for. Not for long, and not without a connection. */
  function whenHeard(): Observable<unknown> {
    const isOnItsWay = (operation: QueuedOperation) =>
      QueuedMutations.get(operation.name)?.waitsForOthers?.(operation);
    const isHeard = () => !connection.isOnline() || !getOperations().some(isOnItsWay);
    const interval = 100;
    return timer(0, interval).pipe(first((count) => count * interval >= longestInterval || isHeard()));
  }

  /** Retries at once when the connection or the application comes back. Gives the way to end that, and all attempts. */
  function start(): () => void {
    const leave = [
      connection.subscribe((isOnline) => {
        if (!isOnline) return;
        // What was on its way went down with the old connection.
        stopAttempts(() => true);
        wake();
      }),
      appState.subscribe((state) => state === 'active' && wake()),
    ];
    return () => {
      for (const end of leave) end();
      stopAttempts(() => true);
      endRest();
    };
  }

  return { run, whenHeard, start };
}

export const SendLoop = { create };
