/*
 * Shows a bottom sheet for the grid cell held in the store as `bottomSheetData`. A stored cell
 * opens it, and clearing that value closes it, whether through the sheet itself, the add button or
 * a press on a card. The component keeps its own copy of the last cell, so the content stays while
 * the sheet closes. Its height is computed from the number of entries, without measuring them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { SchedulingState } from '#/core/store/SchedulingSlice';
import { DateFormat } from '#/core/time/DateFormat';
import { AvailabilityRowItem } from '#/features/team_schedule/cell_sheet/AvailabilityRowItem';
import { LeaveRowItem } from '#/features/team_schedule/cell_sheet/LeaveRowItem';
import { PeriodCard } from '#/features/team_schedule/cell_sheet/PeriodCard';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Headline, Body } = Nork__UI_Text;

/**
 * The cell's type is taken from the store's state, so the sheet follows whatever the grid puts
 * there.
 */
type Cell = NonNullable<SchedulingState['bottomSheetData']>;

/**
 * These three enter both the styles or layout and the height computed in CellSheet, so a change to
 * the rows' spacing has to go through them.
 */
const headerHeight = 64;
const gap = Spacing.s2;
const padding = Spacing.s4;

function Header({ cell: { date, employee }, close }: { cell: Cell; close: () => void }) {
  const can = PolicyHooks.useNorkGeneralPolicy();
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  // The sheet is closed before navigating, so it doesn't stay open over the new screen. The date
  // is serialized for the route's params, and `employee` may be missing, as for a cell that
  // belongs to nobody.
  function addShift() {
    close();
    navigate('NEW_SHIFT_SCREEN', { date: GraphQLScalars.ISO8601DateTime.serialize(date), employee });
  }
  return (
    <View style={styles.header}>
      <Headline accessibilityRole="header">{DateFormat.format(date, 'EEE, d MMM')}</Headline>
      {employee && (
        <>
          <Body> • </Body>
          <Nork__UI_AvatarCircle size={20} imageUrl={employee.avatarUrl} name={employee.name} />
          <Body numberOfLines={1} style={[NorkStyles.textBold, styles.name]}>
            {employee.name}
          </Body>
        </>
      )}
      {can('Shift_Manage', scheduleId) && (
        <Nork__UI_Button.PlusButton onPress={addShift} style={styles.add} />
      )}
    </View>
  );
}

/**
 * Leave comes first in its given order, then availability by start, latest first. The array is
 * copied because `sort` works in place and this one belongs to the store. The key joins id and
 * start, so entries that share an id but start at different times stay apart.
 */
function Rows({ cell: { leaves, availabilities } }: { cell: Cell }) {
  const latestFirst = [...availabilities].sort((one, other) => +other.from - +one.from);
  return (
    <InnerScrollView contentContainerStyle={styles.rows}>
      {leaves.map((leave) => (
        <LeaveRowItem key={leave.id} leave={leave} />
      ))}
      {latestFirst.map((entry) => (
        <AvailabilityRowItem key={`${entry.id} ${+entry.from}`} availability={entry} />
      ))}
    </InnerScrollView>
  );
}

/** Lists the leave and the availability behind a cell of the grid, while the store holds that cell. */
function CellSheet() {
  const dispatch = AppStore.useDispatch();
  const { bottom } = useSafeAreaInsets();
  const stored = AppStore.useSelector((state) => state.scheduling.bottomSheetData);
  // It slides away with what it showed.
  const [cell, setCell] = useState(stored);
  // Setting state during render makes React render again at once, before the children, so an old
  // cell is never shown for a new press. The check for `stored` keeps the last cell when the store
  // is cleared, and the comparison prevents an endless loop.
  if (stored && stored !== cell) setCell(stored);
  // Nothing is mounted until a first cell has been pressed.
  if (!cell) return null;

  const close = () => dispatch(AppAction.Scheduling.SetBottomSheetData(undefined));
  const count = cell.leaves.length + cell.availabilities.length;
  // Three entries take 3 × 92 = 276, plus two gaps between them and the padding above and below.
  const rowsHeight = count * PeriodCard.height + (count - 1) * gap + 2 * padding;
  // At most three quarters of the screen: on a height of 800 the limit is 600, which seven rows of
  // 92, 644 in all, already exceed. The list then scrolls within `contentHeight`, which is what
  // remains after the header and the bottom inset.
  const height = Math.min(0.75 * GridMetrics.currentScreenHeight, bottom + headerHeight + rowsHeight);
  return (
    <Nork__UI_BottomSheet
      isOpen={!!stored}
      close={close}
      snapPoints={[height]}
      contentHeight={height - bottom - headerHeight}
      enableContentPanningGesture={false}
      rowPadding={false}
      renderHeader={() => <Header cell={cell} close={close} />}
      renderContent={() => <Rows cell={cell} />}
    />
  );
}

/**
 * The automatic left margin pushes the add button to the right edge, and a long name shrinks
 * before it.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 34 },
  name: { flexShrink: 1, marginHorizontal: Spacing.s1 },
  add: { marginLeft: 'auto', backgroundColor: 'transparent' },
  rows: { gap, paddingVertical: padding },
});

export const Nork__ShiftsScheduleScreen_BottomSheet = Object.assign(CellSheet, {
  LeaveRowItem,
  AvailabilityRowItem,
});
