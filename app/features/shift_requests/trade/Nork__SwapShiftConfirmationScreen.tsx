/*
 * Confirms a swap: it shows a card for each shift the person would take in exchange and sends one
 * mutation naming them all. `Confirmation` runs the sending and what comes after it.
 */
import { StyleSheet, View } from 'react-native';
import { TargetShiftItem } from '#/features/shift_requests/TargetShiftItem';
import { TradeCard } from '#/features/shift_requests/TradeCard';
import { Confirmation } from '#/features/shift_requests/trade/Confirmation';
import { SwapShiftNorkMutation } from '#/features/shift_requests/trade/TradeOperations';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Spacing } from '#/ui/theme/Spacing';

export function Nork__SwapShiftConfirmationScreen() {
  const { shift, targetShifts } = useRouteParams<'SWAP_SHIFT_CONFIRMATION_SCREEN'>();
  const [swapShift, sending] = SwapShiftNorkMutation.use();
  // `shiftId` is the shift being given away and `targetShiftIds` are those wanted for it, so the
  // two must not change places. Each target becomes one request in the count: two targets give a
  // `count` of 2.
  const input = { shiftId: shift.id, targetShiftIds: targetShifts.map(({ id }) => id) };
  return (
    <Confirmation
      kind="swap"
      shift={shift}
      count={targetShifts.length}
      sending={sending}
      send={(outcomes) => swapShift({ variables: { input }, ...outcomes })}
    >
      <View style={styles.targets}>
        {targetShifts.map((target) => (
          <TradeCard key={target.id} flat>
            <TargetShiftItem shift={target} employee={target.assignee} hasSeparator={false} />
          </TradeCard>
        ))}
      </View>
    </Confirmation>
  );
}

const styles = StyleSheet.create({ targets: { gap: Spacing.s3, paddingBottom: Spacing.s4 } });
