/*
 * Shows one post with its acknowledgements and comments, for which it needs two records. The post
 * comes from its query, or for display from the cached card until the query has answered. The
 * board comes from the route if it is the post's own, and otherwise from a query that has to wait
 * for the loaded post. Once there is something to show and a board, MessageBoardPostContent mounts
 * and starts the comments query. The view hook, the header menu and the board query rely on the
 * loaded post, never on the card.
 */
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { Acknowledgements } from '#/features/message_boards/acknowledgements/Acknowledgements';
import { Byline } from '#/features/message_boards/Byline';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { MessageBoardPostHooks } from '#/features/message_boards/MessageBoardPostHooks';
import { MessageBoardPostOperations } from '#/features/message_boards/MessageBoardPostOperations';
import { Nork__MessageBoardPostDetailScreen_HeaderRightButton } from '#/features/message_boards/post/Nork__MessageBoardPostDetailScreen_HeaderRightButton';
import { postTitle } from '#/features/message_boards/postTitle';
import { CommentThread } from '#/features/messaging/comments/CommentThread';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { type FullMessageBoard, MessageBoardPost } from '#/graphql/fragments/boards.generated';
import { toShortMessageBoardPost } from '#/graphql/fragments/shortMessageBoardPosts';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { QueryView } from '#/ui/status/QueryView';
import { useOnReconnect } from '#/ui/status/useOnReconnect';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const {
  ConfirmMessageBoardPostNorkMutation,
  MessageBoardPostCommentsNorkQuery,
  MessageBoardPostNorkQuery,
  UnconfirmMessageBoardPostNorkMutation,
} = MessageBoardPostOperations;

type Props = { board: FullMessageBoard; post: MessageBoardPost };

/**
 * Serves as the header of the comment thread, so it gets its records from the content component
 * and starts no query of its own.
 */
function Post({ board, post }: Props) {
  // The policy takes the short form of a post, hence the conversion.
  const can = PolicyHooks.useNorkMessageBoardPostPolicy(toShortMessageBoardPost(post), board);
  const [confirm, confirming] = ConfirmMessageBoardPostNorkMutation.use();
  const [unconfirm, unconfirming] = UnconfirmMessageBoardPostNorkMutation.use();
  // Confirming and undoing name the post in the same way, so both mutations share these variables.
  const variables = { input: { messageBoardPostId: post.id } };
  return (
    <>
      <View style={styles.heading}>
        <Nork__UI_Text.BigTitle accessibilityRole="header" style={NorkStyles.textCenter}>
          {postTitle(post)}
        </Nork__UI_Text.BigTitle>
        <Byline post={post} standsAlone />
      </View>
      <View style={styles.body}>
        <RichTextRenderer.HtmlRender
          blocks={post.blocks}
          contentWidth={GridMetrics.currentScreenWidth - 2 * GridMetrics.marginSize}
        />
      </View>
      <Acknowledgements
        record={post}
        canSeeResults={can('viewAcknowlegementsResult')}
        onAcknowledge={() => confirm({ variables })}
        acknowledging={confirming}
        onUndo={() => unconfirm({ variables })}
        undoing={unconfirming}
      />
      <CommentThread.Title>{t('commentWithCount', { count: post.commentsCount ?? 0 })}</CommentThread.Title>
    </>
  );
}

/**
 * A component of its own because its comments query needs a post: the hook may not be called
 * conditionally, but the whole component can be left out until post and board are there.
 * Refreshing the thread also calls refetchPost, as the header shows data of the post itself.
 */
function MessageBoardPostContent({
  board,
  post,
  refetchPost,
}: Props & { refetchPost: () => Promise<unknown> }) {
  const comments = MessageBoardPostCommentsNorkQuery.use({ messageBoardPostId: post.id });
  return (
    <CommentThread
      commentableType="MESSAGE_BOARD_POST"
      commentableId={post.id}
      query={comments}
      header={<Post board={board} post={post} />}
      onRefresh={refetchPost}
      onAdded={(cache) => MessageBoardPostHooks.countComment(cache, post.id)}
      placeholder={t('message_board_post_screen.comment_placeholder')}
    />
  );
}

/** Until the post has been loaded, and without a connection, its card on the board tells as much as a reader needs. */
function usePostQuery(id: string, hasBoard: boolean) {
  const { cache } = useApolloClient();
  const query = MessageBoardPostNorkQuery.use({ id });
  // An answer that holds no post also counts as an answer. From then on the card no longer stands
  // in for a post that the server didn't return.
  const isAnswered = query.result.data !== undefined;
  // The card is read only if the route brought a board. Without one it could not be shown anyway,
  // because the board query waits for the loaded post.
  const card = isAnswered || !hasBoard ? undefined : CacheRecords.readFragment(cache, MessageBoardPost, id);
  // The card leaves no room for an error state with its retry.
  useOnReconnect(() => card && query.failed && query.refetch());
  // The first entry is the loaded post alone, the second is the query to display. With a card, the
  // second carries the card as its item and hides the failure, while the first stays without a
  // post. Callers that need the full record must use the first.
  return [query.item, card ? { ...query, item: card, failed: false } : query] as const;
}

export function Nork__MessageBoardPostDetailScreen() {
  const { messageBoardPostId = '', messageBoard } = useRouteParams<'MESSAGE_BOARD_POST_DETAIL_SCREEN'>();
  const [post, postQuery] = usePostQuery(messageBoardPostId, !!messageBoard);
  // A link names only the post, and leaves the board of the post before it among the parameters.
  const givenBoard = !post || messageBoard?.id === post.board.id ? messageBoard : undefined;
  // Runs only when the post is loaded and the route's board is not its own. If the route holds
  // board 1 and the loaded post belongs to board 2, givenBoard becomes undefined and board 2 is
  // asked for, from the cache first.
  const boardQuery = MessageBoardOperations.MessageBoardNorkQuery.use(
    { id: post?.board.id ?? '' },
    { fetchPolicy: 'cache-first', skip: !post || !!givenBoard },
  );
  const board = givenBoard ?? boardQuery.item;
  // Gets a post only when both records are there, so a card on display does not reach this hook as
  // a viewed post.
  MessageBoardPostHooks.useViewMessageBoardPost(board && post);
  // The menu needs the full post for its edit form, so the right side stays empty while only the
  // card shows.
  useHeader({
    title: '',
    right:
      post && board ? (
        <Nork__MessageBoardPostDetailScreen_HeaderRightButton board={board} post={post} />
      ) : null,
  });
  // The outer view covers loading and failure of the post, the inner one those of the board. The
  // inner view renders nothing on success, since board is then set and the other branch is taken.
  return (
    <QueryView<MessageBoardPost | null | undefined> query={postQuery}>
      {(shown) =>
        board ? (
          <MessageBoardPostContent board={board} post={shown} refetchPost={postQuery.refetch} />
        ) : (
          <QueryView query={boardQuery}>{() => null}</QueryView>
        )
      }
    </QueryView>
  );
}

const styles = StyleSheet.create({
  heading: { gap: Spacing.s2, paddingHorizontal: GridMetrics.marginSize, paddingTop: Spacing.s5 },
  body: { paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s5 },
});
