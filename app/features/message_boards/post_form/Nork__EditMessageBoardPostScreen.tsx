import { StyleSheet, View } from 'react-native';
import { PeopleHeading } from '#/features/message_boards/forms/PeopleHeading';
import { useSavingForm } from '#/features/message_boards/forms/useSavingForm';
import { MessageBoardPostOperations } from '#/features/message_boards/MessageBoardPostOperations';
import { openPost } from '#/features/message_boards/openPost';
import { EditMessageBoardPostForm } from '#/features/message_boards/post_form/MessageBoardPostForm';
import { MessageBoardPostFormView } from '#/features/message_boards/post_form/MessageBoardPostFormView';
import type { FullMessageBoard, FullMessageBoardPost } from '#/graphql/fragments/boards.generated';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_UsersGroup } from '#/ui/images/Nork__UI_UsersGroup';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

function FormContent({ board, post }: { board: FullMessageBoard; post: FullMessageBoardPost }) {
  const [update] = MessageBoardPostOperations.UpdateMessageBoardPostNorkMutation.use();
  const form = useSavingForm(
    EditMessageBoardPostForm,
    {
      category: post.category ?? undefined,
      title: post.title,
      blocks: RichTextRenderer.toJSON(post.blocks) ?? undefined,
      notifyUsers: post.notifyUsers ?? [],
      acknowledgementRequired: post.acknowledgementRequired ?? false,
    },
    {
      action: 'save',
      model: 'message',
      toInput: ({ category, notifyUsers, ...fields }) => ({
        messageBoardPostId: post.id,
        messageBoardId: board.id,
        categoryId: category?.id,
        ...fields,
        // Subscribers of whom the server told nothing must not be taken away.
        notifyUserIds:
          post.notifyUsers || notifyUsers.length > 0 ? notifyUsers.map(({ id }) => id) : undefined,
      }),
      save: update,
      open: ({ id }: { id: string }) => openPost(board, id),
    },
  );
  const { notifyUsers } = form.input;
  return (
    <MessageBoardPostFormView form={form} categories={board.categories}>
      <View style={styles.subscribers}>
        <PeopleHeading
          heading={`${t('subscriber_plural')} (${notifyUsers.length})`}
          users={notifyUsers}
          onSelect={form.updateNotifyUsers}
        />
        <GridLayout.Row>
          <Nork__UI_UsersGroup users={notifyUsers} containerStyle={NorkStyles.flex} />
        </GridLayout.Row>
      </View>
    </MessageBoardPostFormView>
  );
}

export function Nork__EditMessageBoardPostScreen() {
  const { messageBoard, messageBoardPost } = useRouteParams<'EDIT_MESSAGE_BOARD_POST_SCREEN'>();
  if (!messageBoard || !messageBoardPost) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
  return <FormContent board={messageBoard} post={messageBoardPost} />;
}

const styles = StyleSheet.create({ subscribers: { paddingBottom: Spacing.s4 } });
