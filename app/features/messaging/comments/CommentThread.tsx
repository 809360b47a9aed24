import type { ApolloCache } from '@apollo/client';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommentBar, type CommentBarProps } from '#/features/messaging/comments/CommentBar';
import { type Commentable, Comments } from '#/features/messaging/comments/Comments';
import { useLaterPages } from '#/graphql/cache/useLaterPages';
import type { Comment } from '#/graphql/fragments/documents.generated';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { List, type ListHandle, type ListQuery } from '#/ui/lists/List';
import { Nork__UI_Comment } from '#/ui/text/Nork__UI_Comment';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type Props = Commentable &
  CommentBarProps & {
    /** What `use` of the record's query of `comments` gives. */
    query: ListQuery & { items: readonly Comment[] };
    /** The record itself. It scrolls with the comments, and stays while they load or fail. */
    header?: ReactNode;
    empty?: ReactNode;
    /** Reloads the record; a pull reloads the comments along with it. */
    onRefresh?: () => Promise<unknown>;
    /** For a count on the record. Runs for the optimistic comment, and again for the server's. */
    onAdded?: (cache: ApolloCache) => void;
  };

const keyboardRisingTime = 350;
const layoutTime = 100;

const renderComment = (comment: Comment) => <Nork__UI_Comment comment={comment} />;

/** The page of a record with its comments below it, and the bar for writing one. */
function Thread({ commentableType, commentableId, query, header, empty, onRefresh, onAdded, ...bar }: Props) {
  useLaterPages<{ commentableId: string }>(query, 'comments', (args) => args.commentableId === commentableId);
  const [createComment] = Comments.useCreate(onAdded);
  const me = CurrentUserHooks.useCurrentUser();
  const list = useRef<ListHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // In a long thread the end lies beyond pages that have yet to load, and rows that have yet to render.
  const isSeekingEnd = useRef(false);
  function showEnd(delay: number) {
    isSeekingEnd.current = true;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      list.current?.scrollToEnd();
      timer.current = setTimeout(() => {
        isSeekingEnd.current = isPaging.current;
      }, 1000);
    }, delay);
  }
  const isPaging = useRef(false);
  isPaging.current = !!query.hasNextPage && !query.fetchMoreFailed;

  return (
    <View style={NorkStyles.flex}>
      <List
        ref={list}
        query={query}
        items={query.items}
        renderItem={renderComment}
        separator={false}
        header={header}
        empty={empty}
        onRefresh={() => Promise.all([query.refetch(), onRefresh?.()])}
        onContentSizeChange={() => isSeekingEnd.current && showEnd(layoutTime)}
        onScrollBeginDrag={() => {
          isSeekingEnd.current = false;
        }}
        contentContainerStyle={styles.content}
      />
      <CommentBar
        {...bar}
        draftKey={`${me.id}/${commentableId}`}
        onOpen={() => showEnd(keyboardRisingTime)}
        onSend={(content, _attachments, onSent, onNotSent, clientMutationId) => {
          showEnd(layoutTime);
          createComment({
            variables: { input: { content, commentableType, commentableId, clientMutationId } },
            onCompleted() {
              onSent();
              showEnd(layoutTime);
            },
            onError: onNotSent,
            onFailure: onNotSent,
          });
        }}
      />
    </View>
  );
}

/** "NOTES" or "3 COMMENTS", for the end of the header. */
function Title({ children }: { children: string }) {
  return (
    <View style={styles.title}>
      <Nork__UI_Text.Footnote color="secondaryLabel" accessibilityRole="header">
        {children.toUpperCase()}
      </Nork__UI_Text.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.s5 },
  title: { height: 44, justifyContent: 'flex-end', paddingHorizontal: GridMetrics.marginSize },
});

export const CommentThread = Object.assign(Thread, { Title, Action: CommentBar.Action });
