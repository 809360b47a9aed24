import { FlashMessage } from '#/core/FlashMessage';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

/** Makes the `onCompleted` of a form's mutation: says that the board or post is saved, and ends on its page. */
const openWhenSaved =
  <Saved,>(
    verb: 'created' | 'updated',
    model: 'message_board' | 'message',
    close: (go: () => void) => void,
    open: (saved: Saved) => void,
  ) =>
  (saved: Saved | undefined) => {
    if (!saved) return;
    FlashMessage.showSuccessMessage(verb, 1, t(model));
    close(() => open(saved));
  };

/** The header's button of a form. */
function useButton(buttonType: 'create' | 'save', form: { submitting: boolean; submit: () => void }): void {
  useHeader({
    right: (
      <Nork__UI_Button.DoneButton buttonType={buttonType} loading={form.submitting} onPress={form.submit} />
    ),
  });
}

/** What the forms of boards and posts have in common. */
export const SavingForm = { openWhenSaved, useButton };
