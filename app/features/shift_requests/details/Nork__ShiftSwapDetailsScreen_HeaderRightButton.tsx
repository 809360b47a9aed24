/*
 * Puts the requester's menu into the header of the swap page: it binds the swap's id, the policy
 * for this swap and the two mutations, and leaves choosing, confirming and sending to the shared
 * menu.
 */
import { RequesterMenu } from '#/features/shift_requests/details/RequesterMenu';
import {
  CancelShiftSwapNorkMutation,
  DestroyShiftSwapNorkMutation,
} from '#/features/shift_requests/ShiftSwapOperations';
import type { FullShiftSwap } from '#/graphql/fragments/shifts.generated';
import { PolicyHooks } from '#/session/PolicyHooks';

type Props = { shiftSwap: FullShiftSwap };

export function Nork__ShiftSwapDetailsScreen_HeaderRightButton({ shiftSwap }: Props) {
  return (
    <RequesterMenu
      kind="swap"
      input={{ shiftSwapId: shiftSwap.id }}
      can={PolicyHooks.useNorkShiftSwapPolicy(shiftSwap)}
      destroy={DestroyShiftSwapNorkMutation.use()}
      cancel={CancelShiftSwapNorkMutation.use()}
    />
  );
}
