/*
 * Puts a conversation on the screen: an inverted list with the newest messages at the bottom, the
 * composer below it for those who may write, and the overlays of a message on top. Messages come
 * from one paged query that subscriptions keep up to date. They are gathered into blocks of rows,
 * day headings among them, and the list renders block by block. While a message's menu is open the
 * list is held still, and it catches up when the menu closes.
 */
import { type ReactNode, useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { ClockHooks } from '#/core/time/ClockHooks';
import { formatDateHeader } from '#/core/time/formatDateHeader';
import { ChatHooks } from '#/features/messaging/ChatHooks';
import { ChatOperations } from '#/features/messaging/ChatOperations';
import { Nork__Message } from '#/features/messaging/conversation/Nork__Message';
import { Nork__MessageCompose } from '#/features/messaging/conversation/Nork__MessageCompose';
import { Nork__MessagesLoading } from '#/features/messaging/conversation/Nork__MessagesLoading';
import { useChannelChangesObserver } from '#/features/messaging/conversation/useChannelChangesObserver';
import { useMessageOverlays } from '#/features/messaging/conversation/useMessageOverlays';
import { type RowBlock, useRowBlocks } from '#/features/messaging/conversation/useRowBlocks';
import { useLaterPages } from '#/graphql/cache/useLaterPages';
import type { ChannelMember } from '#/graphql/fragments/chat.generated';
import { isAwaited } from '#/graphql/isAwaited';
import { ConversationInFront } from '#/hooks/ConversationInFront';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { useFootHeight } from '#/ui/keyboard/useFootHeight';
import { List, type ListHandle } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const pageSize = 40;
/** New messages don't move what somebody is reading; at the very bottom they come into view. */
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

/** The channel's messages, kept up to date while the caller is mounted. */
function useLiveMessages(channelId: string) {
  const query = ChatOperations.MessagesNorkQuery.use({ channelId, first: pageSize });
  ChatHooks.useNewlyAddedMessagesSubscription(channelId, query.subscribeToMore);
  ChatHooks.useUpdatedMessagesSubscription(channelId, query.subscribeToMore);
  ChatHooks.useDeletedMessagesSubscription(channelId, query.subscribeToMore);
  ClockHooks.useAppStateChange(query.refetch);

  // The check on `channelId` keeps this to the pages of the present channel, as other channels
  // have their `messages` in the same cache.
  useLaterPages<{ channelId: string }>(query, 'messages', (args) => args.channelId === channelId);
  return query;
}

function useMayWrite({ chatChannel, role }: ChannelMember): boolean {
  const { archivedAt, readOnly, currentMember } = useChannelChangesObserver(chatChannel);
  const isOwner = CurrentUserHooks.useIsOwner();
  // An archived channel is closed to everybody, the owner too. A read-only one is open to the
  // owner and to admins. The observed role goes before the one passed in, so a member who was made
  // admin while the screen is open can write at once.
  return !archivedAt && (!readOnly || isOwner || (currentMember?.role ?? role) === 'ADMIN');
}

/**
 * Fills the space below the composer or, without one, below the list. It has a colour of its own
 * only under the composer.
 */
function BottomFiller({ isUnderComposer }: { isUnderComposer: boolean }) {
  const { secondarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  const height = useFootHeight();
  return <View style={[{ height }, isUnderComposer && { backgroundColor }]} />;
}

function DayHeading({ day }: { day: Date }) {
  const heading = ClockHooks.useByClock(() => formatDateHeader(day));
  return (
    <Nork__UI_Text.Headline color="secondaryLabel" accessibilityRole="header" style={styles.day}>
      {heading}
    </Nork__UI_Text.Headline>
  );
}

/**
 * `emptyScreen` stands in the list when there are no messages; the composer remains below it.
 */
type Props = { channelMember: ChannelMember; emptyScreen?: ReactNode };

/** A whole conversation, in a channel or between two people: it loads, follows and sends, and marks as read on leaving. */
export function Nork__Chat({ channelMember, emptyScreen }: Props) {
  const channelId = channelMember.chatChannel.id;
  const query = useLiveMessages(channelId);
  ChatHooks.useMarkAsReadAfterLeaving(channelId, channelMember.id, query.items);
  ConversationInFront.useNote(channelId);
  const perform = ChatHooks.useMessageAttachmentAction();
  // After a failed query there is no composer, whatever the member's rights.
  const mayWrite = useMayWrite(channelMember) && !query.failed;
  const myId = CurrentUserHooks.useCurrentUser().id;
  // `isPulled` tells a refresh by hand from the others, and the composer hears only of the others
  // through `refetching`.
  const [pull, isPulled] = DeviceHooks.usePullToRefresh(query.refetch, query.refetching);
  const list = useRef<ListHandle>(null);
  // The list is inverted, so its top is the bottom of the screen, where the newest message is. The
  // composer calls this on sending, so the writer sees the message even after scrolling far back.
  const showNewest = useCallback(() => list.current?.scrollToTop({ animated: false }), []);

  const { openers, placeMenu, menuMessageId, element: overlays } = useMessageOverlays(query.items);
  // Nothing moves under an open menu, which would then point at another message. What comes meanwhile shows afterwards.
  const shown = useRef(query.items);
  // The ref keeps the items of the last render without a menu. Closing the menu changes
  // `menuMessageId` and so renders again, which brings in at once all that came meanwhile. The
  // overlays get the live `query.items` all the time.
  if (!menuMessageId) shown.current = query.items;
  const blocks = useRowBlocks(shown.current);
  // The function changes only with what the rows depend on. `menuMessageId` must be among these,
  // or the row would not learn that its menu has opened or closed. `newest` reaches a row only if
  // the current user wrote the message.
  const renderBlock = useCallback(
    (block: RowBlock) => (
      <View style={styles.block}>
        {block.rows.map((row) =>
          'day' in row ? (
            <DayHeading key={row.id} day={row.day} />
          ) : (
            <Nork__Message
              key={row.id}
              message={row.message}
              sameUserWithPrev={row.sameUserWithPrev}
              newest={row.newest && row.message.user.id === myId}
              isMenuOpen={row.id === menuMessageId}
              onPerformMessageAction={perform}
              overlays={openers}
            />
          ),
        )}
      </View>
    ),
    [myId, menuMessageId, perform, openers],
  );

  // Must stay below all the hooks: React needs the same hooks in the same order at each render,
  // loading or not.
  if (isAwaited(query)) return <Nork__MessagesLoading />;
  return (
    <View style={NorkStyles.flex}>
      <View onLayout={placeMenu} style={NorkStyles.flex}>
        <List
          ref={list}
          inverted
          query={query}
          items={blocks}
          renderItem={renderBlock}
          separator={false}
          empty={emptyScreen}
          onRefresh={pull}
          onEndReachedThreshold={0.42}
          initialNumToRender={3}
          maintainVisibleContentPosition={keepPlace}
          contentContainerStyle={styles.content}
        />
      </View>
      {mayWrite && (
        <Nork__MessageCompose
          channelId={channelId}
          refetching={query.refetching && !isPulled}
          onSending={showNewest}
        />
      )}
      <BottomFiller isUnderComposer={mayWrite} />
      {overlays}
    </View>
  );
}

/**
 * `column-reverse` puts the first row of a block at its bottom, so the rows run upwards in the
 * same direction as the blocks of the inverted list.
 */
const styles = StyleSheet.create({
  // Upside down, like the list.
  content: { paddingTop: Spacing.s3 },
  block: { flexDirection: 'column-reverse' },
  day: { paddingHorizontal: GridMetrics.marginSize, paddingTop: Spacing.s6, paddingBottom: Spacing.s1 },
});
