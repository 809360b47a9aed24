import { StyleSheet, View } from 'react-native';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { MessageBoardItem } from '#/features/messaging/inbox/MessageBoardItem';
import { useRefetchOnChange } from '#/features/messaging/useRefetchOnChange';
import { useUnviewedPosts } from '#/features/messaging/useUnviewedPosts';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Headline, Title2 } = Nork__UI_Text;

function EmptyBoards({ filtering = false }: { filtering?: boolean }) {
  const isOwner = CurrentUserHooks.useIsOwner();
  const backgroundColor = ColorTools.withAlpha(Theme.useColor('indigo'), 0.1);
  const texts = filtering ? 'filter_empty' : isOwner ? 'empty.manager' : 'empty.employee';
  return (
    <View style={styles.empty}>
      <Nork__UI_Icon.BubblesIcon width={120} height={120} fill="secondaryLabel" stroke="none" />
      <Title2 style={NorkStyles.textCenter}>{t(`inbox_screen.message_boards.${texts}.headline`)}</Title2>
      <Body color="secondaryLabel" style={NorkStyles.textCenter}>
        {t(`inbox_screen.message_boards.${texts}.body`)}
      </Body>
      {isOwner && (
        <Nork__UI_Button
          style={[styles.create, { backgroundColor }]}
          onPress={() => navigate('NEW_MESSAGE_BOARD_SCREEN')}
        >
          <Headline color="indigo">{t('inbox_screen.message_boards.empty.button')}</Headline>
        </Nork__UI_Button>
      )}
    </View>
  );
}

export function Nork__InboxScreen_MessageBoards() {
  const query = MessageBoardOperations.MessageBoardsNorkQuery.use();
  const posts = useUnviewedPosts({ fetchPolicy: 'cache-first' });
  // The boards' own counts, the dot and the tab's badge must agree.
  useRefetchOnChange(posts.count, query.refetch);
  return (
    <View style={NorkStyles.flex}>
      <Nork__UI_InfoGuidelineRow.MessageBoard />
      <List
        query={query}
        items={query.item ?? []}
        renderItem={(board) => <MessageBoardItem messageBoard={board} />}
        separator={<View style={styles.gap} />}
        empty={<EmptyBoards />}
        onRefresh={() => Promise.all([query.refetch(), posts.refetch()])}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: Spacing.s4 },
  gap: { height: Spacing.s5 },
  empty: { ...NorkStyles.center, flexGrow: 1, gap: Spacing.s3, paddingHorizontal: Spacing.s6 },
  create: { width: 224, height: 56, borderRadius: 56 },
});
