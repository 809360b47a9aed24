import type { ApolloClient, OperationVariables } from '@apollo/client';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';
import type { SubscriptionContext } from '#/graphql/links/AnyCableLink';
import { safely } from '#/graphql/safely';

/** The client would open equal subscriptions only once, and tell only the first when it begins. */
const makeContext = (onStart: SubscriptionContext['onStart']) => ({ onStart, queryDeduplication: false });

/**
 * Follows a subscription until the function that it gives is called. The records of each event are in the cache
 * already; errors change nothing.
 */
function subscribe<Event, Variables>(
  client: ApolloClient,
  document: GraphQLDocument<Event, Variables>,
  variables: Variables,
  { onEvent, onStart }: { onEvent?: (event: Event) => void; onStart?: () => void } = {},
): () => void {
  const subscription = client
    .subscribe({
      query: document as GraphQLDocument<Event, OperationVariables>,
      variables: GraphQLVariables.withoutAbsent(variables) as OperationVariables,
      context: makeContext(onStart),
    })
    .subscribe({
      next: ({ data }) => data && safely(() => onEvent?.(GraphQLRecords.read(data as Wire<Event>))),
      error: () => undefined,
    });
  return () => subscription.unsubscribe();
}

/**
 * What happens before a subscription begins, or while its connection is lost, is never told. Gives the `onStart` after
 * which `read` asks for everything again. A load that is on its way by then may know nothing of it, and is waited for.
 */
function useCatchUp(read: () => void, loading: boolean): () => void {
  // Counted: a flag that is cleared and set again before the next render looks unchanged, and would stay set for good.
  const [starts, setStarts] = useState(0);
  const startsRead = useRef(0);
  useEffect(() => {
    if (starts === startsRead.current || loading) return;
    startsRead.current = starts;
    read();
  }, [starts, loading, read]);
  return useCallback(() => setStarts((count) => count + 1), []);
}

export const NorkSubscription = { makeContext, subscribe, useCatchUp };
