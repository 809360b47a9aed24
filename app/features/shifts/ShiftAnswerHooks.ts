import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { ConfirmShiftNorkMutation, RejectShiftNorkMutation } from '#/features/shifts/MyShiftsOperations';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { useReloadShift } from '#/features/shifts/useReloadShift';
import { t } from '#/i18n/I18n';

/** `onAnswer` runs once the server has agreed or refused, and not when the request fails. */
function useConfirm(shiftId: string) {
  const reload = useReloadShift(shiftId);
  const [confirmShift, confirming] = ConfirmShiftNorkMutation.use({
    update: (cache, data) => ShiftLists.put(cache, data.confirmShift?.result),
  });
  const confirm = (onAnswer?: () => void) =>
    confirmShift({
      variables: { input: { shiftId } },
      onCompleted() {
        onAnswer?.();
        FlashMessage.showSuccessMessage('confirmed', 1, t('shift'));
      },
      onError() {
        onAnswer?.();
        reload();
      },
    });
  return [confirm, confirming] as const;
}

function useReject(shiftId: string) {
  const reload = useReloadShift(shiftId);
  const [rejectShift, rejecting] = RejectShiftNorkMutation.use({
    update: (cache, data) => ShiftLists.put(cache, data.rejectShift?.result),
  });
  const reject = ({ onRejected, onRefused }: { onRejected?: () => void; onRefused?: () => void }) =>
    rejectShift({
      variables: { input: { shiftId } },
      onCompleted() {
        FlashMessage.showSuccessMessage('rejected', 1, t('shift'));
        onRejected?.();
      },
      onError() {
        onRefused?.();
        reload();
      },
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

/** The assignee's answer to a new shift, with its banner. The shift moves between lists that are filtered by state. */
export const ShiftAnswerHooks = { useConfirm, useReject, useAskAndReject };
