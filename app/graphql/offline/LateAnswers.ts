import { ApolloLink } from '@apollo/client';
import { Observable } from 'rxjs';

type Change = { write: () => void; askedBefore: Set<ApolloLink.Operation> };

const asked = new Set<ApolloLink.Operation>();
const changes = new Set<Change>();

/**
 * Writes into the cache what the server has made of a change. What was asked before and is answered later may not know
 * the change yet, so it is written again over each such answer.
 */
function write(change: () => void): void {
  change();
  if (asked.size > 0) changes.add({ write: change, askedBefore: new Set(asked) });
}

function forget(operation: ApolloLink.Operation): void {
  asked.delete(operation);
  for (const change of changes) {
    change.askedBefore.delete(operation);
    if (change.askedBefore.size === 0) changes.delete(change);
  }
}

/** Has to be the first: once it has handed an answer on, the client has written it. */
const link = new ApolloLink((operation, forward) => {
  // Events tell of chats alone.
  if (operation.operationType === 'subscription') return forward(operation);
  return new Observable((observer) => {
    asked.add(operation);
    const subscription = forward(operation).subscribe({
      next(answer) {
        observer.next(answer);
        for (const change of changes) if (change.askedBefore.has(operation)) change.write();
      },
      error: (error) => observer.error(error),
      complete: () => observer.complete(),
    });
    return () => {
      subscription.unsubscribe();
      forget(operation);
    };
  });
});

export const LateAnswers = { link, write };
