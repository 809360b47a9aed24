/*
 * Ties useClosingForm to one mutation and to the page header. On submit, toInput turns the form's
 * output into the mutation's input and save sends it. A saved record then leads to the success
 * banner, the closing of the form and the page of the record. The header button uses the submit
 * and submitting of the same form handle, so it shows loading while a save runs.
 */
import { FlashMessage } from '#/core/FlashMessage';
import { type AnyForm, type FormOf, useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

type Options<Output, Sent, Saved> = {
  action: 'create' | 'save';
  model: 'message_board' | 'message';
  toInput: (output: Output) => Sent;
  save: (call: {
    variables: { input: Sent };
    onCompleted: (saved: Saved | undefined) => void;
  }) => Promise<void>;
  /** Opens the page of what was saved. */
  open: (saved: Saved) => void;
};

/** A form of a board or a post, with its header button, its success banner and its way out. */
export function useSavingForm<Input, Output, Handle extends AnyForm, Sent, Saved>(
  definition: FormOf<Input, Output, Handle>,
  initialInput: NoInfer<Input>,
  { action, model, toInput, save, open }: Options<NoInfer<Output>, Sent, Saved>,
): Handle {
  const form = useClosingForm(definition, initialInput, (output, close) =>
    save({
      variables: { input: toInput(output) },
      onCompleted(saved) {
        // Without a saved record the form stays open and no banner shows.
        if (!saved) return;
        FlashMessage.showSuccessMessage(action === 'create' ? 'created' : 'updated', 1, t(model));
        // Opening is handed to close as a callback, which leaves its moment to close.
        close(() => open(saved));
      },
    }),
  );
  useHeader({
    right: <Nork__UI_Button.DoneButton buttonType={action} loading={form.submitting} onPress={form.submit} />,
  });
  return form;
}
