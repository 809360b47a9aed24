/*
 * Draws the person's chats, the latest first, as rows with a picture, a title, a line of text and
 * a badge. A direct chat takes its name and picture from the other person and opens a different
 * screen from a channel. The list is sorted from the query's result at each render, so a change in
 * the cache is enough to move a row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { ClockHooks } from '#/core/time/ClockHooks';
import { DateFormat } from '#/core/time/DateFormat';
import { badgeText, chatsAmong, latestFirst, unreadMessages } from '#/features/messaging/unreadMessages';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import type { ChannelMember, ChatChannel } from '#/graphql/fragments/chat.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_EmojiIcon } from '#/ui/icons/Nork__UI_EmojiIcon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Badge } from '#/ui/status/Nork__UI_Badge';
import { QueryView } from '#/ui/status/QueryView';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const { truncate } = SharedUtils.StringEx;
const { columnSize, gutterSize } = GridMetrics;

/**
 * The first that exists wins: the last message, the purpose, the time of the last visit.
 */
function channelSubtitle({ chatChannel, lastViewedAt }: ChannelMember): string {
  const { lastAddedMessageContent, purpose } = chatChannel;
  // A photo without a text.
  if (lastAddedMessageContent === '') return t('inbox_screen.sent_attachment');
  // `??` lets only null or undefined through. The purpose is tested for truth instead, so an empty
  // one gives way to the time as well.
  return (
    lastAddedMessageContent ??
    (purpose ? truncate(purpose, 40) : DateFormat.toRelativeTimeString(lastViewedAt))
  );
}

/** In a conversation with oneself that is the only member. */
const otherPerson = ({ members }: ChatChannel, myId: string) =>
  members?.find(({ user }) => members.length === 1 || user.id !== myId)?.user;

/** The picture at the start of a row of the chats page. */
export const RowImage = ({ children }: { children: ReactNode }) => (
  <View style={styles.image}>{children}</View>
);

function ChannelIcon({ channelMember: { chatChannel } }: { channelMember: ChannelMember }) {
  return (
    <Nork__UI_EmojiIcon
      emoji={chatChannel.emojiIcon ?? ''}
      backgroundColor={chatChannel.color ?? ''}
      width={columnSize}
      height={columnSize}
    />
  );
}

/**
 * Takes a number, not the member, so the row can use one count for both the badge and the text
 * colour.
 */
function ChannelAccessory({ count }: { count: number }) {
  return (
    <View style={styles.accessory}>
      {count > 0 && <Nork__UI_Badge text={badgeText(count)} color="white" backgroundColor="pink" />}
      {Nork__UI_TableView.disclosureIndicator}
    </View>
  );
}

function ChannelRow({ channelMember }: { channelMember: ChannelMember }) {
  const { chatChannel } = channelMember;
  const me = CurrentUserHooks.useCurrentUser();
  // The subtitle may be a relative time, which goes stale with no change in the data; hence the
  // clock.
  const subTitle = ClockHooks.useByClock(() => channelSubtitle(channelMember));
  const isDirect = chatChannel.channelType === 'DIRECT';
  const recipient = isDirect ? otherPerson(chatChannel, me.id) : undefined;
  // Without a recipient there is neither a name nor a screen to open, so the row is left out. This
  // return has to stay below the hooks.
  if (isDirect && !recipient) return null;

  // The same function adds up the tab's count, here given a single member, so badge and tab follow
  // one rule.
  const count = unreadMessages([channelMember]);
  // Shared by both screens; a direct chat adds its recipient.
  const params = { channelMember, headerBackTitle: t('inbox') };
  // The recipient decides title, picture and target together. Names are cut at 26 characters, and
  // the subtitle is darker while something is unread.
  return (
    <Nork__UI_TableView.Row
      title={truncate(recipient?.name ?? chatChannel.displayName, 26)}
      content={{ subTitle }}
      contentColor={count > 0 ? 'label' : 'secondaryLabel'}
      imageView={
        <RowImage>
          {recipient ? (
            <Nork__UI_AvatarCircle imageUrl={recipient.avatarUrl} name={recipient.name} size={columnSize} />
          ) : (
            <ChannelIcon channelMember={channelMember} />
          )}
        </RowImage>
      }
      accessoryView={<ChannelAccessory count={count} />}
      onPress={() =>
        recipient
          ? navigate('DIRECT_MESSAGES_SCREEN', { ...params, recipient })
          : navigate('MESSAGES_SCREEN', params)
      }
    />
  );
}

/** The person's chats. The tab's icon keeps them up to date, also after a lost connection. */
export function Nork__InboxScreen_MessageChannels() {
  // Rows are keyed by member, so one that moves up keeps its state instead of being mounted again.
  return (
    <QueryView query={ChannelMembersOperations.ChannelsMembersNorkQuery.use()} showsBar={false}>
      {(members) =>
        latestFirst(chatsAmong(members)).map((member) => (
          <ChannelRow key={member.id} channelMember={member} />
        ))
      }
    </QueryView>
  );
}

const styles = StyleSheet.create({
  image: { marginRight: gutterSize },
  accessory: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
});
