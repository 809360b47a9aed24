import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';

/** The whole of claiming an open shift: the question, the request and the banner. */
export function useAskAndClaim(shiftId: string, onSuccess: () => void) {
  const confirm = DeviceHooks.useConfirmation();
  const [claimShift, claiming] = ShiftHooks.useClaimShift();

  function onCompleted(shift: FullShift | undefined) {
    if (shift?.state === 'OPENING')
      FlashMessage.showCustomMessage({ description: t('open_shifts_screen.request_to_claim_shift_success') });
    if (shift?.state === 'CONFIRMED') FlashMessage.showSuccessMessage('claimed', 1, t('shift'));
    onSuccess();
  }

  /** `onEnd` runs however it ends: cancelled, claimed, refused or failed. */
  function askAndClaim(onEnd?: () => void) {
    if (claiming) return;
    confirm({
      message: t('open_shifts_screen.claim_confirmation'),
      confirmText: t('claim'),
      onConfirm: () => claimShift({ variables: { input: { shiftId } }, onCompleted }).then(onEnd),
      onCancel: onEnd,
    });
  }
  return [askAndClaim, claiming] as const;
}
