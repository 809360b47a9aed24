import { ApolloLink } from '@apollo/client';
import { Observable, type Subscription } from 'rxjs';
import { CurrentSession } from '#/graphql/CurrentSession';
import { SentOnceLink } from '#/graphql/links/SentOnceLink';
import { LeftToQueue } from '#/graphql/offline/LeftToQueue';

const currentSession = () => `${CurrentSession.getToken()} ${CurrentSession.getOwner()?.workspaceId}`;

/**
 * Operations with the same `serializationKey` in their context go out one after the other, in their order, so that an
 * older answer never replaces a newer one. What still waits when its session ends is dropped without a banner: it
 * would be signed for the next one. What has waited for minutes fails: its sender may no longer want it.
 */
function make() {
  const queues = new Map<string, (() => void)[]>();

  return new ApolloLink((operation, forward) => {
    const { serializationKey } = operation.getContext();
    if (serializationKey === undefined) return forward(operation);
    const session = currentSession();
    const key = `${session} ${serializationKey}`;
    const askedAt = Date.now();

    return new Observable((observer) => {
      let request: Subscription | undefined;
      const send = () => {
        if (currentSession() !== session) observer.error(new LeftToQueue());
        else if (Date.now() - askedAt > SentOnceLink.retryTime)
          observer.error(new Error('It waited too long'));
        else request = forward(operation).subscribe(observer);
      };
      const queue = queues.get(key) ?? [];
      queues.set(key, queue);
      if (queue.push(send) === 1) send();

      return () => {
        request?.unsubscribe();
        const place = queue.indexOf(send);
        queue.splice(place, 1);
        if (queue.length === 0) queues.delete(key);
        else if (place === 0) queue[0]?.();
      };
    });
  });
}

export const SerialLink = { make };
