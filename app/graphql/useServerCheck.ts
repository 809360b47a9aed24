import type { ErrorLike, OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { FlashMessage } from '#/core/FlashMessage';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { NorkMutation } from '#/graphql/NorkMutation';

/**
 * Asks the server for something as it is right now: whether an earlier attempt arrived, or a record before it is changed
 * or opened. A failure shows its banner, as that of a mutation does, and gives nothing. With
 * "network-only" the screens show the answer, too.
 */
export function useServerCheck() {
  const client = useApolloClient();
  return async function check<Data, Variables>(
    query: GraphQLDocument<Data, Variables>,
    variables: Variables,
    fetchPolicy: 'network-only' | 'no-cache' = 'no-cache',
  ) {
    FlashMessage.clearErrors();
    const { data, error } = await client
      .query({
        query: query as GraphQLDocument<Data, OperationVariables>,
        variables: variables as OperationVariables,
        fetchPolicy,
      })
      .catch((failure: ErrorLike) => ({ data: undefined, error: failure }));
    if (!error) return GraphQLRecords.read(data as Wire<Data> | undefined);
    NorkMutation.handleError(error, true);
    return undefined;
  };
}
