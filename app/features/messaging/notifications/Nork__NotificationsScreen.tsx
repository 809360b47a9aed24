/*
 * Finds the inbox among the person's channel memberships, then uses it twice: for the unread count
 * in the header and for the channel whose messages are listed. Both follow from one query, so they
 * can't disagree about which channel is meant.
 */
import { InboxMessageOperations } from '#/features/messaging/notifications/InboxMessageOperations';
import {
  Nork__Notifications,
  NotificationsEmpty,
} from '#/features/messaging/notifications/Nork__Notifications';
import { unreadMessages } from '#/features/messaging/unreadMessages';
import { ChannelMembersOperations } from '#/graphql/ChannelMembersOperations';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

function MarkAllAsReadButton({ unreadCount }: { unreadCount: number }) {
  const [markAll] = InboxMessageOperations.MarkAllInboxAsReadNorkMutation.use();
  // The count is a difference of two totals, so anything at or below zero is treated as nothing to
  // read, and the label can't be pressed.
  if (unreadCount <= 0) {
    return <Nork__UI_Text.Headline color="secondaryLabel">{t('read_all')}</Nork__UI_Text.Headline>;
  }
  return (
    <Nork__UI_Button.DoneButton
      buttonText={t('mark_all_as_read', { count: unreadCount })}
      onPress={() => markAll({ variables: { input: {} } })}
    />
  );
}

export function Nork__NotificationsScreen() {
  const query = ChannelMembersOperations.ChannelsMembersNorkQuery.use();
  // Undefined while memberships are loading and also when none is an inbox. Replacing `item` with
  // it below lets `QueryView` judge by the inbox and not by the whole list.
  const inbox = query.item?.find(({ chatChannel }) => chatChannel.channelType === 'INBOX');
  useHeader({ right: inbox ? <MarkAllAsReadButton unreadCount={unreadMessages([inbox])} /> : null });
  return (
    <QueryView query={{ ...query, item: inbox }} showsBar={false} empty={<NotificationsEmpty />}>
      {({ chatChannel }) => <Nork__Notifications inboxChannelId={chatChannel.id} />}
    </QueryView>
  );
}
