import type { ApolloCache, ApolloLink } from '@apollo/client';
import { first, Observable, type Observer, type Subscriber, tap, throwError, timeout } from 'rxjs';
import { FlashMessage } from '#/core/FlashMessage';
import { type QueuedOperation, selectQueue } from '#/core/store/ApolloQueueSlice';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { StorePersistence } from '#/core/store/StorePersistence';
import { CurrentSession } from '#/graphql/CurrentSession';
import type { MutationError } from '#/graphql/fragments/common.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { MutationPayload } from '#/graphql/MutationPayload';
import { type NorkContext, NorkMutation } from '#/graphql/NorkMutation';
import { LateAnswers } from '#/graphql/offline/LateAnswers';
import { LeftToQueue } from '#/graphql/offline/LeftToQueue';
import { PendingPunches } from '#/graphql/offline/PendingPunches';
import { QueuedMutations } from '#/graphql/offline/QueuedMutations';
import { SendLoop } from '#/graphql/offline/SendLoop';
import { WaitingPhotos } from '#/graphql/offline/WaitingPhotos';
import { RandomId } from '#/graphql/RandomId';
import { safely } from '#/graphql/safely';
import type { RefusedPhoto } from '#/graphql/upload/RefusedPhoto';
import { crashReports } from '#/platform/crashReports';

/** What the queue has to know of a call. */
export type QueuedContext = NorkContext & {
  /** Whether whoever made the change still looks at the screen. Later they are told which change was refused. */
  isAwaited?: () => boolean;
};

type Waiting = { observer: Subscriber<ApolloLink.Result>; isAwaited: () => boolean };

type Surroundings = {
  cache: ApolloCache;
  /** Answers whether the cache is saved, and never fails. */
  saveCache: () => Promise<boolean>;
  /** Sends a request on its way to the server. */
  send: (request: ApolloLink.Request) => Observable<ApolloLink.Result>;
  /** Asks for a time card that the server sees otherwise than this phone. Never fails. */
  readAgain: (timeCardId: string) => Promise<unknown>;
};

const { dispatch, subscribe } = AppStoreSetup.store;
const getQueue = () => selectQueue(AppStoreSetup.getAppState());
const getLeaving = () => AppStoreSetup.getAppState().apolloQueue.leaving ?? [];
const describe = ({ name, id }: QueuedOperation) => `${name}:${id}`;

/** Changes are only sent in the session they were made in. */
function getOwnOperations(): QueuedOperation[] {
  const owner = CurrentSession.getOwner();
  return owner ? getQueue().filter((operation) => CurrentSession.isSame(operation, owner)) : [];
}

