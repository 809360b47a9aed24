import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrayEx } from '#/core/ArrayEx';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import type { ApprovalTab } from '#/features/approvals/ApprovalTabs';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { useHeader } from '#/navigation/api/useHeader';
import { List, type ListQuery } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

export type Listed = { id: string; state: string; from: Date; timezone: string };

type Props<Item> = {
  tab: ApprovalTab;
  query: ListQuery & { items: readonly Item[] };
  /** The tab's filter in words. Absent while it has none. */
  description: string | undefined;
  onFilter: () => void;
  /** To the right of the filter button. */
  headerButton?: ReactNode;
  renderRow: (record: Item, isFirst: boolean) => ReactNode;
  /** In sections by the day on which a record starts, the newest first. */
  byDay?: boolean;
  separator?: number;
  empty: ReactNode;
  /** Floats over a Pending tab that has rows, and gets them. */
  renderApproveAll?: (records: readonly Item[]) => ReactNode;
};

const buildSectionData = <Item extends Listed>(records: readonly Item[]) =>
  ArrayEx.groupBy(records, ({ from, timezone }) => CalendarDay.inZone(from, timezone))
    .map(([key, data]) => ({ key, data }))
    .reverse();

function SectionHeader({ day }: { day: CalendarDay }) {
  const { gray6 } = Theme.useColors();
  return (
    <View style={[styles.day, { backgroundColor: gray6 }]}>
      <Nork__UI_Text.Footnote color="secondaryLabel" accessibilityRole="header">
        {DateFormat.format(CalendarDay.toDate(day), 'ccc, dd MMM')}
      </Nork__UI_Text.Footnote>
    </View>
  );
}

const renderSectionHeader = ({ key }: { key: string }) => <SectionHeader day={key} />;

/** Colleagues may have handed in more since. A list that was worked off is read again before it says that it is empty. */
function useCheckedOnceEmpty(query: ListQuery, isEmpty: boolean): ListQuery {
  const { refetch } = query;
  const [wasEmpty, setWasEmpty] = useState(isEmpty);
  const [isChecking, setChecking] = useState(false);
  if (isEmpty !== wasEmpty) {
    setWasEmpty(isEmpty);
    setChecking(isEmpty);
  }
  useEffect(() => {
    const end = () => setChecking(false);
    if (isChecking) refetch().then(end, end);
  }, [isChecking, refetch]);
  return isChecking ? { ...query, initialLoading: true } : query;
}

/** What one of the `ApprovalTabs` shows, with the header's buttons while it is the active one. */
export function ApprovalList<Item extends Listed>({
  tab: { kind, isActive },
  query,
  description,
  onFilter,
  headerButton,
  renderRow,
  byDay = false,
  separator,
  empty,
  renderApproveAll,
}: Props<Item>) {
  // A record can also be decided elsewhere, and come back changed with another query.
  const records = useMemo(
    () => (kind === 'pending' ? query.items.filter(({ state }) => state === 'SUBMITTED') : query.items),
    [kind, query.items],
  );
  const content = useMemo(
    () => (byDay ? { sections: buildSectionData(records), renderSectionHeader } : { items: records }),
    [byDay, records],
  );

  const right = (
    <>
      <Nork__UI_Filters.FilterButton isFiltering={description !== undefined} onPress={onFilter} />
      {headerButton}
    </>
  );
  useHeader(isActive ? { right } : {});

  const listQuery = useCheckedOnceEmpty(query, records.length === 0 && !query.hasNextPage);
  const approveAll = kind === 'pending' && records.length > 0 && renderApproveAll?.(records);
  return (
    <View style={NorkStyles.flex}>
      {description !== undefined && (
        <Nork__UI_Text.Title3 color="secondaryLabel" style={styles.description}>
          {description}
        </Nork__UI_Text.Title3>
      )}
      <List
        // Another filter begins at the top.
        key={description}
        {...content}
        query={listQuery}
        renderItem={(record: Item) => renderRow(record, record === records[0])}
        separator={separator}
        empty={empty}
        initialNumToRender={10}
        // Each row has gestures and animations of its own: few are mounted, and few at a time.
        windowSize={5}
        maxToRenderPerBatch={3}
        contentContainerStyle={!!approveAll && styles.aboveButton}
      />
      {approveAll}
    </View>
  );
}

const styles = StyleSheet.create({
  description: { marginHorizontal: GridMetrics.marginSize, marginBottom: Spacing.s3 },
  day: { height: 44, justifyContent: 'center', paddingHorizontal: GridMetrics.marginSize },
  aboveButton: { paddingBottom: 56 + 2 * Spacing.s4 },
});
