/*
 * Lays out the fields that the new and the edit form of a post share. It keeps no state: values
 * come from form.input and changes go back through the update functions, so the calling screen
 * owns the form and its submit. The two forms hold notifyUsers in different types, which is why
 * that field is left to the screens and comes in as children, between the category and the
 * acknowledgement switch.
 */
import type { ReactNode } from 'react';
import { FormPage } from '#/features/message_boards/forms/FormPage';
import type {
  MessageBoardPostForm,
  PostFields,
} from '#/features/message_boards/post_form/MessageBoardPostForm';
import { Form } from '#/form/engine/Form';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { TextInput } from '#/form/fields/TextInput';
import { Selectable } from '#/form/pickers/Selectable';
import { Nork__Form_RichTextModalInput } from '#/form/rich_text/Nork__Form_RichTextModalInput';
import type { FullMessageBoard, MessageBoardCategory } from '#/graphql/fragments/boards.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/**
 * The name is the label of a category, and the row below asks for it through getLabel.
 */
const CategorySelectable = Selectable.ofRecords<MessageBoardCategory>(({ name }) => name);
/**
 * Made once, outside the component. A component type created during a render would be new each
 * time, and React would remount the field and lose its state.
 */
const CategorySelectField = Form.SelectField.Make(CategorySelectable);

/**
 * Only the source of the three members picked below; the handle of the edit form has to fit them
 * as well.
 */
type Handle = ReturnType<typeof MessageBoardPostForm.useForm>;

/**
 * Asks for less than a whole handle, so that the handles of both forms fit. The members that don't
 * depend on notifyUsers are picked from the handle, and the input and the update functions are
 * spelled out for the shared fields.
 */
type Props = {
  form: Pick<Handle, 'submitting' | 'titleResult' | 'blurTitle'> & {
    /**
     * PostFields has no notifyUsers, so this view can't read who is notified.
     */
    input: PostFields;
    updateTitle: (title: string) => void;
    updateBlocks: (blocks: unknown) => void;
    updateCategory: (category: PostFields['category']) => void;
    updateAcknowledgementRequired: (isRequired: boolean) => void;
  };
  /**
   * May be null on a board, which is turned into undefined for the select field.
   */
  categories: FullMessageBoard['categories'];
  /** Who is notified. */
  children: ReactNode;
};

/** The fields of a new or an edited post. */
export function MessageBoardPostFormView({ form, categories, children }: Props) {
  // Undefined while no category is chosen; the row passes that on to getLabel as it is.
  const { category } = form.input;
  // One text for two places: the title of the picker and the label of the row that opens it.
  const categoryTitle = t('new_message_board_post_screen.category');
  return (
    <FormPage>
      <TextInput
        placeholder={t('new_message_board_post_screen.title_placeholder')}
        style={Nork__UI_Text.Internal.Styles.headline}
        autoFocus
        editable={!form.submitting}
        value={form.input.title}
        onChangeText={form.updateTitle}
        onBlur={form.blurTitle}
        error={Form.getError(form.titleResult)}
      />
      <Nork__Form_RichTextModalInput
        placeholder={t('new_message_board_post_screen.content_placeholder')}
        editable={!form.submitting}
        value={form.input.blocks}
        onChange={form.updateBlocks}
      />
      <CategorySelectField.SingleSelect
        title={categoryTitle}
        data={categories ?? undefined}
        value={category}
        onSelect={form.updateCategory}
        render={(open) => (
          <Nork__Form_RowItem
            label={categoryTitle}
            renderValue={() => (
              <Nork__UI_Text.Body color="secondaryLabel">
                {CategorySelectable.getLabel(category)}
              </Nork__UI_Text.Body>
            )}
            onPress={open}
          />
        )}
      />
      {children}
      <Nork__Form_SwitchInput
        label={t('new_message_board_post_screen.acknowledgement_required')}
        description={t('new_message_board_post_screen.acknowledgement_required_desc')}
        disabled={form.submitting}
        value={form.input.acknowledgementRequired}
        onValueChange={form.updateAcknowledgementRequired}
      />
    </FormPage>
  );
}
