/*
 * Provides the frame and the building blocks shared by the dashboard's tabs. The page reads the
 * stored filter for its type, puts the filter button in the header and describes the period above
 * its children. Inside it, one Boxes goes with one query and swaps its content for a retry when
 * that query fails. Each Box holds a Figure, and the tabs decide on loading themselves through
 * isLoading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashboardFilters, type DashboardFilterType } from '#/features/home/dashboard/DashboardFilters';
import { LoadFailed } from '#/features/home/LoadFailed';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { gutterSize, marginSize } = GridMetrics;

type PageProps = {
  /**
   * Picks the stored filter to describe and is passed on to the filter screen, so both work on the
   * same one.
   */
  filterType: DashboardFilterType;
  /**
   * Whether this tab is in front, and so may set the header.
   */
  isActive: boolean;
  /** A pull refetches them all. */
  queries: readonly QueryStatus[];
  children: ReactNode;
};

/**
 * One refetching query is enough to show the refresh control as busy, so it stays until the
 * slowest has finished.
 */
function Page({ filterType, isActive, queries, children }: PageProps) {
  const filter = DashboardFilters.useStored(filterType);
  // Marked as filtering for any stored filter, even one that equals the current month.
  const right = (
    <Nork__UI_Filters.FilterButton
      isFiltering={filter !== undefined}
      onPress={() => navigate('DASHBOARD_FILTER_SCREEN', { filterType })}
    />
  );
  // Both tabs can be mounted under one header. The hook has to run on each render, so the tab
  // behind passes an empty object instead of skipping it; otherwise its button could replace that
  // of the tab in front.
  useHeader(isActive ? { right } : {});
  return (
    <PageScrollView
      style={{ backgroundColor: Theme.useColor('systemGroupedBackground') }}
      contentContainerStyle={styles.page}
      refreshControl={
        <Nork__UI_RefreshControl
          refreshing={queries.some(({ refetching }) => refetching)}
          onRefresh={() => void Promise.all(queries.map((query) => query.refetch()))}
        />
      }
    >
      <Nork__UI_Text.Title3 color="secondaryLabel" style={styles.heading}>
        {filter
          ? DashboardFilters.buildFilterDescription(filter)
          : t('company_dashboard_screen.overview.this_month_data')}
      </Nork__UI_Text.Title3>
      {children}
    </PageScrollView>
  );
}

/** Also while another period loads for the first time. */
const isLoading = (query: QueryStatus & { item: unknown }) => query.loading && !query.item;

/** The boxes of one query, two in a row. A failed load shows a retry, never zeros. */
function Boxes({ query, children }: { query: QueryStatus; children: ReactNode }) {
  // Only this query's boxes give way to the retry. On a page with two queries the other section
  // keeps its figures.
  return query.failed ? <LoadFailed onRetry={query.refetch} /> : <View style={styles.boxes}>{children}</View>;
}

/**
 * The padding sits on the inner view and not on the box, so with onPress the whole surface can be
 * touched. The box clips its content, which keeps the highlight within the rounded corners.
 */
function Box({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  const backgroundColor = Theme.useColor('secondarySystemGroupedBackground');
  return (
    <View style={[styles.box, { backgroundColor }]}>
      {onPress ? (
        <Nork__UI_TouchableContainer touchableType="highlight" style={styles.inside} onPress={onPress}>
          {children}
        </Nork__UI_TouchableContainer>
      ) : (
        <View style={styles.inside}>{children}</View>
      )}
    </View>
  );
}

/** A value and its picture over the label, which needs the box's whole width in some languages. */
function Figure({ label, picture, children }: { label: string; picture?: ReactNode; children: ReactNode }) {
  // The value takes all the free width and so pushes the picture to the far end. Without a picture
  // it fills the line.
  return (
    <View style={styles.figure}>
      <View style={styles.line}>
        <View style={styles.value}>{children}</View>
        {picture}
      </View>
      <Nork__UI_Text.Footnote color="secondaryLabel">{label}</Nork__UI_Text.Footnote>
    </View>
  );
}

/**
 * Two boxes of 40% fit in a row beside the gap and a third would need 120%, so it wraps; growing
 * then stretches the pair to the full width. A line is at least 36 high, the size of the
 * overview's pictures, so figures with and without one line up.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: Spacing.s5 },
  heading: { marginHorizontal: marginSize },
  boxes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: gutterSize,
    marginTop: Spacing.s3,
    marginHorizontal: marginSize,
  },
  box: { flexBasis: '40%', flexGrow: 1, borderRadius: 12, overflow: 'hidden' },
  inside: { flexGrow: 1, minHeight: 84, padding: Spacing.s3 },
  figure: { gap: Spacing.s1 },
  line: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 },
  value: { flex: 1, alignItems: 'flex-start' },
});

/** What both tabs of the dashboard are made of. */
export const DashboardPage = Object.assign(Page, { Boxes, Box, Figure, isLoading });
