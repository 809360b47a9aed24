import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { AnimatedProgressBinding } from '#/ui/status/AnimatedProgressBinding';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { useOnReconnect } from '#/ui/status/useOnReconnect';
import { Spacing } from '#/ui/theme/Spacing';

type ItemQuery<Item> = QueryStatus & { item: Item };
type ListQuery = QueryStatus & { items: readonly unknown[]; fetchingMore: boolean };

type Common = {
  /** In place of the error screen or of an empty list, once the server has said that there is nothing. */
  empty?: ReactNode;
  /** The thin bar while newer data is on its way. */
  showsBar?: boolean;
};

type ItemProps<Item> = Common & {
  /** What `use` of a query builder gives. */
  query: ItemQuery<Item>;
  children: (item: NonNullable<Item>) => ReactNode;
};

type ListProps = Common & {
  /** What `use` of a connection builder gives. */
  query: ListQuery;
  children?: ReactNode;
};

/**
 * Draws what a query's data is not there to draw: the spinner of the first load, a failure with a way to try again, and
 * "nothing here". Everything else is the children's.
 *
 *     <QueryView query={shiftQuery}>{(shift) => <ShiftDetails shift={shift} />}</QueryView>
 *
 * A `List` takes the query itself, and needs no `QueryView` around it.
 */
export function QueryView<Item>(props: ItemProps<Item> | ListProps) {
  const { query, empty, showsBar = true } = props;
  const isEmpty = 'items' in query ? query.items.length === 0 : query.item == null;
  const fetchingMore = 'items' in query && query.fetchingMore;

  if (query.failed) return <QueryFailure loading={query.loading} onRetry={query.refetch} />;
  if (isEmpty) {
    // A query for one record doesn't count other variables as a first load.
    const firstAnswerIsOnItsWay =
      query.initialLoading || ('item' in query && query.loading && !query.refetching);
    if (firstAnswerIsOnItsWay) return <Nork__UI_LoadingSpinner fullScreen containerStyle={styles.loading} />;
    if (empty !== undefined) return <Empty query={query}>{empty}</Empty>;
    if ('item' in query) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
  }
  return (
    <>
      {showsBar && <AnimatedProgressBinding.NorkProgressBar loading={query.loading && !fetchingMore} />}
      {'items' in query
        ? (props as ListProps).children
        : (props as ItemProps<Item>).children(query.item as NonNullable<Item>)}
    </>
  );
}

type PartProps = { query: QueryStatus };

/** The error state of a query that has nothing to show. */
export function QueryFailure({ loading, onRetry }: { loading: boolean; onRetry: () => Promise<void> }) {
  useOnReconnect(onRetry);
  return (
    <Nork__UI_ErrorScreen message={t('something_went_wrong')}>
      <Nork__UI_Button.PrimaryButton
        text={t('retry')}
        loading={loading}
        onPress={() => void onRetry()}
        containerStyle={styles.retry}
      />
    </Nork__UI_ErrorScreen>
  );
}

/** Can be pulled to refresh like the list that will stand here. */
function Empty({ query: { refetch, refetching }, children }: PartProps & { children: ReactNode }) {
  return (
    <ScrollView
      style={styles.empty}
      contentContainerStyle={styles.emptyContent}
      refreshControl={<Nork__UI_RefreshControl refreshing={refetching} onRefresh={() => void refetch()} />}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // What stands below keeps as far away as what stands above.
  loading: { paddingBottom: Nork__UI_LoadingSpinner.Styles.container.paddingTop },
  retry: { marginTop: Spacing.s8 },
  empty: { flex: 1 },
  emptyContent: { flexGrow: 1 },
});
