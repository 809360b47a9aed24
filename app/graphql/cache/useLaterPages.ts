import { useEffect, useState } from 'react';
import { useLatest } from '#/core/useLatest';
import { PagedList } from '#/graphql/cache/PagedList';

/**
 * Keeps the reader's place in a paged list over a refetch. Its first answer still drops the pages of an earlier visit.
 */
export function useLaterPages<Args>(
  query: { loading: boolean; error?: unknown },
  field: string,
  matches: (args: Args) => boolean,
): void {
  const [isLoaded, setLoaded] = useState(false);
  if (!isLoaded && !query.loading && !query.error) setLoaded(true);
  const isMeant = useLatest((args: unknown) => matches(args as Args));
  useEffect(() => (isLoaded ? PagedList.keepLaterPages(field, isMeant) : undefined), [isLoaded, field]);
}
