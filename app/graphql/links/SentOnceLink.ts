import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { defer, finalize, first, merge, mergeMap, Observable, retry, tap, timer } from 'rxjs';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { SentChange } from '#/core/store/SessionSlice';
import { CurrentSession } from '#/graphql/CurrentSession';
import { GraphqlCache } from '#/graphql/cache/GraphqlCache';
import { MutationPayload } from '#/graphql/MutationPayload';
import { LeftToQueue } from '#/graphql/offline/LeftToQueue';
import { RandomId } from '#/graphql/RandomId';
import { connection } from '#/platform/connection';

/** Later, the same input is a new wish: what was made may have been used, or cancelled, since. */
const retryTime = 5 * 60_000;

/**
 * How the names of the mutations begin that can happen only once: a second time they would make another record, or be
 * refused. Any other may be repeated as it is, and has to be: a colleague may have changed the record back.
 */
const singleWords =
  /^(accept|answer|approve|cancel|claim|confirm|copy|create|destroy|draft|invite|offer|publish|reassign|reject|request|resubmit|signup|submit|swap|upload|withdraw)[A-Z]/;
const happensOnce = (mutation: string) => singleWords.test(mutation);

function getMutation({ query, operationType }: ApolloLink.Operation): string | undefined {
  const [field] = operationType === 'mutation' ? getMainDefinition(query).selectionSet.selections : [];
  return field?.kind === 'Field' ? field.name.value : undefined;
}

const getSent = () => AppStoreSetup.getAppState().session.sentChanges ?? [];
const setSent = (changes: readonly SentChange[]) =>
  AppStoreSetup.store.dispatch(AppAction.Session.SetSentChanges(changes));

/** Whether a call of this mutation failed or still runs: nobody knows what it has made. It outlasts a restart. */
const isInDoubt = (mutation: string) => getSent().some(({ wish }) => JSON.parse(wish)[0] === mutation);

let stopWaiting: (() => void) | undefined;

/** What was sent may have been made all the same: the lists are read again, as soon as there is a connection. */
function readAgain(): void {
  stopWaiting?.();
  stopWaiting = connection.isOnline() ? undefined : connection.subscribe(readAgain);
  if (!stopWaiting) GraphqlCache.cache.lists?.reloadShown();
}

const untilOnline = new Observable<void>((observer) => {
  const check = () => connection.isOnline() && observer.next();
  check();
  return connection.subscribe(check);
});

/**
 * Sends again what got no answer, once there is a connection, and not in the name of whoever has signed in since. Nor
 * after `retryTime`: "I'm ten minutes late" would be wrong the next morning.
 */
function repeat(send: () => Observable<ApolloLink.Result>, mayRepeat = async () => true) {
  // Without a connection nothing has gone out, and its sender learns that at once.
  if (!connection.isOnline()) return send();
  const sender = CurrentSession.getOwner();
  const end = new Date(Date.now() + retryTime);
  const delay = (error: unknown) =>
    timer(1000).pipe(
      mergeMap(() => merge(untilOnline, timer(end)).pipe(first())),
      mergeMap(async () => {
        if (Date.now() >= +end || !CurrentSession.isSame(sender, CurrentSession.getOwner())) throw error;
        // Its sender has been told why.
        if (!(await mayRepeat())) throw new LeftToQueue();
      }),
    );
  return defer(send).pipe(retry({ count: 2, delay }));
}

/**
 * Nothing is made twice, whoever sends it: each mutation that can happen only once gets a key. When its answer was lost,
 * the same input goes out under the same key, and the server answers with what it has done already. An input that
 * brings a key keeps it, and is repeated by itself. So is what has `mayRepeat` in its context, if that agrees.
 */
function make() {
  /** The keys whose answers may still come. Whatever else was sent is lost, also by an earlier run. */
  const underway = new Set<string>();

  return new ApolloLink((operation, forward) => {
    const { input } = operation.variables as { input?: { clientMutationId?: string } };
    const mutation = getMutation(operation);
    if (!mutation || !happensOnce(mutation) || !input) return forward(operation);
    if (input.clientMutationId) return repeat(() => forward(operation));

    const wish = JSON.stringify([mutation, input]);
    const sent = getSent().filter(({ at }) => Math.abs(Date.now() - at) < retryTime);
    // Two equal shifts may be sent side by side.
    const key = sent.find((each) => each.wish === wish && !underway.has(each.key))?.key ?? RandomId.make();
    const others = (changes: readonly SentChange[]) => changes.filter((each) => each.key !== key);
    underway.add(key);
    setSent([...others(sent), { wish, key, at: Date.now() }]);
    operation.variables = { ...operation.variables, input: { ...input, clientMutationId: key } };

    const { mayRepeat } = operation.getContext();
    const send = () => forward(operation);
    return (mayRepeat ? repeat(send, mayRepeat) : send()).pipe(
      tap({
        next: ({ data }) => {
          if (MutationPayload.get(data)) setSent(others(getSent()));
          else readAgain();
        },
        error: readAgain,
      }),
      finalize(() => underway.delete(key)),
    );
  });
}

export const SentOnceLink = { make, happensOnce, isInDoubt, retryTime };
