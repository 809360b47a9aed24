/*
 * Lets a stored shift be given to somebody else, using the same rows as a new shift but without
 * the repetition. `ShiftLoader` gets the shift by the route's id and passes it to the form. On
 * submit, `useStoredShiftForm` checks the times and calls `save` with the changes, which go to the
 * mutation together with the shift's id.
 */
import { FlashMessage } from '#/core/FlashMessage';
import { Nork__ShiftFormView } from '#/features/shift_editing/form/Nork__ShiftFormView';
import { ShiftInputs } from '#/features/shift_editing/form/ShiftInputs';
import { type LoadedShift, ShiftLoader } from '#/features/shift_editing/form/ShiftLoader';
import { useStoredShiftForm } from '#/features/shift_editing/form/useStoredShiftForm';
import { ReassignShiftNorkMutation } from '#/features/shift_editing/ReassignShiftOperations';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

function ReassignShiftForm({ shift, schedule }: LoadedShift) {
  const [reassignShift] = ReassignShiftNorkMutation.use();
  const form = useStoredShiftForm(shift, {
    // Takes the place of the hook's own `toInput`. The rule is dropped because this screen hides
    // the recurrence row and `toSent` doesn't send one.
    toInput: (stored) => ({ ...ShiftInputs.fromShift(stored), rRule: undefined }),
    save: (changes, close) =>
      reassignShift({
        variables: { input: { shiftId: shift.id, ...changes } },
        onCompleted(saved) {
          // Without a saved shift there is no success to report, so the form isn't closed and the
          // input stays.
          if (!saved) return;
          FlashMessage.showSuccessMessage('updated', 1, t('shift'));
          close();
        },
      }),
  });

  useHeader({ right: <Nork__UI_Button.SaveButton onPress={form.submit} loading={form.submitting} /> });
  return <Nork__ShiftFormView form={form} schedule={schedule} canRepeat={false} />;
}

/** Gives a shift that was rejected, or for which somebody is late, to another person, or opens it to all. */
export function Nork__ReassignShiftScreen() {
  const { id } = useRouteParams<'REASSIGN_SHIFT_SCREEN'>();
  return (
    <ShiftLoader id={id} action="reassign">
      {(loaded) => <ReassignShiftForm {...loaded} />}
    </ShiftLoader>
  );
}
