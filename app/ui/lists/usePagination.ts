import { useEffect, useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/** The part of a connection's query that pages. */
export type Pagination = {
  fetchMore?: () => void;
  hasNextPage?: boolean;
  fetchingMore?: boolean;
  fetchMoreFailed?: boolean;
};

type Own = Pick<ScrollViewProps, 'onScroll' | 'onContentSizeChange'> & {
  onEndReachedThreshold?: number | null;
};

/**
 * The props with which a list loads its next page when its end is near. It goes on past pages of which the screen shows
 * nothing, and stops at a failure.
 */
export function usePagination(
  query: (Pagination & { loading: boolean }) | undefined,
  rowCount: number,
  own: Own,
) {
  const [endReachedAt, setEndReachedAt] = useState(0);
  const isAtEnd = rowCount === 0 || rowCount === endReachedAt;
  const isDue = isAtEnd && query?.hasNextPage && !query.loading && !query.fetchMoreFailed;
  const fetchMore = query?.fetchMore;
  useEffect(() => {
    if (isDue) fetchMore?.();
  }, [isDue, fetchMore]);

  const onEndReachedThreshold = own.onEndReachedThreshold ?? 0.3;
  const onEndReached = () => setEndReachedAt(rowCount);

  // The list's own event misses an end that is in sight as soon as its rows arrive.
  const metrics = useRef({ offset: 0, visible: 0, content: 0 });
  function measure(change: Partial<typeof metrics.current>) {
    const { offset, visible, content } = Object.assign(metrics.current, change);
    if (content > 0 && content - offset - visible <= onEndReachedThreshold * visible) onEndReached();
  }
  const measuring: ScrollViewProps = {
    onLayout: ({ nativeEvent }) => measure({ visible: nativeEvent.layout.height }),
    onContentSizeChange(width, height) {
      measure({ content: height });
      own.onContentSizeChange?.(width, height);
    },
    onScroll(event) {
      const { contentOffset, contentSize } = event.nativeEvent;
      measure({ offset: contentOffset?.y, content: contentSize?.height });
      own.onScroll?.(event);
    },
  };
  return fetchMore ? { ...measuring, onEndReached, onEndReachedThreshold } : undefined;
}
