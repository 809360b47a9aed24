/*
 * Draws one shift of the week's list as a card that opens its details when pressed.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { navigate } from '#/navigation/api/navigate';
import { GridMetrics } from '#/ui/theme/GridMetrics';

const { paddingSize, columnSize, gutterSize } = GridMetrics;

const height = 84;

/** Only a day's first card has the date beside it; the others line up with that. */
function ShiftRowItem({ shift, firstItemOfDay = false }: { shift: Shift; firstItemOfDay?: boolean }) {
  return (
    <Nork__UI_ShiftInfoRow
      shift={shift}
      height={height}
      showAssigneeInfo
      showState
      showDateInfo={firstItemOfDay}
      containerStyle={!firstItemOfDay && styles.indented}
      onPress={() => navigate('SHIFT_DETAILS_SCREEN', { id: shift.id })}
    />
  );
}

/**
 * The page padding, then one column and its gutter: the place of the date on a day's first card.
 */
const styles = StyleSheet.create({ indented: { paddingLeft: paddingSize + columnSize + gutterSize } });

/**
 * `memo` spares a card whose props are unchanged a new render. It returns an object, so the height
 * is attached to that for other modules to read.
 */
export const Nork__ShiftsWeekDetailsScreen_ShiftRowItem = Object.assign(memo(ShiftRowItem), { height });
