/*
 * Renders the scrolling list of the home from its sections, or a full-screen spinner while they
 * are being fetched. `Sections` estimates how many rows fill the first screen, gives that number
 * to `List` as its initial render, and decides from the same estimate how the footer is mounted.
 * Each row goes through `Item`, which picks a component by the item's tag, while headers and
 * footers come from `SectionEdges`. The list's ref and the flag for the scroll to today's snapshot
 * come from `useSectionListRef`, and the flag is passed down to the snapshot row.
 */
import { memo, type ReactNode, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AfterContent } from '#/core/AfterContent';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import type { HomeListItem, HomeScheduleEntry, HomeSection } from '#/features/home/list/HomeSections';
import { LeaveCards } from '#/features/home/list/LeaveCards';
import { SectionEdges } from '#/features/home/list/SectionEdges';
import { TodayTasksCount } from '#/features/home/list/TodayTasksCount';
import { useSectionListRef } from '#/features/home/list/useSectionListRef';
import { Snapshot } from '#/features/home/snapshots/Snapshot';
import { Nork__HomeScreen_CurrentTimeCard } from '#/features/home/time_card/Nork__HomeScreen_CurrentTimeCard';
import { Nork__MyShiftRequestsScreen_Item } from '#/features/shift_requests/list/Nork__MyShiftRequestsScreen_Item';
import { Nork__ShiftRequestsScreen_Item } from '#/features/shift_requests/list/Nork__ShiftRequestsScreen_Item';
import { Nork__MyScheduleScreen_ShiftRowItem } from '#/features/shifts/my_schedule/Nork__MyScheduleScreen_ShiftRowItem';
import { AvailabilityRowItem, LeaveRowItem } from '#/features/shifts/sections/DayRows';
import { List } from '#/ui/lists/List';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const viewedShiftItemSwipeButtonSelector = (state: AppStoreState) =>
  state.walkthrough.viewedShiftItemSwipeButton;

function Day({ entries, isFirst }: { entries: readonly HomeScheduleEntry[]; isFirst: boolean }) {
  // The swipe buttons are shown as a hint until the store says they were seen, and just on the
  // first entry of the first day. If that entry is a leave or an unavailability, no row gives the
  // hint.
  const isHintSeen = AppStore.useSelector(viewedShiftItemSwipeButtonSelector);
  function renderEntry(entry: HomeScheduleEntry, position: number) {
    // The date is given to the first entry alone, so a day with three entries shows it once. Shift
    // rows are told the same through `firstItemOfDay`.
    const date = position === 0 ? entry.date : undefined;
    if (entry.tag === 'ApprovedLeave') return <LeaveRowItem key={entry.id} leave={entry.leave} date={date} />;
    if (entry.tag === 'Unavailability')
      return <AvailabilityRowItem key={entry.id} availability={entry.availability} date={date} />;
    return (
      <Nork__MyScheduleScreen_ShiftRowItem
        key={entry.id}
        shift={entry.shift}
        firstItemOfDay={position === 0}
        showSwipeButtons={isFirst && position === 0 && !isHintSeen}
      />
    );
  }
  return <View style={styles.day}>{entries.map(renderEntry)}</View>;
}

type ItemProps = { item: HomeListItem; isFirst: boolean; scrolledToTodaySnapshot: boolean };

/**
 * Memoised, so a row is drawn again when its item, its place as first or the scrolled flag
 * changes, and not whenever the list renders.
 */
const Item = memo(function Item({ item, isFirst, scrolledToTodaySnapshot }: ItemProps) {
  switch (item.tag) {
    case 'CurrentTimeCardItem':
      return <Nork__HomeScreen_CurrentTimeCard timeCard={item.timeCard} />;
    case 'UpcomingShiftItem':
      return <Nork__HomeScreen_CurrentTimeCard shift={item.shift} />;
    case 'ReceivedRequestItem':
      return item.request.tag === 'LeaveRequest' ? (
        <LeaveCards.ReceivedLeaveRequest leaveRequest={item.request.record} />
      ) : (
        <Nork__ShiftRequestsScreen_Item shiftRequest={item.request.record} />
      );
    case 'SentRequestItem':
      return item.request.tag === 'LeaveRequest' ? (
        <LeaveCards.SentLeaveRequest leaveRequest={item.request.record} />
      ) : (
        <Nork__MyShiftRequestsScreen_Item shiftRequest={item.request.record} />
      );
    case 'TodayChecklistAssignments':
      return <TodayTasksCount checklistAssignments={item.assignments} />;
    case 'TodaySnapshotItem':
      return (
        <Snapshot.Today todaySnapshot={item.snapshot} scrolledToTodaySnapshot={scrolledToTodaySnapshot} />
      );
    case 'ThisWeekSnapshotItem':
      return <Snapshot.ThisWeek thisWeekSnapshot={item.snapshot} />;
    // Schedule days end up here. A new kind of item needs its own case above, or it would be read
    // as a day with `entries`.
    default:
      return <Day entries={item.entries} isFirst={isFirst} />;
  }
});

