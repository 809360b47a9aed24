/*
 * Loads the records of one day, sorts them into sections and draws a row for each by its type. The
 * selection is kept beside the list and decides what a press does, whether rows can be swiped, and
 * whether the header shows deletion or statistics. Deletion itself happens in the header; this
 * component passes it the selected shifts and the way to clear them.
 */
import { useMemo } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateDetailsHooks } from '#/features/schedule_views/day/DateDetailsHooks';
import { type DateDetailsItem, DateDetailsSections } from '#/features/schedule_views/day/DateDetailsSections';
import { DeleteHeader } from '#/features/schedule_views/day/DeleteHeader';
import { Nork__ShiftsDateDetailsScreen_Empty } from '#/features/schedule_views/day/Nork__ShiftsDateDetailsScreen_Empty';
import { Nork__ShiftsDateDetailsScreen_RowItem } from '#/features/schedule_views/day/Nork__ShiftsDateDetailsScreen_RowItem';
import { Nork__ShiftsDateDetailsScreen_SectionHeader } from '#/features/schedule_views/day/Nork__ShiftsDateDetailsScreen_SectionHeader';
import { useShiftSelection } from '#/features/schedule_views/day/useShiftSelection';
import { ShiftStatistics } from '#/features/schedule_views/ShiftStatistics';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { List } from '#/ui/lists/List';
import { GridMetrics } from '#/ui/theme/GridMetrics';

const Rows = Nork__ShiftsDateDetailsScreen_RowItem;
const { paddingSize, columnSize, gutterSize } = GridMetrics;

/** Who works on a day and who is away, by state. A long press selects shifts, to delete several at once. */
export function Nork__ShiftsDateDetailsScreen() {
  const { date, schedule, sectionKeys } = useRouteParams<'SHIFTS_DATE_DETAILS_SCREEN'>();
  // The route carries the date as a value that `Date` can parse. Without a schedule the id is
  // undefined, and the day is not limited to one schedule.
  const { records, query, isAnswered } = DateDetailsHooks.useDay(
    CalendarDay.of(new Date(date)),
    schedule?.id,
  );
  const sections = useMemo(() => DateDetailsSections.of(records, sectionKeys), [records, sectionKeys]);
  const { selected, toggle, clear } = useShiftSelection(records.shifts);
  // There is no separate mode to keep in step: deselecting the last shift ends the selection.
  const isSelecting = selected.length > 0;

  // The switch has no default, so a new kind of item needs a case here, or its row would be empty.
  function renderItem(item: DateDetailsItem) {
    switch (item.__typename) {
      case 'Shift':
        // Outside a selection `onPress` is undefined, which leaves the row to its own action,
        // opening the shift. `includes` compares by identity, so the selection must hold the very
        // objects of `records.shifts`, which the sections pass on uncopied.
        return (
          <Rows.ShiftRowItem
            shift={item}
            onPress={isSelecting ? toggle : undefined}
            onLongPress={toggle}
            isSelected={selected.includes(item)}
            swipeable={!isSelecting}
          />
        );
      case 'TimeCard':
        return <Rows.TimeCardRowItem timeCard={item} />;
      case 'LeaveRequest':
        return <Rows.LeaveRowItem leave={item} />;
      case 'Availability':
        return <Rows.UnavailabilityRowItem unavailability={item} />;
      case 'SchedulePhotos':
        return <Rows.SchedulePhotoRowItem schedulePhotos={item.photos} />;
    }
  }

  // The figures describe the whole day, so they are left out when the route narrows the sections;
  // an empty `sectionKeys` does not narrow. They also wait for both queries to have data, since
  // until then the day would seem to have no shifts.
  return (
    <>
      {isSelecting && <DeleteHeader selectedShifts={selected} clearSelectedShifts={clear} />}
      {!isSelecting && !sectionKeys?.length && isAnswered && (
        <ShiftStatistics shifts={records.shifts} timeCards={records.timeCards} query={query} />
      )}
      <List
        query={query}
        sections={sections}
        renderItem={renderItem}
        renderSectionHeader={({ key }) => <Nork__ShiftsDateDetailsScreen_SectionHeader section={key} />}
        separator={paddingSize + columnSize + gutterSize}
        empty={
          <Nork__ShiftsDateDetailsScreen_Empty
            date={new Date(date)}
            scheduleName={schedule?.name}
            sectionKeys={sectionKeys}
          />
        }
      />
    </>
  );
}
