/*
 * Loads a shift by the id in the route, fills a form from it and sends back what was changed. The
 * header button submits a single shift at once. For a series it opens a sheet instead, and the
 * chosen scope is put into the form before the form is submitted, because the save callback reads
 * it from there.
 */
import { useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { Nork__ShiftFormView } from '#/features/shift_editing/form/Nork__ShiftFormView';
import { ShiftInputs } from '#/features/shift_editing/form/ShiftInputs';
import { type LoadedShift, ShiftLoader } from '#/features/shift_editing/form/ShiftLoader';
import { useStoredShiftForm } from '#/features/shift_editing/form/useStoredShiftForm';
import { ShiftDefaults } from '#/features/shift_editing/ShiftDefaults';
import { UpdateShiftHooks } from '#/features/shift_editing/UpdateShiftHooks';
import { Nork__UI_RecurrenceActionBottomSheet } from '#/features/shifts/Nork__UI_RecurrenceActionBottomSheet';
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

function EditShiftForm({ shift, schedule }: LoadedShift) {
  const [updateShift] = UpdateShiftHooks.useUpdateShift();
  const [isAskingScope, setAskingScope] = useState(false);
  const { id: shiftId } = shift;
  const form = useStoredShiftForm(shift, {
    // The rule of a series goes along with every change: the scope of a series without a rule ends the repetition.
    readNewest: shift.recurrence
      ? (read) => read(ShiftNorkQuery.Query, { id: shiftId }, (data) => data.shift)
      : undefined,
    // The changes hold the fields to be sent, while rule and scope are taken from the full input
    // and go along each time.
    save(changes, close, { input }) {
      const { recurrenceEditType } = input;
      const recurrenceRule = ShiftInputs.ruleText(input);
      return updateShift({
        variables: { input: { shiftId, ...changes, recurrenceRule, recurrenceEditType } },
        onCompleted(saved) {
          // Without a saved shift the form stays open with its entries, and the defaults for new
          // shifts aren't touched.
          if (!saved) return;
          FlashMessage.showSuccessMessage('updated', 1, t('shift'));
          close();
          ShiftDefaults.setCommonShiftTimeOffsetAndBreakDuration(saved);
        },
      });
    },
  });

  // The button submits directly unless the loaded shift is part of a series, so a rule that was
  // just added raises no question.
  useHeader({
    right: (
      <Nork__UI_Button.SaveButton
        onPress={shift.recurrence ? () => setAskingScope(true) : form.submit}
        loading={form.submitting}
      />
    ),
  });
  return (
    <>
      <Nork__ShiftFormView form={form} schedule={schedule} />
      <Nork__UI_RecurrenceActionBottomSheet
        action="update"
        recordI18n="shift"
        note={t('edit_shift_screen.recurrence_edit_note')}
        isOpen={isAskingScope}
        // One shift of a series can't have a rule of its own.
        showTHISOption={ShiftInputs.ruleText(form.input) === shift.recurrence?.rrule}
        onCancel={() => setAskingScope(false)}
        performAction={(scope) => {
          setAskingScope(false);
          // A choice made while a save is under way is dropped, so that it can't change the scope
          // or send a second request.
          if (form.submitting) return;
          form.updateRecurrenceEditType(scope);
          form.submit();
        }}
      />
    </>
  );
}

/** Changes a shift, and in a series those others that the person chooses. */
export function Nork__EditShiftScreen() {
  const { id } = useRouteParams<'EDIT_SHIFT_SCREEN'>();
  return (
    <ShiftLoader id={id} action="update">
      {(loaded) => <EditShiftForm {...loaded} />}
    </ShiftLoader>
  );
}
