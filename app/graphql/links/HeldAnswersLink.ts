import { ApolloLink } from '@apollo/client';
import { concatMap, Observable } from 'rxjs';

/** No answer waits longer, whatever became of the gesture. */
const longestHold = 3000;

const holds = new Set<unknown>();
const waiting = new Set<() => void>();

/**
 * Keeps the answers to queries from the cache until the returned function is called. Writing a large one takes the
 * thread for many frames, which would stop whatever is moving under a finger.
 */
function hold(): () => void {
  const release = () => {
    clearTimeout(timer);
    holds.delete(release);
    if (holds.size === 0) for (const deliver of [...waiting]) deliver();
  };
  const timer = setTimeout(release, longestHold);
  holds.add(release);
  return release;
}

const whenReleased = <Answer>(answer: Answer) =>
  new Observable<Answer>((observer) => {
    const deliver = () => {
      observer.next(answer);
      observer.complete();
    };
    if (holds.size === 0) deliver();
    else waiting.add(deliver);
    return () => waiting.delete(deliver);
  });

const link = new ApolloLink((operation, forward) =>
  operation.operationType === 'query' ? forward(operation).pipe(concatMap(whenReleased)) : forward(operation),
);

export const HeldAnswersLink = { link, hold };
