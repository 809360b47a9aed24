/*
 * Gives a button a `load` function and a flag to show while it runs. The record is fetched from
 * the network, failures are turned into ordinary values, and the outcome is handed to
 * `whileInFront`, which decides whether anything is still to be done with it.
 */
import type { ErrorLike } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { NorkMutation } from '#/graphql/NorkMutation';
import { QueryBuilder, type RootField } from '#/graphql/QueryBuilder';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';

/** For a button that needs a record as the server has it now. Without one a banner says why. */
export function useLoadOnPress<Data>(query: GraphQLDocument<Data, { id: string }>) {
  const client = useApolloClient();
  const whileInFront = useWhileInFront();
  const [loading, setLoading] = useState(false);

  async function load(id: string, onLoaded: (record: NonNullable<RootField<Data>>) => void) {
    if (loading) return;
    setLoading(true);
    // A rejected query is given the same shape as an answered one, so the lines below run either
    // way.
    const { data, error } = await client
      .query({ query, variables: { id }, fetchPolicy: 'network-only' })
      .catch((failure: ErrorLike) => ({ data: undefined, error: failure }));
    // Stands outside `whileInFront`, so the flag is cleared even if the user has moved to another
    // screen.
    setLoading(false);
    whileInFront(() => {
      if (error) return NorkMutation.handleError(error, true);
      const record = QueryBuilder.getRootField(GraphQLRecords.read(data as Wire<Data> | undefined));
      if (record) onLoaded(record as NonNullable<RootField<Data>>);
      else FlashMessage.showErrors([{ type: 'record_not_found', fullMessage: '' }]);
    });
  }
  return [load, loading] as const;
}
