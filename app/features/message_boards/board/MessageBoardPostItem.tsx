/*
 * Draws the card that stands for one post in a board's list, with its title, byline, text, comment
 * count and acknowledgement status. Pressing the card opens the post. What the status says depends
 * on the viewer: those with the right to the results see the tally of all entries, and others see
 * only whether their own is done. The card changes nothing itself, so the unread dot and the
 * counts follow the post it is given.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AcknowledgementTally } from '#/features/message_boards/acknowledgements/AcknowledgementTally';
import { Byline } from '#/features/message_boards/Byline';
import { openPost } from '#/features/message_boards/openPost';
import { postTitle } from '#/features/message_boards/postTitle';
import type { FullMessageBoard, MessageBoardPost } from '#/graphql/fragments/boards.generated';
import { toShortMessageBoardPost } from '#/graphql/fragments/shortMessageBoardPosts';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Footnote, Title2 } = Nork__UI_Text;

type Props = { board: FullMessageBoard; post: MessageBoardPost };

/**
 * One line for both kinds of status, the tally and the viewer's own. Green with a check mark means
 * done, orange without one means something is still open.
 */
function Status({ isDone, text }: { isDone: boolean; text: string }) {
  const { green, orange, tertiarySystemBackground } = Theme.useColors();
  // The text color is worked out against the ground that the card below paints itself with. If the
  // card gets another background, this argument has to change with it.
  const color = ColorTools.readableOn(isDone ? green : orange, tertiarySystemBackground);
  return (
    <View style={styles.status}>
      {isDone && <Nork__UI_Icon.RoundCheckMark width={18} height={18} fill="green" stroke="none" />}
      <Footnote style={{ color }}>{text}</Footnote>
    </View>
  );
}

/** Everybody's acknowledgements for who may see them, else the viewer's own. */
function AcknowledgementInfo({ board, post }: Props) {
  // Both hooks come before the first return, since posts with and without a required
  // acknowledgement pass through the same component and the order of hooks must not vary.
  const me = CurrentUserHooks.useCurrentUser();
  const can = PolicyHooks.useNorkMessageBoardPostPolicy(toShortMessageBoardPost(post), board);
  // A required acknowledgement whose list is null shows nothing as well, as there is neither a
  // tally to count nor an entry to find.
  if (!post.acknowledgementRequired || !post.acknowledgements) return null;
  // This right takes precedence over the viewer's own entry. With three of five given, such a
  // viewer reads "3/5 acknowledged" in orange, even if their own is among the three.
  if (can('viewAcknowlegementsResult')) {
    const { isComplete, text } = AcknowledgementTally.of(post.acknowledgements);
    return <Status isDone={isComplete} text={text} />;
  }
  // Reached only without the right to the results. A viewer who is not on the list was not asked,
  // so the card stays silent instead of showing an open request.
  const own = AcknowledgementTally.own(post, me.id);
  if (!own) return null;
  // The date alone decides: it picks the color, the check mark and the text together.
  const isDone = !!own.acknowledgedAt;
  return (
    <Status
      isDone={isDone}
      text={t(isDone ? 'acknowledged' : 'message_board_post_screen.acknowledgement_required')}
    />
  );
}

/** A post's card on its board. */
export const MessageBoardPostItem = memo(function PostCard({ board, post }: Props) {
  // memo compares board and post by reference, so a card is skipped when the list renders again
  // with the same objects. A changed post must therefore arrive as a new object; one altered in
  // place would leave the old card standing.
  const { tertiarySystemBackground: backgroundColor, separator, gray3 } = Theme.useColors();
  return (
    <View style={[styles.card, { backgroundColor, borderColor: separator }]}>
      <Nork__UI_TouchableContainer onPress={() => openPost(board, post.id)} style={styles.content}>
        <View style={styles.heading}>
          <Title2 numberOfLines={2} style={NorkStyles.flex}>
            {postTitle(post)}
          </Title2>
          {!post.readAt && (
            <View
              accessibilityRole="image"
              accessibilityLabel={t('message_board_post_screen.unread')}
              style={[styles.dot, { backgroundColor: gray3 }]}
            />
          )}
        </View>
        <Byline post={post} />
        <RichTextRenderer.TextRender blocks={post.blocks} />
        <View style={styles.footer}>
          <Footnote color="secondaryLabel">
            {t('commentWithCount', { count: post.commentsCount ?? 0 })}
          </Footnote>
          <AcknowledgementInfo board={board} post={post} />
        </View>
      </Nork__UI_TouchableContainer>
    </View>
  );
});

/**
 * The footer wraps, so a long status moves below the comment count on a narrow screen. Hidden
 * overflow clips the card's content to its rounded corners, and the dot is round because its
 * radius is half its side.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: GridMetrics.marginSize,
    borderRadius: 13,
    borderWidth: StyleSheet.hairlineWidth,
    overflow: 'hidden',
  },
  content: { padding: Spacing.s4, gap: Spacing.s2 },
  heading: { flexDirection: 'row', gap: Spacing.s2 },
  dot: { width: 12, height: 12, borderRadius: 6, marginTop: Spacing.s2 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.s1,
    marginTop: Spacing.s1,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 },
});
