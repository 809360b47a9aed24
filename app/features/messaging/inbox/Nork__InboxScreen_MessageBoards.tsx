/*
 * Lists the message boards as cards below a guideline row, with a text of its own when there are
 * none. Two queries work together: the boards, and the unread posts, whose count makes the boards
 * load again when it changes. Pulling down and coming back to the screen refetch both.
 */
import { StyleSheet, View } from 'react-native';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { MessageBoardItem } from '#/features/messaging/inbox/MessageBoardItem';
import { useRefetchOnChange } from '#/features/messaging/useRefetchOnChange';
import { useUnviewedPosts } from '#/features/messaging/useUnviewedPosts';
import { useOnReturn } from '#/hooks/useOnReturn';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';
import { EmptyState } from '#/ui/status/EmptyState';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

function EmptyBoards() {
  const isOwner = CurrentUserHooks.useIsOwner();
  // Owners get the texts under 'manager'; everybody else, managers included, gets those under
  // 'employee'. `as const` keeps the exact keys in the type, where a plain string would lose them.
  const texts = `inbox_screen.message_boards.empty.${isOwner ? 'manager' : 'employee'}` as const;
  return (
    <EmptyState
      picture={<Nork__UI_Icon.BubblesIcon width={120} height={120} fill="secondaryLabel" stroke="none" />}
      headline={t(`${texts}.headline`)}
      body={t(`${texts}.body`)}
      button={
        isOwner && {
          text: t('inbox_screen.message_boards.empty.button'),
          onPress: () => navigate('NEW_MESSAGE_BOARD_SCREEN'),
        }
      }
    />
  );
}

export function Nork__InboxScreen_MessageBoards() {
  const query = MessageBoardOperations.MessageBoardsNorkQuery.use();
  // The tab's mark uses the same count, so a cached one will do here.
  const posts = useUnviewedPosts({ fetchPolicy: 'cache-first' });
  // The boards' own counts, the dot and the tab's badge must agree.
  useRefetchOnChange(posts.count, query.refetch);
  // Settles when both are done, so a pull to refresh does not end with one still loading.
  const refetch = () => Promise.all([query.refetch(), posts.refetch()]);
  // A board or an unread post that was deleted has no event, and would stay listed and counted.
  useOnReturn(refetch);
  return (
    <View style={NorkStyles.flex}>
      <Nork__UI_InfoGuidelineRow.MessageBoard />
      <List
        query={query}
        items={query.item ?? []}
        renderItem={(board) => <MessageBoardItem messageBoard={board} />}
        separator={<View style={styles.gap} />}
        empty={<EmptyBoards />}
        onRefresh={refetch}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: Spacing.s4 },
  gap: { height: Spacing.s5 },
});
