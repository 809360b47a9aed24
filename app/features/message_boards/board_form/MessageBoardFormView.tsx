/*
 * Lays out the fields that new and edited boards share, and leaves the choice of people to the
 * children below them. It keeps no state: values, updates and the submitting flag all come from
 * the form handle.
 */
import type { ReactNode } from 'react';
import type { BoardFields, MessageBoardForm } from '#/features/message_boards/board_form/MessageBoardForm';
import { FormPage } from '#/features/message_boards/forms/FormPage';
import { Form } from '#/form/engine/Form';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

type Handle = ReturnType<typeof MessageBoardForm.useForm>;

type Props = {
  /**
   * input and the updaters are typed by the shared fields instead of being picked from the handle.
   * The handle of the new form has userAccess in its input and that of the edit form has members,
   * and this way either can fit.
   */
  form: Pick<Handle, 'submitting' | 'nameResult' | 'blurName' | 'blurDescription'> & {
    input: BoardFields;
    updateName: (name: string) => void;
    updateDescription: (description: string) => void;
    updateSharedWithNewHires: (isShared: boolean) => void;
  };
  /** Who is on the board. */
  children: ReactNode;
};

/** The fields of a new or an edited board. */
export function MessageBoardFormView({ form, children }: Props) {
  // The fields here are locked while submitting, so what is on screen stays what was sent. Only
  // the name shows an error, as it alone has a rule.
  return (
    <FormPage>
      <TextInput
        placeholder={t('name')}
        style={Nork__UI_Text.Internal.Styles.headline}
        autoFocus
        editable={!form.submitting}
        value={form.input.name}
        onChangeText={form.updateName}
        onBlur={form.blurName}
        error={Form.getError(form.nameResult)}
      />
      <TextInput
        placeholder={t('description')}
        multiline
        editable={!form.submitting}
        value={form.input.description}
        onChangeText={form.updateDescription}
        onBlur={form.blurDescription}
      />
      <Nork__Form_SwitchInput
        label={t('new_message_board_screen.includes_future_hires')}
        description={t('new_message_board_screen.includes_future_hires_desc')}
        disabled={form.submitting}
        value={form.input.sharedWithNewHires}
        onValueChange={form.updateSharedWithNewHires}
      />
      {children}
    </FormPage>
  );
}
