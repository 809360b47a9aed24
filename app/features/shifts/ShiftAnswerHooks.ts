import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { ConfirmShiftNorkMutation, RejectShiftNorkMutation } from '#/features/shifts/MyShiftsOperations';
import { t } from '#/i18n/I18n';

/** `onAnswer` runs once the server has agreed or refused, and not when the request fails. */
function useConfirm(shiftId: string) {
  const [confirmShift, confirming] = ConfirmShiftNorkMutation.use();
  const confirm = (onAnswer?: () => void) =>
    confirmShift({
      variables: { input: { shiftId } },
      onCompleted() {
        onAnswer?.();
        FlashMessage.showSuccessMessage('confirmed', 1, t('shift'));
      },
      onError: () => onAnswer?.(),
    });
  return [confirm, confirming] as const;
}

function useReject(shiftId: string) {
  const [rejectShift, rejecting] = RejectShiftNorkMutation.use();
  const reject = ({ onRejected, onRefused }: { onRejected?: () => void; onRefused?: () => void }) =>
    rejectShift({
      variables: { input: { shiftId } },
      onCompleted() {
        FlashMessage.showSuccessMessage('rejected', 1, t('shift'));
        onRejected?.();
      },
      onError: onRefused,
    });
  return [reject, rejecting] as const;
}

/** `onKept` runs when the person cancels or the server refuses. */
function useAskAndReject(shiftId: string) {
  const ask = DeviceHooks.useConfirmation();
  const [reject, rejecting] = useReject(shiftId);
  const askAndReject = (onKept?: () => void) =>
    ask({
      message: t('shift_details_screen.reject_confirmation'),
      confirmText: t('reject'),
      confirmStyle: 'destructive',
      onCancel: onKept,
      onConfirm: () => reject({ onRefused: onKept }),
    });
  return [askAndReject, rejecting] as const;
}

/** The assignee's answer to a new shift, with its banner. */
export const ShiftAnswerHooks = { useConfirm, useReject, useAskAndReject };
