import type { ErrorLike, OperationVariables } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { FlashMessageHosts, type FlashMessageRequest } from '#/core/FlashMessageHosts';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { NorkMutation } from '#/graphql/NorkMutation';

/**
 * Asks the server whether an earlier attempt arrived, before something is created again. A failure shows its banner,
 * as that of a mutation does, and gives nothing.
 */
export function useServerCheck() {
  const client = useApolloClient();
  const errorBanner = useRef<FlashMessageRequest>(undefined);
  return async function check<Data, Variables>(
    query: GraphQLDocument<Data, Variables>,
    variables: Variables,
  ) {
    if (errorBanner.current) FlashMessageHosts.clear(errorBanner.current);
    const { data, error } = await client
      .query({
        query: query as GraphQLDocument<Data, OperationVariables>,
        variables: variables as OperationVariables,
        fetchPolicy: 'no-cache',
      })
      .catch((failure: ErrorLike) => ({ data: undefined, error: failure }));
    errorBanner.current = error && NorkMutation.handleError(error, true);
    return error ? undefined : GraphQLRecords.read(data as Wire<Data> | undefined);
  };
}