/** A device that refuses may only be busy, so it is asked again for half a second. */
async function insist(write: () => Promise<boolean>): Promise<boolean> {
  for (const pause of [50, 150, 300]) {
    if (await write()) return true;
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
  return write();
}

/** Waits until the store is on the device, and answers whether it is. */
const save = async () =>
  (await StorePersistence.whenSaved()) || insist(() => StorePersistence.save(AppStoreSetup.getAppState()));

/** The same change, made anew: its time in the queue begins again. */
const renew = (operation: QueuedOperation): QueuedOperation => ({
  ...operation,
  id: `${operation.id.split('__')[0]}__${RandomId.make()}`,
  createdAt: GraphQLScalars.ISO8601DateTime.serialize(new Date()),
});

/** Takes changes out that were not made, and that no later start may send again. */
function drop(operations: QueuedOperation[]): void {
  for (const { id } of operations) dispatch(AppAction.ApolloQueue.RemoveOperation(id));
  dispatch(AppAction.ApolloQueue.Forget(operations));
}

/** What an earlier run left counts as made anew. */
function renewQueue(): void {
  console.log('App StartUp: Re-send all pending mutations from queue');
  for (const operation of [...getLeaving(), ...getQueue()]) {
    if (QueuedMutations.get(operation.name)) {
      dispatch(AppAction.ApolloQueue.AddOperation(renew(operation)));
    } else {
      console.log(`Mutation ${operation.name}is not handled`);
    }
    console.log(`Remove mutation from queue after app startup ${describe(operation)}`);
    dispatch(AppAction.ApolloQueue.RemoveOperation(operation.id));
  }
  dispatch(AppAction.ApolloQueue.Forget(getLeaving()));
}

/**
 * Keeps and shows queued changes until the server has answered each one. The saved queue is the only source: a change
 * made just now, one left by an earlier run and one that waited for its person to sign in again all go the same way.
 */
function create({ cache, saveCache, send, readAgain }: Surroundings) {
  const pending = PendingPunches.create(cache);
  /** Who waits for the answer to a change, by its id. */
  const waiting = new Map<string, Waiting>();
  /** Changes that are not on the device yet: nobody sees them before, and they go out after that. */
  const unsaved = new Set<string>();
  const isKept = ({ id }: QueuedOperation) => !unsaved.has(id);
  const loop = SendLoop.create({
    getOperations: getOwnOperations,
    isKept,
    send: sendOnce,
    onAnswer: finish,
    onRefusedPhoto: giveUp,
  });
  let isStarted = false;

  /** The answer is in the cache before anybody hears of it. */
  function sendOnce(operations: QueuedOperation[]): Observable<ApolloLink.Result> {
    const [operation] = operations;
    const mutation = operation && QueuedMutations.get(operation.name);
    if (!mutation) return throwError(() => new Error('This change cannot be queued'));
    const changes = operations.map((each) => each.variables);
    const joined = changes.length > 1 ? mutation.joinVariables?.(changes) : undefined;
    const variables = joined ?? mutation.parseVariables(changes[0]);
    return send({ query: mutation.document, variables }).pipe(
      first(),
      timeout(mutation.timeLimit),
      tap(({ data }) => {
        if (MutationPayload.getVerdict(data)?.length === 0)
          LateAnswers.write(() => safely(() => mutation.takeAnswer(cache, data)));
      }),
    );
  }

  async function finish(
    operation: QueuedOperation,
    { data }: ApolloLink.Result,
    errors: MutationError[],
  ): Promise<void> {
    console.log(`Remove mutation from queue after server responds successfully ${describe(operation)}`);
    const { observer, isAwaited } = waiting.get(operation.id) ?? {};
    waiting.delete(operation.id);
    if (errors.length === 0) {
      dispatch(AppAction.ApolloQueue.RemoveOperation(operation.id));
    } else {
      const refusal = QueuedMutations.get(operation.name)?.describeRefusal(cache, operation) ?? '';
      drop([operation]);
      const reading = readAgain(QueuedMutations.getTimeCardId(operation) ?? '');
      if (!isAwaited?.()) {
        // Whoever made this change has long left the screen that would have said so.
        observer?.error(new LeftToQueue());
        FlashMessage.showErrorMessage(`${refusal} ${FlashMessage.getErrorText(errors[0], '')}`.trim());
        return;
      }
      await reading;
    }
    observer?.next({ data });
    observer?.complete();
  }

  /** The punch goes its own way, without its photo, and nobody is left to wait for that. */
  function giveUp(operation: QueuedOperation, refusal: RefusedPhoto): void {
    crashReports.report(refusal);
    const mutation = QueuedMutations.get(operation.name);
    const text = mutation?.describeRefusal(cache, operation);
    const variables = mutation?.withoutFile?.(operation);
    if (variables) dispatch(AppAction.ApolloQueue.AddOperation(renew({ ...operation, variables })));
    drop([operation]);
    if (text) FlashMessage.showErrorMessage(text);
  }

  /** Shows and sends what is queued in this session, and ends the wait for what no longer is. */
  function follow(): void {
    const own = new Set(getOwnOperations().map(({ id }) => id));
    for (const [id, { observer }] of [...waiting]) {
      if (own.has(id)) continue;
      waiting.delete(id);
      observer.error(new LeftToQueue());
    }
    if (!isStarted) return;
    pending.show(getOwnOperations().filter(isKept));
    loop.run();
  }

  /**
   * The saved cache is never older than the saved queue: after a kill a waiting punch finds its time card. What has left
   * the queue is forgotten once the saved cache has the answer, and its photo last of all.
   */
  function saveChange(before: readonly QueuedOperation[], after: readonly QueuedOperation[]): void {
    const cacheSaved = insist(saveCache);
    if (after.some((operation) => !before.includes(operation))) StorePersistence.holdBack(cacheSaved);
    // What could never be saved is on its way by now, and needs its photo.
    const leaving = getLeaving().filter(isKept);
    if (leaving.length === 0) return;
    cacheSaved.then(async (isSaved) => {
      // The next change tries it again.
      if (!isSaved) return;
      dispatch(AppAction.ApolloQueue.Forget(leaving));
      if (await save()) await WaitingPhotos.release(leaving);
    });
  }

  /** What the device can't keep is sent now or not at all, and whoever made it hears how that went. */
  function sendUnkept(operations: QueuedOperation[], observer: Partial<Observer<ApolloLink.Result>>): void {
    const next = operations[1];
    const sendNext = ({ data }: ApolloLink.Result) => {
      void saveCache();
      if (!next || MutationPayload.getVerdict(data)?.length !== 0) return;
      sendUnkept([next], {
        next(answer) {
          const errors = MutationPayload.getVerdict(answer.data);
          if (!errors) NorkMutation.handleException(new Error(`No answer to ${next.name}`));
          else if (errors.length > 0) FlashMessage.showErrors(errors);
        },
        error: (error) => NorkMutation.handleError(error, true),
      });
    };
    sendOnce(operations.slice(0, 1)).pipe(tap(sendNext)).subscribe(observer);
  }

  /** Queues a change. It is shown and sent as soon as it is on the device. */
  function add(id: string, request: ApolloLink.Operation): Observable<ApolloLink.Result> {
    const {
      alongWith,
      onKept,
      isAwaited = () => true,
    }: QueuedContext = request.getContext().norkContext ?? {};
    const change = { id, name: request.operationName ?? '', variables: request.variables };
    return new Observable((observer) => {
      const owner = CurrentSession.getOwner();
      if (!owner)
        return observer.error(new Error('A change can only be queued for somebody who is signed in'));
      const createdAt = GraphQLScalars.ISO8601DateTime.serialize(new Date());
      const operations = (alongWith ? [change, alongWith] : [change]).map(
        (each): QueuedOperation => ({ ...each, operationType: 'mutation', createdAt, ...owner }),
      );
      for (const operation of operations) {
        console.log(`Add mutation to queue ${describe(operation)}`);
        unsaved.add(operation.id);
      }
      waiting.set(id, { observer, isAwaited });
      dispatch(AppAction.ApolloQueue.AddOperations(operations));
      save().then((isSaved) => {
        const isUnkept = !isSaved && waiting.delete(id);
        if (isUnkept) drop(operations);
        for (const operation of operations) unsaved.delete(operation.id);
        if (isUnkept) {
          crashReports.report(new Error('A queued change could not be saved'));
          return sendUnkept(operations, observer);
        }
        follow();
        if (onKept && waiting.has(id)) safely(onKept);
      });
    });
  }

  /** Begins to send, once the saved state and the saved cache are read. Gives the way to end it. */
  function start(): () => void {
    // A change that somebody waits for was made before this ran, in a queue that was empty.
    if (waiting.size === 0) renewQueue();
    WaitingPhotos.sweep().catch(crashReports.report);
    isStarted = true;
    let last = { queue: getQueue(), owner: CurrentSession.getOwner() };
    const leave = [
      subscribe(() => {
        const now = { queue: getQueue(), owner: CurrentSession.getOwner() };
        const isSame = now.queue === last.queue && CurrentSession.isSame(now.owner, last.owner);
        if (now.queue !== last.queue) saveChange(last.queue, now.queue);
        last = now;
        if (!isSame) follow();
      }),
      loop.start(),
    ];
    follow();
    return () => {
      isStarted = false;
      for (const end of leave) end();
    };
  }

  return { add, start, whenHeard: loop.whenHeard, refresh: pending.refresh };
}

export const OfflineQueue = { create };
