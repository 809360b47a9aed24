/*
 * Draws one message board as a card: its name with the number of unread messages, one line of
 * description, and a row of overlapping member pictures. The board's record supplies all of it, so
 * the card loads nothing itself. Pressing the card opens the board's screen.
 */
import { StyleSheet, View } from 'react-native';
import { useCardStyle } from '#/features/messaging/useCardStyle';
import type { MessageBoard } from '#/graphql/fragments/boards.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Footnote, Headline } = Nork__UI_Text;

/**
 * Members beyond these become a number: 13 members give ten pictures and "+3", while exactly ten
 * give no number.
 */
const mostAvatars = 10;

function Members({ members }: { members: NonNullable<MessageBoard['messageBoardsMembers']> }) {
  const { secondarySystemGroupedBackground: backgroundColor, gray } = Theme.useColors();
  // The ring is painted in a background colour and parts each picture from the neighbour it
  // overlaps.
  const ring = [styles.ring, { backgroundColor }];
  return (
    <View style={styles.members}>
      {members.slice(0, mostAvatars).map(({ user }) => (
        <View key={user.id} style={ring}>
          <Nork__UI_AvatarCircle imageUrl={user.avatarUrl} name={user.name} size={24} />
        </View>
      ))}
      {members.length > mostAvatars && (
        <View style={ring}>
          <View style={[styles.more, { backgroundColor: gray }]}>
            <Footnote
              color="white"
              style={NorkStyles.textBold}
            >{`+${members.length - mostAvatars}`}</Footnote>
          </View>
        </View>
      )}
    </View>
  );
}

export function MessageBoardItem({ messageBoard }: { messageBoard: MessageBoard }) {
  // The members may be null, which draws an empty row. The unread count is compared with 0 before
  // the pill is drawn, because a bare 0 outside a text element is an error in React Native.
  const { id, name, description, messageBoardsMembers, unreadMessagesCount } = messageBoard;
  const { red } = Theme.useColors();
  const open = () =>
    navigate('MESSAGE_BOARD_SCREEN', {
      messageBoardId: id,
      messageBoardName: name,
      headerBackTitle: t('inbox'),
    });
  // The card style comes from a hook called right here in the props, so this element must be
  // rendered every time, never behind a condition or an early return.
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      onPress={open}
      style={[useCardStyle(), styles.card]}
    >
      <View style={styles.title}>
        <Headline style={NorkStyles.flex}>{name}</Headline>
        {unreadMessagesCount > 0 && (
          <View style={[styles.unread, { backgroundColor: red }]}>
            <Footnote color="white" style={NorkStyles.textBold}>
              {unreadMessagesCount}
            </Footnote>
          </View>
        )}
      </View>
      <Footnote color="secondaryLabel" numberOfLines={1}>
        {description ?? ''}
      </Footnote>
      <Members members={messageBoardsMembers ?? []} />
    </Nork__UI_TouchableContainer>
  );
}

/**
 * A ring is 28 high: a picture of 24 and a padding of 2 on both sides. Its negative margin pulls
 * the next ring over it. The number's circle has the same 24, so it lines up with the pictures.
 * The card hides its overflow so that the press highlight keeps to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 13, overflow: 'hidden', padding: Spacing.s4, gap: Spacing.s1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
  unread: { ...NorkStyles.center, height: 20, minWidth: 28, borderRadius: 10, paddingHorizontal: Spacing.s1 },
  members: { flexDirection: 'row', marginTop: Spacing.s1 },
  ring: { ...NorkStyles.center, height: 28, borderRadius: 14, padding: 2, marginRight: -Spacing.s1 },
  // Grows with a number of two or three digits.
  more: { ...NorkStyles.center, height: 24, minWidth: 24, borderRadius: 12, paddingHorizontal: 3 },
});
