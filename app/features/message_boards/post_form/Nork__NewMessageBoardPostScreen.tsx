/*
 * Creates a post on the board that the route brings. The form starts empty, with everybody
 * notified, and its submit callback turns the output into the input of the create mutation. The
 * answer goes to openWhenSaved together with close and open, so that a created post leads to its
 * own page. The shared fields come from MessageBoardPostFormView, with the choice of audience as
 * its children.
 */
import { AudienceChoice } from '#/features/message_boards/forms/AudienceChoice';
import { SavingForm } from '#/features/message_boards/forms/SavingForm';
import { MessageBoardPostOperations } from '#/features/message_boards/MessageBoardPostOperations';
import { openPost } from '#/features/message_boards/openPost';
import { MessageBoardPostForm } from '#/features/message_boards/post_form/MessageBoardPostForm';
import { MessageBoardPostFormView } from '#/features/message_boards/post_form/MessageBoardPostFormView';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__NewMessageBoardPostScreen() {
  // This route requires its board, so it is used without a check, unlike on the edit screen.
  const { messageBoard } = useRouteParams<'NEW_MESSAGE_BOARD_POST_SCREEN'>();
  const [create] = MessageBoardPostOperations.useCreateMessageBoardPost(messageBoard.id);
  const open = ({ id }: { id: string }) => openPost(messageBoard, id);
  // The one choice of audience is sent as two fields. 'all' gives notifyAllMembers true and no
  // ids, a specific choice of user '4' gives false and ['4'], and 'none' gives false and no ids.
  // The typeof check tells a specific choice, which is an object, from the two strings.
  const form = useClosingForm(
    MessageBoardPostForm,
    { category: undefined, title: '', blocks: undefined, notifyUsers: 'all', acknowledgementRequired: false },
    ({ category, notifyUsers, ...fields }, close) =>
      create({
        variables: {
          input: {
            messageBoardId: messageBoard.id,
            categoryId: category?.id,
            ...fields,
            notifyAllMembers: notifyUsers === 'all',
            notifyUserIds:
              typeof notifyUsers === 'object' ? notifyUsers.specific.map(({ id }) => id) : undefined,
          },
        },
        onCompleted: SavingForm.openWhenSaved('created', 'message', close, open),
      }),
  );
  SavingForm.useButton('create', form);
  return (
    <MessageBoardPostFormView form={form} categories={messageBoard.categories}>
      <AudienceChoice
        heading={t('new_message_board_post_screen.notify_desc')}
        other="none"
        labels={{
          all: t('new_message_board_post_screen.all'),
          specific: t('new_message_board_post_screen.specific'),
          other: t('new_message_board_post_screen.none'),
        }}
        value={form.input.notifyUsers}
        onChange={form.updateNotifyUsers}
      />
    </MessageBoardPostFormView>
  );
}
