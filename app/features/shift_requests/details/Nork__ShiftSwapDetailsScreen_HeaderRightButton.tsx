import { RequesterMenu } from '#/features/shift_requests/details/RequesterMenu';
import { ShiftSwapCacheEdits } from '#/features/shift_requests/ShiftSwapCacheEdits';
import type { FullShiftSwap } from '#/graphql/fragments/shifts.generated';
import { PolicyHooks } from '#/session/PolicyHooks';

type Props = { shiftSwap: FullShiftSwap; onRefused: () => void };

export function Nork__ShiftSwapDetailsScreen_HeaderRightButton({ shiftSwap, onRefused }: Props) {
  return (
    <RequesterMenu
      kind="swap"
      input={{ shiftSwapId: shiftSwap.id }}
      can={PolicyHooks.useNorkShiftSwapPolicy(shiftSwap)}
      destroy={ShiftSwapCacheEdits.useDestroyShiftSwap()}
      cancel={ShiftSwapCacheEdits.useCancelShiftSwap()}
      onRefused={onRefused}
    />
  );
}
