import { FlashMessage } from '#/core/FlashMessage';
import { ShiftForm, type ShiftFormInput } from '#/features/shift_editing/form/ShiftForm';
import { t } from '#/i18n/I18n';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';

/** Gives the mutation's promise, and calls `close` once the shift is saved. */
type Save = (output: ShiftFormInput, close: () => void) => Promise<void>;

/**
 * The shift form of a screen. It is submitting for as long as the mutation runs, and keeps its input when that ends
 * without `close`. Leaving asks nothing.
 */
export function useShiftForm(initialInput: ShiftFormInput, save: Save, onCancel?: () => void) {
  const leave = useLeaveGuard({ when: false, message: '', onDiscard: onCancel });
  const form = ShiftForm.useForm(initialInput, (output, { notifyOnSuccess, notifyOnFailure }) => {
    if (output.endTime <= output.startTime) {
      FlashMessage.showErrorMessage(t('new_shift_screen.end_time_error'));
      return notifyOnFailure();
    }
    return save(output, () => {
      notifyOnSuccess();
      leave();
    });
  });
  // A second tap while the screen slides away must not save again.
  return { ...form, submitting: form.submitting || form.status.kind === 'Submitted' };
}
