import type { ApolloClient, OperationVariables } from '@apollo/client';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphQLVariables } from '#/graphql/GraphQLVariables';

/**
 * Follows a subscription until the function that it gives is called. The records of each event are in the cache
 * already; errors change nothing.
 */
function subscribe<Event, Variables>(
  client: ApolloClient,
  document: GraphQLDocument<Event, Variables>,
  variables: Variables,
  onEvent?: (event: Event) => void,
): () => void {
  const subscription = client
    .subscribe({
      query: document as GraphQLDocument<Event, OperationVariables>,
      variables: GraphQLVariables.withoutAbsent(variables) as OperationVariables,
    })
    .subscribe({
      next: ({ data }) => data && onEvent?.(GraphQLRecords.read(data as Wire<Event>)),
      error: () => undefined,
    });
  return () => subscription.unsubscribe();
}

export const NorkSubscription = { subscribe };
