import { memo, type ReactElement, type ReactNode, type Ref, useCallback, useMemo, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { t } from '#/i18n/I18n';
import { ListCell } from '#/ui/lists/ListCell';
import { ListFooter } from '#/ui/lists/ListFooter';
import { itemRows, type ListRow, type ListSection, sectionRows } from '#/ui/lists/listRows';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { RecyclingList } from '#/ui/lists/RecyclingList';
import { type ListHandle, useListScrolling } from '#/ui/lists/useListScrolling';
import { type Pagination, usePagination } from '#/ui/lists/usePagination';
import { AnimatedProgressBinding } from '#/ui/status/AnimatedProgressBinding';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { QueryFailure } from '#/ui/status/QueryView';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

export type { ListHandle };

/** What `use` of any query gives. Only a connection has the pagination part. */
export type ListQuery = QueryStatus & Pagination;

type Content<Item, Section> =
  | { items: readonly Item[]; sections?: undefined }
  /** The list is empty without sections; a section without items still has its header and footer. */
  | { sections: readonly (Section & ListSection<Item>)[]; items?: undefined };

type PassedOn = Pick<
  FlatListProps<unknown>,
  | 'contentContainerStyle'
  | 'getItemLayout'
  | 'initialNumToRender'
  | 'inverted'
  | 'keyboardDismissMode'
  | 'maintainVisibleContentPosition'
  | 'onContentSizeChange'
  | 'onEndReachedThreshold'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'scrollEnabled'
  | 'maxToRenderPerBatch'
  | 'windowSize'
  | 'tabIndex'
>;

type Props<Item, Section> = Content<Item, Section> &
  PassedOn & {
    /** Brings the loading and error states, pull-to-refresh and pagination. Without it the items simply show. */
    query?: ListQuery;
    renderItem: (item: Item, index: number) => ReactNode;
    /** The item's `id`, or else its index, unless given. Unique within a section. */
    keyExtractor?: (item: Item, index: number) => string;
    /** Needs a background of its own: rows pass under it. */
    renderSectionHeader?: (section: Section) => ReactNode;
    renderSectionFooter?: (section: Section) => ReactNode;
    stickySectionHeaders?: boolean;
    /** Between two items: a line with this left inset, an element, or nothing. A line at the margin unless given. */
    separator?: number | ReactElement | false;
    /** Scrolls with the list, and stays while it is loading, failed or empty. */
    header?: ReactNode;
    /** Below the items or the empty state. */
    footer?: ReactNode;
    /** Shows only once the server has said that there is nothing. */
    empty?: ReactNode;
    /** In place of the spinner of the first load. */
    placeholder?: ReactNode;
    /** The error state as one line with its retry, for a list that has only a part of the screen. */
    compactFailure?: boolean;
    /** What a pull does in place of the query's `refetch`; false for no pull-to-refresh. */
    onRefresh?: (() => Promise<unknown>) | false;
    /**
     * The height of every item, for a list that reuses their views: see `RecyclingList`. Such a list has no sections,
     * `header` or `ref`, and of a `FlatList`'s props only the content's style. Give `style` a background colour.
     */
    recycledHeight?: number;
    style?: StyleProp<ViewStyle>;
    ref?: Ref<ListHandle>;
  };

const idOrIndex = (item: unknown, index: number) =>
  (item as { id?: string } | undefined)?.id ?? String(index);
const renderScrollView = (props: ScrollViewProps) => <PageScrollView {...props} />;
const keyOfRow = ({ key }: { key: string }) => key;

/** Or a list hands its rows a new `renderItem` with each render, and all render again. The types don't know of it. */
const keepsRenderItem = { strictMode: true };

/** A browser's list renders all of its cells again whenever it mounts one more. The phone's doesn't. */
function RowContent<Row>({ row, render }: { row: Row; render: (row: Row) => ReactNode }) {
  return render(row);
}
const MemoizedRow = memo(RowContent) as typeof RowContent;

/** The indicator shows for a pull only, not for a refetch in the background. */
function useRefreshControl(refresh: (() => Promise<unknown>) | false | undefined) {
  const [refreshing, setRefreshing] = useState(false);
  if (!refresh) return undefined;
  const pull = () => {
    const end = () => setRefreshing(false);
    setRefreshing(true);
    refresh().then(end, end);
  };
  return <Nork__UI_RefreshControl refreshing={refreshing} onRefresh={pull} />;
}

/** How the list ends: with the last item there is, or short of it. */
function getEnd(query: ListQuery | undefined, isEmpty: boolean): 'complete' | 'loading' | 'failed' {
  if (!query) return 'complete';
  if (query.failed || query.fetchMoreFailed) return 'failed';
  if (query.hasNextPage || query.fetchingMore) return 'loading';
  // A query for one record doesn't count other variables as a first load.
  const isFirstLoad = query.initialLoading || ('item' in query && query.loading && !query.refetching);
  return isEmpty && isFirstLoad ? 'loading' : 'complete';
}

/**
 * The list of every screen, flat or in sections. The items may be the query's own or derived from them.
 *
 *     const query = LeavesNorkQuery.use({ filter });
 *     <List query={query} items={query.items} renderItem={(leave) => <LeaveRow leave={leave} />} empty={<NoLeaves />} />
 */
export function List<Item, Section extends ListSection<Item> = ListSection<Item>>({
  query,
  items,
  sections,
  renderItem,
  keyExtractor = idOrIndex,
  renderSectionHeader,
  renderSectionFooter,
  inverted,
  stickySectionHeaders = !inverted,
  separator = Nork__UI_SeparatorLine.defaultLeftMargin,
  header,
  footer,
  empty,
  placeholder = <Nork__UI_LoadingSpinner fullScreen />,
  compactFailure,
  recycledHeight,
  onRefresh = inverted ? false : query?.refetch,
  style,
  contentContainerStyle,
  ref,
  ...passedOn
}: Props<Item, Section>) {
  const rows = useMemo<ListRow<Item, Section>[]>(
    () => (sections ? sectionRows<Item, Section>(sections, keyExtractor) : itemRows(items, keyExtractor)),
    [items, sections, keyExtractor],
  );
  const isSticky = stickySectionHeaders && renderSectionHeader !== undefined;
  const stickyIndices = useMemo(
    // The list's own header counts as the first.
    () => (isSticky ? rows.flatMap(({ kind }, index) => (kind === 'header' ? [index + 1] : [])) : undefined),
    [rows, isSticky],
  );
  const renderContent = useCallback(
    (row: ListRow<Item, Section>) => {
      if (row.kind !== 'item') {
        return <>{(row.kind === 'header' ? renderSectionHeader : renderSectionFooter)?.(row.section)}</>;
      }
      return (
        <>
          {row.index > 0 &&
            (typeof separator === 'number' ? <Nork__UI_SeparatorLine marginLeft={separator} /> : separator)}
          {renderItem(row.item, row.index)}
        </>
      );
    },
    [renderItem, renderSectionHeader, renderSectionFooter, separator],
  );
  const renderRow = useCallback(
    ({ item }: { item: ListRow<Item, Section> }) => <MemoizedRow row={item} render={renderContent} />,
    [renderContent],
  );

  const heightOf = useCallback(() => recycledHeight ?? 0, [recycledHeight]);

  const scrolling = useListScrolling(ref, rows);
  const pagination = usePagination(query, rows.length, passedOn);
  const refreshControl = useRefreshControl(onRefresh);
  const isEmpty = rows.length === 0;
  const end = getEnd(query, isEmpty);
  const retry = async () => (query?.failed ? query.refetch() : query?.fetchMore?.());
  // With items it must grow with each page, or the end of a short list would be reached only once.
  const contentStyle = [contentContainerStyle, { flexGrow: isEmpty ? 1 : 0 }];
  const emptyState = (
    <View style={[!footer && styles.filling, end === 'failed' && styles.failure]}>
      {end === 'complete' && empty}
      {end === 'loading' && placeholder}
      {end === 'failed' &&
        (compactFailure ? (
          <ListFooter.Failed message={t('load_failed')} onRetry={retry} />
        ) : (
          <QueryFailure loading={!!query?.loading} onRetry={retry} />
        ))}
    </View>
  );
  const ending = (
    <View>
      {!isEmpty && end === 'loading' && <ListFooter.Loading isTurning={!!query?.fetchingMore} />}
      {!isEmpty && end === 'failed' && <ListFooter.Failed onRetry={retry} />}
      {(!isEmpty || end === 'complete') && footer}
    </View>
  );

  return (
    <View style={[NorkStyles.flex, style]}>
      {query && !inverted && (
        <AnimatedProgressBinding.NorkProgressBar loading={query.loading && !query.fetchingMore && !isEmpty} />
      )}
      {recycledHeight ? (
        <RecyclingList
          items={rows}
          heightOf={heightOf}
          renderItem={renderContent}
          reach={1}
          holdsAnswers={false}
          headerHeight={0}
          footer={ending}
          empty={
            isEmpty && (
              <>
                {emptyState}
                {ending}
              </>
            )
          }
          refreshControl={refreshControl}
          contentContainerStyle={contentStyle}
          scrollProps={{
            onLayout: pagination?.onLayout,
            onContentSizeChange: pagination?.onContentSizeChange,
            onScroll: pagination?.onScroll,
            keyboardShouldPersistTaps: 'handled',
            showsVerticalScrollIndicator: true,
          }}
        />
      ) : (
        <FlatList
          initialNumToRender={15}
          keyboardShouldPersistTaps="handled"
          // On Android, clipping crashes with sticky headers that move, and takes the focus from text fields.
          removeClippedSubviews={false}
          {...keepsRenderItem}
          {...passedOn}
          {...pagination}
          {...scrolling}
          data={rows}
          keyExtractor={keyOfRow}
          renderItem={renderRow}
          inverted={inverted}
          stickyHeaderIndices={stickyIndices}
          CellRendererComponent={ListCell}
          // The end of an inverted list is its top.
          renderScrollComponent={inverted ? undefined : renderScrollView}
          refreshControl={refreshControl}
          contentContainerStyle={contentStyle}
          ListHeaderComponent={<View>{header}</View>}
          ListEmptyComponent={emptyState}
          ListFooterComponent={ending}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flexGrow: 1 }, failure: { paddingBottom: Spacing.s8 } });
