/*
 * Shows the reactions to a message as a row of chips, one for each emoji with its count, and a
 * plus button behind them. The groups are worked out from `message.chatReactions` on every render
 * and nothing is kept here, so a toggle becomes visible through a changed message.
 */
import { StyleSheet, View } from 'react-native';
import { MessageHooks } from '#/features/messaging/conversation/MessageHooks';
import type { ChatMessage, ChatReaction } from '#/graphql/fragments/chat.generated';
import { t } from '#/i18n/I18n';
import { haptics } from '#/platform/haptics';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * The length also limits the row: once five different emojis are in use, the plus button goes.
 */
export const reactionEmojis = ['❤️', '👍', '👎', '🎉', '✅'];

/** By emoji, the one that was used first at the front. */
export function groupReactions(all: readonly ChatReaction[]) {
  // The first sort settles ties. As sorting is stable, two emojis first used at the same moment
  // keep a fixed order, whatever order the reactions come in.
  return [...new Set(all.map(({ emoji }) => emoji))]
    .sort()
    .map((emoji) => {
      const reactions = all.filter((reaction) => reaction.emoji === emoji);
      // Uses at 300 and 100 give 100, which puts the group ahead of one begun at 200. Each emoji
      // comes from the same list, so a group is never empty and the minimum is a real time.
      return { emoji, reactions, since: Math.min(...reactions.map(({ createdAt }) => +createdAt)) };
    })
    .sort((a, b) => a.since - b.since);
}

type Props = { message: ChatMessage; onAdd: () => void; onShowPeople: (emoji: string) => void };

/** The chips under a message. A press joins or leaves a reaction, a long press shows whose it is. */
export function Reactions({ message, onAdd, onShowPeople }: Props) {
  const { indigo } = Theme.useColors();
  const me = CurrentUserHooks.useCurrentUser();
  const [toggle] = MessageHooks.useToggleMessageReaction();
  const groups = groupReactions(message.chatReactions);
  return (
    <View style={styles.row}>
      {groups.map(({ emoji, reactions }) => {
        // Affects only the look and the selected state. The press sends the same input either way
        // and leaves joining or leaving to the toggle.
        const isMine = reactions.some(({ user }) => user.id === me.id);
        return (
          <Nork__UI_TouchableContainer
            key={emoji}
            accessibilityLabel={`${emoji} ${reactions.length}`}
            accessibilityState={{ selected: isMine }}
            onPress={() => toggle({ variables: { input: { messageId: message.id, emoji } } })}
            {...menuOnLongPress(() => {
              haptics.impactLight();
              onShowPeople(emoji);
            })}
            hitSlop={{ top: 7, bottom: 7 }}
            style={[
              styles.chip,
              { borderColor: indigo },
              isMine && { backgroundColor: ColorTools.withAlpha(indigo, 0.3) },
            ]}
          >
            <Nork__UI_Text.SubHead>{emoji}</Nork__UI_Text.SubHead>
            <Nork__UI_Text.Footnote color="indigo" style={NorkStyles.textBold}>
              {reactions.length}
            </Nork__UI_Text.Footnote>
          </Nork__UI_TouchableContainer>
        );
      })}
      {groups.length < reactionEmojis.length && (
        <Nork__UI_Button.PlusButton accessibilityLabel={t('accessibility.add_reaction')} onPress={onAdd} />
      )}
    </View>
  );
}

/**
 * A chip is 30 high, and its `hitSlop` adds 7 above and 7 below, which makes 44 to touch. A change
 * of the height should keep that sum in mind.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.s2,
    marginVertical: Spacing.s1,
  },
  chip: {
    ...NorkStyles.center,
    flexDirection: 'row',
    gap: Spacing.s1,
    height: 30,
    paddingHorizontal: Spacing.s2,
    borderWidth: 1,
    borderRadius: 25,
  },
});
