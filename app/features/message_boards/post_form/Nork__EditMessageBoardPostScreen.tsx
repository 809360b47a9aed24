/*
 * Edits an existing post. The screen checks the route's parameters and FormContent sets up the
 * form from callbacks that follow one path: toInput turns the record into form fields, toSent
 * turns fields into the keys of the mutation, and save sends the changes under the post's id. A
 * successful save closes the form and opens the post. The fields are those of
 * MessageBoardPostFormView, with the list of people to notify as its children.
 */
import { StyleSheet, View } from 'react-native';
import { PeopleHeading } from '#/features/message_boards/forms/PeopleHeading';
import { SavingForm } from '#/features/message_boards/forms/SavingForm';
import { MessageBoardPostOperations } from '#/features/message_boards/MessageBoardPostOperations';
import { openPost } from '#/features/message_boards/openPost';
import { EditMessageBoardPostForm } from '#/features/message_boards/post_form/MessageBoardPostForm';
import { MessageBoardPostFormView } from '#/features/message_boards/post_form/MessageBoardPostFormView';
import { Edits } from '#/form/engine/Edits';
import { useEditForm } from '#/form/engine/useEditForm';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { type FullMessageBoard, FullMessageBoardPost } from '#/graphql/fragments/boards.generated';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_UsersGroup } from '#/ui/images/Nork__UI_UsersGroup';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { board: FullMessageBoard; post: FullMessageBoardPost };

/**
 * Kept apart from the screen so that its hooks run only when both records are present.
 */
function FormContent({ board, post }: Props) {
  const { MessageBoardPostNorkQuery, UpdateMessageBoardPostNorkMutation } = MessageBoardPostOperations;
  const [update] = UpdateMessageBoardPostNorkMutation.use();
  // Only the id of the saved post is used; the board is the one the form was opened with.
  const open = ({ id }: { id: string }) => openPost(board, id);
  const form = useEditForm(EditMessageBoardPostForm, useNewestRecord(FullMessageBoardPost, post), {
    // Fills the gaps of the record with values the form can hold: no category becomes undefined, a
    // missing notifyUsers an empty list and a missing acknowledgementRequired false. A post
    // without blocks keeps them undefined.
    toInput: ({ category, title, blocks, notifyUsers, acknowledgementRequired }) => ({
      category: category ?? undefined,
      title,
      blocks: RichTextRenderer.toJSON(blocks) ?? undefined,
      notifyUsers: notifyUsers ?? [],
      acknowledgementRequired: acknowledgementRequired ?? false,
    }),
    // Replaces records by their ids and leaves the other fields alone. A category with id '7' and
    // users with ids '3' and '5' become categoryId '7' and notifyUserIds ['3', '5']. Without a
    // category, categoryId is undefined.
    toSent: ({ category, notifyUsers, ...fields }) => ({
      ...fields,
      categoryId: category?.id,
      notifyUserIds: notifyUsers.map(({ id }) => id),
    }),
    lists: { notifyUsers: Edits.byId },
    // Uses the query and the id of the post's page, and picks the post out of the answer.
    readNewest: (read) =>
      read(MessageBoardPostNorkQuery.Query, { id: post.id }, ({ messageBoardPost }) => messageBoardPost),
    // The changes carry the keys made by toSent. The post's id is not among them, so it is added
    // here.
    save: (changes, close) =>
      update({
        variables: { input: { messageBoardPostId: post.id, ...changes } },
        onCompleted: SavingForm.openWhenSaved('updated', 'message', close, open),
      }),
  });
  SavingForm.useButton('save', form);
  // Taken from the form and not from the post, so the heading's count and the faces follow a
  // selection before it is saved.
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

/**
 * Both parameters are optional in the route table, so FormContent is rendered only after this
 * check has narrowed them.
 */
export function Nork__EditMessageBoardPostScreen() {
  const { messageBoard, messageBoardPost } = useRouteParams<'EDIT_MESSAGE_BOARD_POST_SCREEN'>();
  if (!messageBoard || !messageBoardPost) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
  return <FormContent board={messageBoard} post={messageBoardPost} />;
}

const styles = StyleSheet.create({ subscribers: { paddingBottom: Spacing.s4 } });
