export type Awaitable = { initialLoading: boolean; result?: { data: unknown } };

/** Whether a query has nothing to show yet. A list's `initialLoading` also holds while it shows from the cache. */
export const isAwaited = ({ initialLoading, result }: Awaitable): boolean =>
  initialLoading && result?.data === undefined;
