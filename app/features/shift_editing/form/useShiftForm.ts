/*
 * Puts a check of the times in front of a screen's `save` and hands the result to
 * `useClosingForm`.
 */
import { FlashMessage } from '#/core/FlashMessage';
import { ShiftForm, type ShiftFormInput } from '#/features/shift_editing/form/ShiftForm';
import { type Save, useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';

/** The shift form of a screen, which refuses an end before the start. */
export function useShiftForm(
  initialInput: ShiftFormInput,
  save: Save<ShiftFormInput>,
  onCancel?: () => void,
) {
  // An end equal to the start is refused as well. In that case `save` isn't called, so nothing is
  // sent and `close` isn't reached.
  const saveInOrder: typeof save = async (output, close) =>
    output.endTime > output.startTime
      ? save(output, close)
      : FlashMessage.showErrorMessage(t('new_shift_screen.end_time_error'));
  return useClosingForm(ShiftForm, initialInput, saveInOrder, onCancel);
}
