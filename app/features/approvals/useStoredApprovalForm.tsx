import { FlashMessage } from '#/core/FlashMessage';
import type { Outcome } from '#/features/approvals/Outcome';
import type { FormOf } from '#/form/engine/useClosingForm';
import { type Edit, type EditableForm, type PeriodRules, useEditForm } from '#/form/engine/useEditForm';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

type Options<Stored, Input, Sent> = Omit<Edit<Stored, Input, Sent>, 'save'> &
  PeriodRules<Input, Sent> & {
    kind: 'timesheet' | 'leave_request';
    action: 'update' | 'resubmit';
    save: (
      changes: Partial<Sent>,
      newest: { stored: Stored; input: Input },
      outcome: Outcome,
    ) => Promise<void>;
  };

/**
 * The form that edits or resubmits a timesheet or a leave request, with its header button. Leaving asks nothing.
 */
export function useStoredApprovalForm<
  Stored,
  Input extends object,
  Output,
  Handle extends EditableForm<Input>,
  Sent extends object,
>(
  Form: FormOf<Input, Output, Handle>,
  stored: Stored,
  options: Options<Stored, NoInfer<Input>, Sent>,
): Handle {
  const { kind, action, readNewest, save } = options;
  const form = useEditForm(Form, stored, {
    ...options,
    // After a lost answer the same has to be resubmitted: only so does the server know that it has happened already.
    readNewest: action === 'update' ? readNewest : undefined,
    save: (changes, close, newest) =>
      save(changes, newest, {
        onCompleted() {
          FlashMessage.showSuccessMessage(action === 'update' ? 'updated' : 'submitted', 1, t(kind));
          close();
        },
      }),
  });

  const button = { loading: form.submitting, onPress: form.submit };
  useHeader({
    right:
      action === 'update' ? (
        <Nork__UI_Button.SaveButton {...button} />
      ) : (
        <Nork__UI_Button.DoneButton {...button} buttonType="submit" />
      ),
  });
  return form;
}
