/*
 * Draws the rows of the channel browser, one kind for channels and one for people. A tap on a
 * channel takes one of three paths: join it first, open it with the membership that is already
 * loaded, or fetch the membership and then open it. Each path ends on the messages screen with a
 * membership as its parameter, whereas a person's row passes the user on directly.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { ChannelMemberQuery } from '#/features/messaging/channels/ChannelOperations.generated';
import { channelName } from '#/features/messaging/channels/channelName';
import type { ChannelMember, ChatChannel } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { useServerCheck } from '#/graphql/useServerCheck';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { Nork__UI_EmojiIcon } from '#/ui/icons/Nork__UI_EmojiIcon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Badge } from '#/ui/status/Nork__UI_Badge';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Both kinds of row and the separator's inset use this size, so the separator keeps starting where
 * the text does.
 */
const imageSize = GridMetrics.columnSize;

/**
 * The fallback text is for a null or undefined purpose only; an empty one stays empty.
 */
const channelSubtitle = ({ purpose }: ChatChannel) =>
  SharedUtils.StringEx.truncate(purpose ?? t('channel_purpose_na'), 40);

function ChannelAccessory() {
  return (
    <View style={styles.accessory}>
      <Nork__UI_Badge
        text={t('join_now')}
        color="white"
        backgroundColor="indigo"
        containerStyle={styles.badge}
      />
      {Nork__UI_TableView.disclosureIndicator}
    </View>
  );
}

function ChannelItem({ channel }: { channel: ChatChannel }) {
  const { id: channelId, currentMember, emojiIcon, color } = channel;
  // Loads the membership ahead, so that a tap can open the channel without waiting. It is skipped
  // for a channel not yet joined, which has no membership to ask for.
  const { item: membership } = ChannelOperations.ChannelMemberNorkQuery.use(
    { id: currentMember?.id ?? '' },
    { skip: !currentMember },
  );
  const check = useServerCheck();
  const [loading, setLoading] = useState(false);
  const [join, joining] = ChannelOperations.useJoinChannel();
  const whileInFront = useWhileInFront();

  const open = (channelMember: ChannelMember) =>
    navigate('MESSAGES_SCREEN', { channelMember, headerBackTitle: t('inbox') });
  // No answer and an answer without a membership are different cases: the first just ends here,
  // the second shows a record_not_found error. The spinner is stopped before either, so the row
  // can be tapped again.
  async function loadAndOpen(id: string) {
    setLoading(true);
    const answer = await check(ChannelMemberQuery, { id });
    setLoading(false);
    if (!answer) return;
    const { channelMember } = answer;
    if (channelMember) whileInFront(() => open(channelMember));
    else FlashMessage.showErrors([{ type: 'record_not_found', fullMessage: '' }]);
  }
  // Further taps are ignored while a join or load is running, so one row does not join twice. The
  // ids are compared because a membership may still be undefined, or belong to another id, and is
  // then fetched.
  function press() {
    if (joining || loading) return;
    if (!currentMember) {
      join({
        variables: { input: { channelId } },
        // The messages screen takes the membership that the join returned, so nothing more is
        // loaded. Without one, the person stays on this screen.
        onCompleted: (channelMember) =>
          channelMember && whileInFront(() => navigate('MESSAGES_SCREEN', { channelMember })),
      });
    } else if (membership?.id === currentMember.id) open(membership);
    else loadAndOpen(currentMember.id);
  }

  // The spinner takes the place of the join badge while work is running. A channel already joined
  // has neither when idle.
  return (
    <Nork__UI_TableView.Row
      title={channelName(channel)}
      content={{ subTitle: channelSubtitle(channel) }}
      imageView={
        <View style={styles.image}>
          <Nork__UI_EmojiIcon
            emoji={emojiIcon ?? ''}
            width={imageSize}
            height={imageSize}
            backgroundColor={color ?? ''}
          />
        </View>
      }
      accessoryView={
        joining || loading ? <Nork__UI_LoadingSpinner /> : !currentMember && <ChannelAccessory />
      }
      onPress={press}
    />
  );
}

/**
 * No channel is looked up here: the user goes along as the recipient, and the next screen takes it
 * from there.
 */
function UserItem({ user }: { user: User }) {
  return (
    <Nork__UI_TableView.NavigationRow
      size="M"
      content="labelOnly"
      title={user.name}
      imageView={
        <View style={styles.image}>
          <Nork__UI_AvatarCircle size={imageSize} imageUrl={user.avatarUrl} name={user.name} />
        </View>
      }
      onPress={() => navigate('DIRECT_MESSAGES_SCREEN', { recipient: user, headerBackTitle: t('inbox') })}
    />
  );
}

const styles = StyleSheet.create({
  image: { marginRight: Spacing.s3 },
  accessory: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
  badge: { height: 22, paddingHorizontal: Spacing.s2 },
});

/** The rows of the channel browser. */
export const SearchResults = {
  ChannelItem,
  UserItem,
  separatorMarginLeft: GridMetrics.marginSize + imageSize + Spacing.s3,
};
