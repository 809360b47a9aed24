import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { FlatList } from 'react-native';
import type { ListRow } from '#/ui/lists/listRows';

type ScrollOptions = { animated?: boolean };

export type ListHandle = {
  scrollToTop: (options?: ScrollOptions) => void;
  scrollToEnd: (options?: ScrollOptions) => void;
  /** Into the middle of the list. A key that the list doesn't hold is ignored. */
  scrollToItem: (key: string, options?: ScrollOptions) => void;
  /** Its header to the top. */
  scrollToSection: (key: string, options?: ScrollOptions) => void;
};

type Failure = { index: number; averageItemLength: number; highestMeasuredFrameIndex: number };

const retryDelay = 100;
/** So many attempts in a row that bring no row nearer end the search. */
const mostAttempts = 10;

/** Gives the list its handle. Rows need no known heights: one that is not rendered yet is approached step by step. */
export function useListScrolling<Row extends ListRow<unknown, { key: string }>>(
  handle: Ref<ListHandle> | undefined,
  rows: readonly Row[],
) {
  const list = useRef<FlatList<Row>>(null);
  const latestRows = useRef(rows);
  latestRows.current = rows;
  const retry = useRef<() => void>(undefined);
  const progress = useRef({ measured: -1, attempts: 0 });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(handle, () => {
    function scrollToRow(matches: (row: Row) => boolean, viewPosition: number, animated = true) {
      clearTimeout(timer.current);
      const index = latestRows.current.findIndex(matches);
      if (index < 0) return;
      retry.current = () => scrollToRow(matches, viewPosition, animated);
      list.current?.scrollToIndex({ index, viewPosition, animated });
    }
    return {
      scrollToTop: ({ animated = true } = {}) => list.current?.scrollToOffset({ offset: 0, animated }),
      // The scroll view's own end: the list's is an estimate, and knows nothing of a header above no rows.
      scrollToEnd: ({ animated = true } = {}) =>
        (list.current?.getScrollResponder() as unknown as FlatList | undefined)?.scrollToEnd({ animated }),
      scrollToItem: (key, { animated } = {}) =>
        scrollToRow((row) => row.kind === 'item' && row.itemKey === key, 0.5, animated),
      scrollToSection: (key, { animated } = {}) =>
        scrollToRow((row) => row.kind === 'header' && row.section.key === key, 0, animated),
    };
  }, []);

  return {
    ref: list,
    onScrollToIndexFailed({ index, averageItemLength, highestMeasuredFrameIndex: measured }: Failure) {
      const attempts = measured === progress.current.measured ? progress.current.attempts + 1 : 0;
      progress.current = { measured, attempts: attempts % mostAttempts };
      if (attempts === mostAttempts) return;
      list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      timer.current = setTimeout(() => retry.current?.(), retryDelay);
    },
  };
}
