import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { CurrentSession } from '#/graphql/CurrentSession';
import { LeftToQueue } from '#/graphql/offline/LeftToQueue';

/**
 * Drops what comes for somebody who no longer holds the phone: it would lie in the next person's cache, and show in
 * their lists. Requests that say for which session they are look after themselves.
 */
const make = () =>
  new ApolloLink((operation, forward) => {
    const asking = CurrentSession.getOwner();
    if (!asking || operation.getContext().headers?.Authorization) return forward(operation);
    return forward(operation).pipe(
      map((answer) => {
        if (CurrentSession.isSame(asking, CurrentSession.getOwner())) return answer;
        throw new LeftToQueue();
      }),
    );
  });

export const SessionAnswersLink = { make };
