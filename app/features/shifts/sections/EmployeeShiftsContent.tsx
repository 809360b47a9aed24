/*
 * Draws a schedule as a list with a section for a week. `ScheduleDays.sections` merges the
 * incoming lists into rows, and the kind of a row decides which component draws it. Tapping a
 * photo stores its index in the state, which the viewer below the list takes as its active photo
 * and changes through the same setter. Loading and paging stay with the query of the caller, who
 * may replace the refresh by pull.
 */
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__MyScheduleScreen_ShiftRowItem } from '#/features/shifts/my_schedule/Nork__MyScheduleScreen_ShiftRowItem';
import { Nork__OpenShiftsScreen_RowItem } from '#/features/shifts/open_shifts/Nork__OpenShiftsScreen_RowItem';
import { AvailabilityRowItem, LeaveRowItem } from '#/features/shifts/sections/DayRows';
import {
  ScheduleDays,
  type ScheduleLists,
  type ScheduleRow,
  type WeekSection,
} from '#/features/shifts/sections/ScheduleDays';
import { buildWeekHeaderText, SectionHeader } from '#/features/shifts/sections/SectionHeader';
import { Nork__ShiftsScheduleScreen_SchedulePhotosViewer } from '#/features/team_schedule/photos/Nork__ShiftsScheduleScreen_SchedulePhotosViewer';
import { SchedulePhotoCard } from '#/features/team_schedule/photos/SchedulePhotoCard';
import { List, type ListQuery } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

function renderRow(row: ScheduleRow, showPhoto: (index: number) => void) {
  const { firstItemOfDay } = row;
  // A kind without a case here would fall through to undefined and leave an empty row.
  switch (row.kind) {
    case 'SchedulePhoto':
      return (
        <SchedulePhotoCard
          look="large"
          url={row.photo.photo}
          index={row.index}
          style={styles.photo}
          onPress={() => showPhoto(row.index)}
        />
      );
    case 'Shift':
      // The state decides what a swipe does: an open shift is claimed, another one shows the
      // actions of its assignee. When a shift stops being open, the component changes, so the row
      // is mounted anew.
      return row.shift.state === 'OPENING' ? (
        <Nork__OpenShiftsScreen_RowItem shift={row.shift} firstItemOfDay={firstItemOfDay} />
      ) : (
        <Nork__MyScheduleScreen_ShiftRowItem shift={row.shift} firstItemOfDay={firstItemOfDay} />
      );
    // Shift rows take the flag itself, while leave and availability take a date, which stays
    // undefined on the later rows of a day so that it is not repeated.
    case 'Leave':
      return <LeaveRowItem leave={row.leave} date={firstItemOfDay ? row.date : undefined} />;
    case 'Availability':
      return (
        <AvailabilityRowItem availability={row.availability} date={firstItemOfDay ? row.date : undefined} />
      );
  }
}

/**
 * Kept outside the component, so that its identity is stable and a render gives the list no new
 * function.
 */
const renderWeekHeader = ({ week }: WeekSection) => <SectionHeader header={buildWeekHeaderText(week)} />;
const renderWeekGap = () => <View style={styles.weekGap} />;

type Props = ScheduleLists & {
  /** Brings the loading and error states, pull-to-refresh and pagination. */
  query: ListQuery;
  /** Whether the shifts have another page, where the query pages other lists too. */
  hasMoreShifts?: boolean;
  /** In place of the query's `refetch`. */
  refetchOnPull?: () => Promise<unknown>;
  /**
   * When it is undefined, there is no line above the list.
   */
  filterInfo?: string;
  emptyScreen: ReactNode;
  /**
   * Turns off the headers of the weeks; the gap after a week stays.
   */
  showsWeeks?: boolean;
};

/** A schedule by week and day: photos, shifts, leave and availability. */
export function EmployeeShiftsContent({
  query,
  shifts,
  onLeaveDates,
  availabilityDates,
  schedulePhotos,
  firstDay,
  hasMoreShifts,
  refetchOnPull,
  filterInfo,
  emptyScreen,
  showsWeeks = true,
}: Props) {
  // Undefined means that no photo is chosen. 0 is the first photo, so a check has to compare with
  // undefined and not go by truthiness.
  const [photoIndex, setPhotoIndex] = useState<number>();
  // The lists are named one by one, because an object holding them would be new at each render. A
  // caller that builds a new array each time makes the sections rebuild, so arrays should be
  // memoized there.
  const sections = useMemo(
    () =>
      ScheduleDays.sections(
        { shifts, onLeaveDates, availabilityDates, schedulePhotos, firstDay },
        hasMoreShifts,
      ),
    [shifts, onLeaveDates, availabilityDates, schedulePhotos, firstDay, hasMoreShifts],
  );
  // React keeps the identity of a state setter, so the callback needs no dependencies.
  const renderItem = useCallback(
    (row: ScheduleRow) => <View style={styles.row}>{renderRow(row, setPhotoIndex)}</View>,
    [],
  );

  // The filter text stands outside the list, so it stays in view while the list scrolls and also
  // above the empty screen.
  return (
    <GridLayout.Grid style={{ backgroundColor: Theme.useColor('systemBackground') }}>
      {filterInfo !== undefined && (
        <Nork__UI_Text.Title3 color="secondaryLabel" style={styles.filterInfo}>
          {filterInfo}
        </Nork__UI_Text.Title3>
      )}
      <List<ScheduleRow, WeekSection>
        query={query}
        sections={sections}
        renderItem={renderItem}
        renderSectionHeader={showsWeeks ? renderWeekHeader : undefined}
        renderSectionFooter={renderWeekGap}
        separator={false}
        onRefresh={refetchOnPull}
        empty={emptyScreen}
      />
      <Nork__ShiftsScheduleScreen_SchedulePhotosViewer
        schedulePhotos={schedulePhotos ?? []}
        activeIndex={photoIndex}
        setActiveIndex={setPhotoIndex}
      />
    </GridLayout.Grid>
  );
}

const styles = StyleSheet.create({
  filterInfo: { paddingHorizontal: GridMetrics.paddingSize, paddingVertical: Spacing.s2 },
  row: { paddingTop: Spacing.s2 },
  weekGap: { height: Spacing.s5 },
  photo: { marginHorizontal: GridMetrics.marginSize },
});