/**
 * Defined outside the component so that the list gets the same two functions on every render.
 */
const renderHeader = (section: HomeSection) => <SectionEdges.Header section={section} />;
const renderFooter = (section: HomeSection) => <SectionEdges.Footer section={section} />;

const styles = StyleSheet.create({
  day: { gap: Spacing.s2 },
  separator: { height: Spacing.s2 },
  // The last row can be scrolled clear of the floating button.
  content: { paddingBottom: 72 },
});

const itemSeparator = <View style={styles.separator} />;

/** How many days show at once, each at least 80 high, between the greeting and the tabs. */
const daysOnScreen = (GridMetrics.currentScreenHeight - 190) / 80;
/**
 * Room is counted in days of 80: a shift request takes 2.5, or 200, while a leave request or a
 * snapshot takes 2, or 160. Both received and sent items have `request`, so one check covers them.
 * A day with several entries still counts as 1, which errs towards rendering too many rows rather
 * than too few.
 */
function roomOf(item: HomeListItem): number {
  if ('request' in item) return item.request.tag === 'ShiftRequest' ? 2.5 : 2;
  return 'snapshot' in item ? 2 : 1;
}

/** How many rows fill the screen, each section's header and footer among them, and whether there are more. */
function measureFirstScreen(sections: readonly HomeSection[]) {
  // Each section adds a zero before and after its items, because its header and footer count as
  // rows to render but are given no room.
  const rooms = sections.flatMap(({ data }) => [0, ...data.map(roomOf), 0]);
  let [firstRows, room] = [0, daysOnScreen];
  // With room for 5 and one section of 7 days, the header and five days bring the room to 0 after
  // 6 rows, and the next row ends the loop with `hasMore` true. With 3 days all 5 rows are
  // counted, 2 of room is left and `hasMore` is false. The check comes before the count, so a row
  // that crosses the lower edge is still included. No sections give 0 rows and no more.
  for (const taken of rooms) {
    if (room <= 0) return { firstRows, hasMore: true };
    firstRows += 1;
    room -= taken;
  }
  return { firstRows, hasMore: false };
}

type ListProps = {
  sectionData: readonly HomeSection[];
  ListHeaderComponent: ReactNode;
  ListFooterComponent: ReactNode;
  /** The indicator of a pull shows until this has ended. */
  onRefresh: () => Promise<unknown>;
};

function Sections({ sectionData, ListHeaderComponent, ListFooterComponent, onRefresh }: ListProps) {
  const [list, scrolled] = useSectionListRef(sectionData);
  // Measured on each render, but `hasMore` has effect just on the first, through the state below.
  // A home that began short keeps its footer outside `AfterContent` for as long as it is mounted;
  // switching the wrapper later would unmount the footer and build it anew.
  const { firstRows, hasMore } = measureFirstScreen(sectionData);
  // As it was at first: a footer that shows must stay when the home grows.
  const [footerFollows] = useState(hasMore);
  // The section's name serves as its key, so a name may occur once in the list. The copies are
  // made again only when `sectionData` is a new array.
  const sections = useMemo(
    () => sectionData.map((section) => ({ ...section, key: section.sectionData })),
    [sectionData],
  );
  // Depends on `scrolled` alone, so new data does not change the function, while the end of the
  // scroll does and reaches the snapshot row.
  const renderItem = useCallback(
    (item: HomeListItem, index: number) => (
      <Item item={item} isFirst={index === 0} scrolledToTodaySnapshot={scrolled} />
    ),
    [scrolled],
  );
  return (
    <List<HomeListItem, HomeSection & { key: string }>
      ref={list}
      sections={sections}
      renderItem={renderItem}
      renderSectionHeader={renderHeader}
      renderSectionFooter={renderFooter}
      separator={itemSeparator}
      header={ListHeaderComponent}
      footer={footerFollows ? <AfterContent>{ListFooterComponent}</AfterContent> : ListFooterComponent}
      onRefresh={onRefresh}
      contentContainerStyle={styles.content}
      initialNumToRender={firstRows}
    />
  );
}

/** The scrolling body of both homes. */
export function Nork__HomeScreen_ShiftsAndRequests({
  isFetching,
  ...list
}: ListProps & { isFetching: boolean }) {
  // `Sections` mounts once the fetch is over, so its first measurement sees the fetched sections
  // and not an empty list. Setting `isFetching` again later unmounts it, which loses the scroll
  // position and the kept footer choice; a pull to refresh therefore has its own `onRefresh`.
  return isFetching ? <Nork__UI_LoadingSpinner fullScreen /> : <Sections {...list} />;
}
