/*
 * Puts the week on the screen as a recycled list of rows and holds what the rows share. Records go
 * through a row builder, and its rows go to the list together with a height for each; cells get
 * their actions through the grid context. A cell can open the menu with its shift and position,
 * and from there a deletion is confirmed, sent and marked on the rows concerned. Much here is
 * memoized on purpose: a value that changes identity too often would render every cell again.
 */
import { memo, useCallback, useMemo, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import type { Week } from '#/core/time/WeekMonth';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { DayLines } from '#/features/team_schedule/grid/DayLines';
import { EmployeeShifts } from '#/features/team_schedule/grid/EmployeeShifts';
import { type Grid, GridContext } from '#/features/team_schedule/grid/GridContext';
import { NewEmployeeRow } from '#/features/team_schedule/grid/NewEmployeeRow';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { ShiftMenu } from '#/features/team_schedule/grid/ShiftMenu';
import { SummaryRow } from '#/features/team_schedule/grid/SummaryRow';
import { type EmployeeRowData, type WeekRecords, WeekRows } from '#/features/team_schedule/grid/WeekRows';
import { PhotoSchedule } from '#/features/team_schedule/photos/PhotoSchedule';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import type { SchedulePhoto, Shift } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { RecyclingList } from '#/ui/lists/RecyclingList';
import { Theme } from '#/ui/theme/Theme';

const { rowHeight, cellHeight, newShiftHeight, schedulePhotosRowHeight } = ScheduleGridMetrics;

/**
 * Kept outside the components, so its identity is fixed and it needs no place among the
 * dependencies of the context.
 */
const openShift = ({ id }: Shift) => navigate('SHIFT_DETAILS_SCREEN', { id, headerBackTitle: t('planning') });

/** Where a press in a cell leads. The result stays the same object, since every cell renders with it. */
function useGridContext(canManageShifts: boolean, showsHours: boolean, openMenu: Grid['openMenu']): Grid {
  // The store itself is taken rather than a selected value. The schedule is then read at the
  // moment of a press, and selecting another one does not rebuild the context.
  const store = AppStore.useStore();
  const palette = Theme.useColors();
  return useMemo(
    () => ({
      palette,
      canManageShifts,
      showsHours,
      openShift,
      openMenu,
      // The date is that of the row's first day. Without an employee the row is that of the open
      // shifts and has its own screen.
      openRow({ employee, date }) {
        const params = {
          date: date.toISOString(),
          schedule: SchedulingHooks.selectedScheduleSelector(store.getState()),
        };
        if (employee) navigate('EMPLOYEE_SHIFTS_SCREEN', { ...params, employee });
        else navigate('OPEN_SHIFTS_SCREEN', params);
      },
      openNewShift({ employee, date }) {
        navigate('NEW_SHIFT_SCREEN', { date: date.toISOString(), employee });
        Analytics.logEventWithParams(AnalyticEvents.openNewShiftScreen, { source: 'fromShiftCell' });
      },
      // The sheet gets its data through the store. Availabilities are passed on only when the day
      // is marked as unavailable or preferred, so an unmarked day sends an empty list; `shifts` is
      // sent empty in either case.
      openSheet({ date, employee, leaves, availabilities, isUnavailable, isPreferred }) {
        const entries = isUnavailable || isPreferred ? availabilities : [];
        store.dispatch(
          AppAction.Scheduling.SetBottomSheetData({
            date,
            employee,
            leaves,
            availabilities: entries,
            shifts: [],
          }),
        );
      },
    }),
    [palette, canManageShifts, showsHours, openMenu, store],
  );
}

/**
 * Tracks the deletions under way, so that several can run at once and each affected chip can be
 * found by its id.
 */
function useDeletion() {
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const [destroyShift] = ShiftHooks.useDestroyShift();
  const reload = ShiftLists.useReload();
  const [deletingIds, setDeletingIds] = useState<readonly string[]>([]);

  async function destroy({ id: shiftId, schedule }: Shift) {
    // Both updates work on the latest list, as deletions may overlap: with a and then b started
    // the list is [a, b], and when a ends it is [b]. Writing back a list captured earlier could
    // drop b or bring a back.
    setDeletingIds((ids) => [...ids, shiftId]);
    await destroyShift({
      variables: { input: { shiftId } },
      onCompleted: () => FlashMessage.showSuccessMessage('deleted', 1, t('shift')),
      // Somebody else has mostly deleted or begun it meanwhile.
      onError: () => void reload(schedule.id),
    });
    setDeletingIds((ids) => ids.filter((id) => id !== shiftId));
  }
  // Only asks; the id enters `deletingIds` after the confirmation, so a cancelled question leaves
  // no mark.
  const askToDelete = (shift: Shift) =>
    confirmDeletion({
      message: t('shift_details_screen.delete_confirmation'),
      onConfirm: () => void destroy(shift),
    });
  return { deletingIds, askToDelete };
}

type Props = WeekRecords & {
  week: Week;
  schedulePhotos: readonly SchedulePhoto[];
  /** More people and shifts follow: the totals and the row for new people wait for them. */
  isPartial: boolean;
  refetch: () => void;
  refreshing: boolean;
};

/** The week as a grid: the open shifts, then a row for each member of the schedule, and for whoever else has a shift. */
export const Nork__ShiftsScheduleScreen_EmployeesShifts = memo(function EmployeesShifts({
  week,
  users,
  shifts,
  leaves,
  availabilities,
  schedulePhotos,
  isPartial,
  refetch,
  refreshing,
}: Props) {
  // Three rights on the selected schedule are told apart: 'Shift_Manage' for adding shifts and the
  // totals, 'Schedule_Manage' for the hours under the names, and 'Schedule_Manage_Members' for the
  // row that adds people.
  const can = PolicyHooks.useNorkGeneralPolicy();
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  const canManageShifts = can('Shift_Manage', scheduleId);

  const [menu, setMenu] = useState<{ shift: Shift; anchor: LayoutRectangle }>();
  // Has to keep its identity, because the grid context is rebuilt whenever `openMenu` changes.
  const openMenu = useCallback<Grid['openMenu']>((shift, anchor) => setMenu({ shift, anchor }), []);
  const grid = useGridContext(canManageShifts, can('Schedule_Manage', scheduleId), openMenu);
  const { deletingIds, askToDelete } = useDeletion();

  const { palette } = grid;
  const formatTime = TimeFormatHooks.useFormatCompactTime();
  // The builder is replaced only with the week, the colours or the time format. New records pass
  // through the same builder.
  const buildRows = useMemo(
    () => WeekRows.makeBuilder(week, { palette, formatTime }),
    [week, palette, formatTime],
  );
  const rows = useMemo(
    () => buildRows({ users, shifts, leaves, availabilities }),
    [buildRows, users, shifts, leaves, availabilities],
  );

  // The list relies on these heights, so they must match what a row draws. With cells of 40 and 20
  // for a new shift, a `mostShifts` of 3 gives 140 for those who manage shifts and 120 for others.
  // A row without shifts has the fixed `rowHeight`.
  const heightOf = useCallback(
    ({ mostShifts }: EmployeeRowData) =>
      mostShifts === 0 ? rowHeight : mostShifts * cellHeight + (canManageShifts ? newShiftHeight : 0),
    [canManageShifts],
  );
  const renderRow = useCallback(
    (row: EmployeeRowData) => {
      // Rows without a shift being deleted get undefined both before and after the change, so
      // their memo holds and only the rows concerned render again.
      const isConcerned = row.records.shifts.some(({ id }) => deletingIds.includes(id));
      return <EmployeeShifts data={row} deletingIds={isConcerned ? deletingIds : undefined} />;
    },
    [deletingIds],
  );

  // The menu stands beside the list and not in a row, so recycling a row cannot take it away. The
  // header's height is 0 without photos, which leaves no gap above the first row.
  return (
    <View style={styles.page}>
      <GridContext value={grid}>
        <RecyclingList
          items={rows}
          heightOf={heightOf}
          renderItem={renderRow}
          background={<DayLines />}
          header={<PhotoSchedule schedulePhotos={schedulePhotos} />}
          headerHeight={schedulePhotos.length > 0 ? schedulePhotosRowHeight : 0}
          footer={
            !isPartial && (
              <>
                {can('Schedule_Manage_Members', scheduleId) && <NewEmployeeRow />}
                {canManageShifts && <SummaryRow week={week} shifts={shifts} />}
              </>
            )
          }
          refreshControl={<Nork__UI_RefreshControl refreshing={refreshing} onRefresh={refetch} />}
          contentContainerStyle={styles.content}
        />
      </GridContext>
      {menu && (
        <ShiftMenu
          {...menu}
          onClose={() => setMenu(undefined)}
          onDetails={openShift}
          onDelete={askToDelete}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, minHeight: 100 }, content: { paddingBottom: 160 } });
