import { MessageBoardForm } from '#/features/message_boards/board_form/MessageBoardForm';
import { MessageBoardFormView } from '#/features/message_boards/board_form/MessageBoardFormView';
import { openSavedBoard } from '#/features/message_boards/board_form/openSavedBoard';
import { type Audience, AudienceChoice } from '#/features/message_boards/forms/AudienceChoice';
import { useSavingForm } from '#/features/message_boards/forms/useSavingForm';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

function memberIdsOf(access: Audience<'onlyMe'>, myId: string): string[] {
  if (access === 'all') return [];
  return access === 'onlyMe' ? [myId] : access.specific.map(({ id }) => id);
}

export function Nork__NewMessageBoardScreen() {
  const me = CurrentUserHooks.useCurrentUser();
  const [create] = MessageBoardOperations.useCreateMessageBoard();
  const form = useSavingForm(
    MessageBoardForm,
    { name: '', description: '', sharedWithNewHires: false, userAccess: 'all' },
    {
      action: 'create',
      model: 'message_board',
      toInput: ({ name, description, sharedWithNewHires, userAccess }) => ({
        name,
        description,
        memberIds: memberIdsOf(userAccess, me.id),
        shareWithNewHires: sharedWithNewHires,
        allUsersAccessed: userAccess === 'all',
      }),
      save: create,
      open: openSavedBoard,
    },
  );
  return (
    <MessageBoardFormView form={form}>
      <AudienceChoice
        heading={t('new_message_board_screen.members_desc')}
        other="onlyMe"
        labels={{
          all: t('new_message_board_screen.all'),
          specific: t('new_message_board_screen.specific'),
          other: t('new_message_board_screen.only_me'),
        }}
        value={form.input.userAccess}
        onChange={form.updateUserAccess}
      />
    </MessageBoardFormView>
  );
}
