import { useFragment } from '@apollo/client/react';
import { useState } from 'react';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';

/**
 * For a form that opens on the record of its route: the record as the cache holds it by now. One that is deleted
 * meanwhile stays as it was, so that nothing typed goes with it.
 */
export function useNewestRecord<Stored extends { id: string }>(
  fragment: GraphQLDocument<Stored>,
  record: Stored,
): Stored {
  const { fragmentName, typeName } = CacheRecords.describe(fragment);
  const { complete, data } = useFragment({
    fragment,
    fragmentName,
    from: { __typename: typeName, id: record.id },
  });
  const [newest, setNewest] = useState(record);
  const cached = complete ? GraphQLRecords.read(data as Wire<Stored>) : undefined;
  if (cached && cached !== newest) setNewest(cached);
  return cached ?? newest;
}
