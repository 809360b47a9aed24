/*
 * Creates a message board from a name, a description, the new-hires switch and a choice of
 * audience. The audience is held as one value in the form and split into two mutation fields on
 * submit: a list of member ids and a flag for everybody. After a successful save the new board's
 * page opens.
 */
import { MessageBoardForm } from '#/features/message_boards/board_form/MessageBoardForm';
import { MessageBoardFormView } from '#/features/message_boards/board_form/MessageBoardFormView';
import { openSavedBoard } from '#/features/message_boards/board_form/openSavedBoard';
import { type Audience, AudienceChoice } from '#/features/message_boards/forms/AudienceChoice';
import { SavingForm } from '#/features/message_boards/forms/SavingForm';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/**
 * For user 7, 'onlyMe' gives ['7'], two chosen people give their two ids, and 'all' gives an empty
 * list.
 */
function memberIdsOf(access: Audience<'onlyMe'>, myId: string): string[] {
  // An empty list alone does not mean everybody, since choosing specific people and ticking none
  // gives the same. `allUsersAccessed` in the mutation tells the two apart.
  if (access === 'all') return [];
  return access === 'onlyMe' ? [myId] : access.specific.map(({ id }) => id);
}

export function Nork__NewMessageBoardScreen() {
  const me = CurrentUserHooks.useCurrentUser();
  const [create] = MessageBoardOperations.useCreateMessageBoard();
  const form = useClosingForm(
    MessageBoardForm,
    { name: '', description: '', sharedWithNewHires: false, userAccess: 'all' },
    ({ name, description, sharedWithNewHires, userAccess }, close) =>
      create({
        variables: {
          input: {
            name,
            description,
            memberIds: memberIdsOf(userAccess, me.id),
            shareWithNewHires: sharedWithNewHires,
            allUsersAccessed: userAccess === 'all',
          },
        },
        onCompleted: SavingForm.openWhenSaved('created', 'message_board', close, openSavedBoard),
      }),
  );
  SavingForm.useButton('create', form);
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
