import { BoardMembers } from '#/features/message_boards/board_form/BoardMembers';
import { MembersField } from '#/features/message_boards/board_form/MembersField';
import { EditMessageBoardForm } from '#/features/message_boards/board_form/MessageBoardForm';
import { MessageBoardFormView } from '#/features/message_boards/board_form/MessageBoardFormView';
import { openSavedBoard } from '#/features/message_boards/board_form/openSavedBoard';
import { useSavingForm } from '#/features/message_boards/forms/useSavingForm';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import type { FullMessageBoard } from '#/graphql/fragments/boards.generated';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';

function FormContent({ messageBoard }: { messageBoard: FullMessageBoard }) {
  // Somebody may have taken themselves off the board.
  const [update] = MessageBoardOperations.UpdateMessageBoardNorkMutation.use({
    refetchQueries: ['MessageBoardsQuery'],
  });
  const stored = messageBoard.messageBoardsMembers ?? [];
  const form = useSavingForm(
    EditMessageBoardForm,
    {
      name: messageBoard.name,
      description: messageBoard.description ?? '',
      sharedWithNewHires: messageBoard.shareWithNewHires,
      members: stored,
    },
    {
      action: 'save',
      model: 'message_board',
      toInput: ({ name, description, sharedWithNewHires, members }) => ({
        messageBoardId: messageBoard.id,
        name,
        description,
        shareWithNewHires: sharedWithNewHires,
        messageBoardsMembers: BoardMembers.toInput(members, stored),
      }),
      save: update,
      open: openSavedBoard,
    },
  );
  return (
    <MessageBoardFormView form={form}>
      <MembersField members={form.input.members} onChange={form.updateMembers} />
    </MessageBoardFormView>
  );
}

export function Nork__EditMessageBoardScreen() {
  const { messageBoard } = useRouteParams<'EDIT_MESSAGE_BOARD_SCREEN'>();
  if (!messageBoard) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
  return <FormContent messageBoard={messageBoard} />;
}
