/*
 * Edits an existing message board that arrives as a route parameter. The record is turned into
 * form input, edited in the shared form view with a member list below, and sent back as the form's
 * changes plus a separately computed set of member changes. Once the mutation returns a board, the
 * user lands on its page, or in the inbox if they can no longer open it. Without a board in the
 * route, an error takes the form's place.
 */
import { BoardMembers } from '#/features/message_boards/board_form/BoardMembers';
import { MembersField } from '#/features/message_boards/board_form/MembersField';
import { EditMessageBoardForm } from '#/features/message_boards/board_form/MessageBoardForm';
import { MessageBoardFormView } from '#/features/message_boards/board_form/MessageBoardFormView';
import { openSavedBoard } from '#/features/message_boards/board_form/openSavedBoard';
import { SavingForm } from '#/features/message_boards/forms/SavingForm';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { useEditForm } from '#/form/engine/useEditForm';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { FullMessageBoard } from '#/graphql/fragments/boards.generated';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';

/** Whoever has taken themselves off the board can't open it any more. */
function useOpenSaved() {
  const me = CurrentUserHooks.useCurrentUser();
  const seesAll = PolicyHooks.useNorkGeneralPolicy()('Company_Manage');
  // The board passed in is the one the mutation returned, so it already reflects the save: if the
  // members were A and B and B unticked themselves, only A is listed and B goes to the inbox. A
  // missing member list counts as not being a member.
  return (board: FullMessageBoard) =>
    seesAll || board.messageBoardsMembers?.some(({ user }) => user.id === me.id)
      ? openSavedBoard(board)
      : navigate('INBOX_SCREEN');
}

function FormContent({ messageBoard }: { messageBoard: FullMessageBoard }) {
  const openSaved = useOpenSaved();
  // Somebody may have taken themselves off the board.
  const [update] = MessageBoardOperations.UpdateMessageBoardNorkMutation.use({
    refetchQueries: ['MessageBoardsQuery'],
  });
  // A null description or member list becomes an empty one here, so the fields have a value to
  // work with from the start.
  const form = useEditForm(EditMessageBoardForm, useNewestRecord(FullMessageBoard, messageBoard), {
    toInput: ({ name, description, shareWithNewHires, messageBoardsMembers }) => ({
      name,
      description: description ?? '',
      sharedWithNewHires: shareWithNewHires,
      members: messageBoardsMembers ?? [],
    }),
    // Members are left out because `save` sends them in a shape of their own.
    toSent: ({ name, description, sharedWithNewHires }) => ({
      name,
      description,
      shareWithNewHires: sharedWithNewHires,
    }),
    lists: { members: BoardMembers.identify },
    readNewest: (read) =>
      read(
        MessageBoardOperations.MessageBoardNorkQuery.Query,
        { id: messageBoard.id },
        (data) => data.messageBoard,
      ),
    // Member changes are worked out against `stored`, not against the board from the route, which
    // may be outdated by the time of saving. They come after the spread, so nothing in `changes`
    // can replace them.
    save: (changes, close, { stored, input }) =>
      update({
        variables: {
          input: {
            messageBoardId: stored.id,
            ...changes,
            messageBoardsMembers: BoardMembers.changes(input.members, stored.messageBoardsMembers ?? []),
          },
        },
        onCompleted: SavingForm.openWhenSaved('updated', 'message_board', close, openSaved),
      }),
  });
  SavingForm.useButton('save', form);
  return (
    <MessageBoardFormView form={form}>
      <MembersField members={form.input.members} onChange={form.updateMembers} />
    </MessageBoardFormView>
  );
}

export function Nork__EditMessageBoardScreen() {
  const { messageBoard } = useRouteParams<'EDIT_MESSAGE_BOARD_SCREEN'>();
  // The check sits outside `FormContent` because the hooks there need a board and cannot be called
  // conditionally.
  if (!messageBoard) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
  return <FormContent messageBoard={messageBoard} />;
}
