/*
 * Draws the line that tells a post's category, author and time, with the author's picture between
 * the words. A post without a category gets the shorter wording, and a post on its own page is
 * centred and also shows the day.
 */
import { StyleSheet, View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import type { MessageBoardPost } from '#/graphql/fragments/boards.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  post: Pick<MessageBoardPost, 'category' | 'author' | 'createdAt'>;
  /** On a post's own page: centred, and with the day. */
  standsAlone?: boolean;
};

/** "Events by Marcus Reed • 10:30" */
export function Byline({ post: { category, author, createdAt }, standsAlone }: Props) {
  // The hook returns a formatter, which is applied to createdAt at once.
  const time = TimeFormatHooks.useFormatHourMin()(createdAt);
  // Each part stays on one line and is at most as wide as the row, so a long name is cut off
  // instead of overflowing.
  const text = (words: string) => (
    <Nork__UI_Text.Footnote color="secondaryLabel" numberOfLines={1} style={styles.text}>
      {words}
    </Nork__UI_Text.Footnote>
  );
  // The picture is hidden from screen readers because the name follows as text. The last part
  // reads "• 10:30" in a list and, with standsAlone, something like "• Mar 4, 10:30", with day and
  // month in the local order.
  return (
    <View style={[styles.line, standsAlone && styles.centred]}>
      {text(
        category
          ? t('message_board_post_screen.category_by', { category: category.name })
          : t('message_board_post_screen.by'),
      )}
      <View aria-hidden>
        <Nork__UI_AvatarCircle imageUrl={author.avatarUrl} size={20} name={author.name} />
      </View>
      {text(author.name)}
      {text(
        `• ${standsAlone ? `${DateFormat.format(createdAt, DateFormat.inLocalOrder('MMM d'))}, ` : ''}${time}`,
      )}
    </View>
  );
}

/**
 * The parts may wrap onto further lines, and columnGap puts the space between them, so the texts
 * need none at their ends.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.s1 },
  centred: { justifyContent: 'center' },
  text: { maxWidth: '100%' },
});
