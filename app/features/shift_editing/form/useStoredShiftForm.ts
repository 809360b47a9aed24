import { FlashMessage } from '#/core/FlashMessage';
import { ShiftForm, type ShiftFormInput } from '#/features/shift_editing/form/ShiftForm';
import { ShiftInputs } from '#/features/shift_editing/form/ShiftInputs';
import { type Edit, useEditForm } from '#/form/engine/useEditForm';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';

type Stored = Edit<FullShift, ShiftFormInput, ReturnType<typeof ShiftInputs.toSent>>;

/** The form of a stored shift, which refuses an end before the start. */
export function useStoredShiftForm(
  shift: FullShift,
  { save, ...edit }: Partial<Stored> & Pick<Stored, 'save'>,
) {
  return useEditForm(ShiftForm, shift, {
    toInput: ShiftInputs.fromShift,
    toSent: ShiftInputs.toSent,
    together: [['startTime', 'endTime', 'endType', 'timezone']],
    // A stored shift has one. Somebody else may have given it to another person while its position was changed here.
    lists: { assignees: (_, index) => index },
    ...edit,
    save: async (changes, close, newest) =>
      newest.input.endTime > newest.input.startTime
        ? save(changes, close, newest)
        : FlashMessage.showErrorMessage(t('new_shift_screen.end_time_error')),
  });
}
