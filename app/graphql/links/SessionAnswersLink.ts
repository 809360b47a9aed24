import { ApolloLink } from '@apollo/client';
import { catchError, map } from 'rxjs';
import { CurrentSession } from '#/graphql/CurrentSession';
import { LeftToQueue } from '#/graphql/offline/LeftToQueue';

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
        if (isStillThere()) return answer;
        throw new LeftToQueue();
      }),
    );
  });

export const SessionAnswersLink = { make };
