import { FlashMessage } from '#/core/FlashMessage';
import type { Outcome } from '#/features/approvals/Outcome';
import { useReloadApprovals } from '#/features/approvals/useReloadApprovals';
import { type AnyForm, type FormOf, useClosingForm } from '#/form/engine/useClosingForm';
import { useNewerRecord } from '#/form/engine/useNewerRecord';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

type Options<Output, Sent> = {
  kind: 'timesheet' | 'leave_request';
  action: 'update' | 'resubmit';
  /** Of the record that `initialInput` is made from. */
  updatedAt: Date;
  toInput: (output: Output) => Sent;
  save: (call: Outcome & { variables: { input: Sent } }) => Promise<void>;
};

/**
 * The form that edits or resubmits a timesheet or a leave request, with its header button. Leaving asks nothing.
 */
export function useStoredApprovalForm<Input, Output, Handle extends AnyForm, Sent>(
  Form: FormOf<Input, Output, Handle>,
  initialInput: NoInfer<Input>,
  { kind, action, updatedAt, toInput, save }: Options<NoInfer<Output>, Sent>,
): Handle {
  const reload = useReloadApprovals(kind === 'timesheet' ? 'Timesheet' : 'LeaveRequest');
  const form = useClosingForm(Form, initialInput, (output, close) =>
    save({
      variables: { input: toInput(output) },
      onCompleted() {
        FlashMessage.showSuccessMessage(action === 'update' ? 'updated' : 'submitted', 1, t(kind));
        close();
      },
      onError: reload,
    }),
  );

  useNewerRecord(form, { updatedAt });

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
