import { useEffect } from 'react';

type Paged = { hasNextPage: boolean; loading: boolean; fetchMoreFailed: boolean; fetchMore: () => void };

/** Loads page after page, for a list that is only right when it is whole. Stops at a failure. */
export function useAllPages({ hasNextPage, loading, fetchMoreFailed, fetchMore }: Paged) {
  const isDue = hasNextPage && !loading && !fetchMoreFailed;
  useEffect(() => {
    if (isDue) fetchMore();
  }, [isDue, fetchMore]);
}
