import { useEffect, useRef, useState } from 'react';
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
  const latest = useRef(matches);
  latest.current = matches;
  useEffect(
    () => (isLoaded ? PagedList.keepLaterPages(field, (args) => latest.current(args as Args)) : undefined),
    [isLoaded, field],
  );
}
