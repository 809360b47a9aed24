import { ApolloLink } from '@apollo/client';
import { Observable, type Subscription } from 'rxjs';

/** Operations with the same `serializationKey` in their context go out one after the other, in their order. */
function make() {
  const queues = new Map<string, (() => void)[]>();

  return new ApolloLink((operation, forward) => {
    const key: string | undefined = operation.getContext().serializationKey;
    if (key === undefined) return forward(operation);

    return new Observable((observer) => {
      let request: Subscription | undefined;
      const send = () => {
        request = forward(operation).subscribe(observer);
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
