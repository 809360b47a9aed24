/*
 * Shows one board and its posts, grouped under a heading for each day. The route supplies the
 * board's id and name; the board is loaded first, and its content is mounted only with the loaded
 * record, which then loads the posts and turns them into sections. Board and posts are separate
 * queries, and each is fetched again on return to the screen.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeFormats } from '#/core/time/TimeFormats';
import { buildSectionData } from '#/features/message_boards/board/buildSectionData';
import { MessageBoardPostItem } from '#/features/message_boards/board/MessageBoardPostItem';
import { Nork__MessageBoardScreen_HeaderRightButton } from '#/features/message_boards/board/Nork__MessageBoardScreen_HeaderRightButton';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { useLaterPages } from '#/graphql/cache/useLaterPages';
import type { FullMessageBoard } from '#/graphql/fragments/boards.generated';
import type { MessageBoardPostFilter } from '#/graphql/schema.generated';
import { useOnReturn } from '#/hooks/useOnReturn';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { EmptyState } from '#/ui/status/EmptyState';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { MessageBoardNorkQuery, MessageBoardPostsNorkQuery, postsOf } = MessageBoardOperations;

type Props = { board: FullMessageBoard };

/**
 * The date is the start of the day that buildSectionData grouped the posts by, so it stands for
 * the whole section and not for the time of one post.
 */
function SectionHeader({ date }: { date: Date }) {
  const { systemGroupedBackground: backgroundColor } = Theme.useColors();
  return (
    <View style={[styles.day, { backgroundColor }]}>
      <Nork__UI_Text.SubHead color="secondaryLabel" accessibilityRole="header">
        {TimeFormats.format(date, 'ccc, dd MMM')}
      </Nork__UI_Text.SubHead>
    </View>
  );
}

function EmptyPosts({ board }: Props) {
  // There is no post to ask about yet, so undefined is passed and the policy answers for the board
  // as a whole. The answer chooses between the two wordings of the body.
  const canPost = PolicyHooks.useNorkMessageBoardPostPolicy(undefined, board)('create');
  return (
    <EmptyState
      picture={<Nork__UI_Icon.BubblesIcon width={120} height={120} fill="secondaryLabel" stroke="none" />}
      headline={t('message_board_screen.empty.headline')}
      body={t(`message_board_screen.empty.body.${canPost ? 'manager' : 'employee'}`)}
      button={{
        text: t('message_board_screen.empty.button'),
        onPress: () => navigate('NEW_MESSAGE_BOARD_POST_SCREEN', { messageBoard: board }),
      }}
    />
  );
}

function Content({ board }: Props) {
  // The variables come from postsOf, which the hook for creating a post also uses for its refetch.
  // That shared shape is what brings a new post into this list.
  const query = MessageBoardPostsNorkQuery.use(postsOf(board.id));
  // Opening an unread post refetches this list behind it.
  useLaterPages<{ filter?: MessageBoardPostFilter }>(
    query,
    'messageBoardPosts',
    ({ filter }) => !!filter?.messageBoardIds?.includes(board.id),
  );
  // The refetch in the screen below reloads the board record only, so the posts need their own.
  useOnReturn(query.refetch);
  // Grouping runs again only when the query hands over a new array, so other renders pass the list
  // the same sections. Two posts from one morning and evening share a section, and a post from the
  // day before falls into the next one down.
  const sections = useMemo(() => buildSectionData(query.items), [query.items]);
  return (
    <List
      query={query}
      sections={sections}
      renderItem={(post) => <MessageBoardPostItem board={board} post={post} />}
      renderSectionHeader={({ sectionData }) => <SectionHeader date={sectionData} />}
      separator={<View style={styles.gap} />}
      empty={<EmptyPosts board={board} />}
      contentContainerStyle={{ paddingVertical: Spacing.s2 }}
    />
  );
}

export function Nork__MessageBoardScreen() {
  // The name travels with the route, so the header has its title before the board has been loaded.
  const { messageBoardId = '', messageBoardName = '' } = useRouteParams<'MESSAGE_BOARD_SCREEN'>();
  // The server is asked at each opening: nothing else brings changed roles and categories to the saved cache.
  const query = MessageBoardNorkQuery.use({ id: messageBoardId });
  // One's role, the board or the post that was just open may be gone, of which no event tells.
  useOnReturn(query.refetch);
  // The menu needs the full board to ask for the viewer's rights, so the right side of the header
  // stays empty until the query has an item.
  useHeader({
    title: messageBoardName,
    right: query.item ? <Nork__MessageBoardScreen_HeaderRightButton board={query.item} /> : null,
  });
  // The child function receives the loaded board, so Content and everything under it can read the
  // board without a check for null.
  return (
    <QueryView query={query} showsBar={false}>
      {(board) => <Content board={board} />}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  day: {
    minHeight: 44,
    paddingHorizontal: GridMetrics.marginSize,
    paddingTop: Spacing.s5,
    paddingBottom: Spacing.s2,
  },
  gap: { height: Spacing.s5 },
});
