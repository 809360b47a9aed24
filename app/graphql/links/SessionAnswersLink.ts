import { ApolloLink } from '@apollo/client';
import { catchError, map } from 'rxjs';
import { CurrentSession } from '#/graphql/CurrentSession';
import { MutationPayload } from '#/graphql/MutationPayload';
import { LeftToQueue } from '#/graphql/offline/LeftToQueue';

const refusalListeners = new Set<() => void>();

/** What may mean that a right is gone. Records that somebody may no longer see are not found. */
const refusals: unknown[] = ['unauthorized', 'not_authorized', 'record_not_found'];

/** Calls the listener when the server refuses something for want of a right: the session may be out of date. */
function onRefusal(listener: () => void): () => void {
  refusalListeners.add(listener);
  return () => void refusalListeners.delete(listener);
}

function isRefusal({ data, errors }: ApolloLink.Result): boolean {
  const refused = MutationPayload.get(data)?.errors;
  return [
    ...(errors ?? []).map(({ extensions }) => extensions?.code),
    ...(Array.isArray(refused) ? refused.map((error) => error?.type) : []),
  ].some((reason) => refusals.includes(reason));
}

/**
 * Drops what comes for somebody who no longer holds the phone: it would lie in the next person's cache, and show in
 * their lists, or as their error banner. Requests that say for which session they are look after themselves.
 */
const make = () =>
  new ApolloLink((operation, forward) => {
    const asking = CurrentSession.getOwner();
    if (!asking || operation.getContext().headers?.Authorization) return forward(operation);
    const isStillThere = () => CurrentSession.isSame(asking, CurrentSession.getOwner());
    return forward(operation).pipe(
      catchError((error) => {
        throw isStillThere() ? error : new LeftToQueue();
      }),
      map((answer) => {
        if (!isStillThere()) throw new LeftToQueue();
        if (isRefusal(answer)) for (const listener of [...refusalListeners]) listener();
        return answer;
      }),
    );
  });

export const SessionAnswersLink = { make, onRefusal };
