/*
 * Shows an inbox channel's messages as a list in sections, one for each local calendar day. The
 * query's items pass through `byDay` into the sections, and two subscriptions feed new and changed
 * messages into the same query, so an arrival regroups the list by the same path as a loaded page.
 * One action handler is created for the whole list and given to each row. The empty state is
 * exported separately, so it can also be shown where there is no channel to query.
 */
import { useScrollToTop } from '@react-navigation/native';
import { startOfDay } from 'date-fns';
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrayEx } from '#/core/ArrayEx';
import { ClockHooks } from '#/core/time/ClockHooks';
import { formatDateHeader } from '#/core/time/formatDateHeader';
import { ChatHooks } from '#/features/messaging/ChatHooks';
import { ChatOperations } from '#/features/messaging/ChatOperations';
import { Nork__MessagesLoading } from '#/features/messaging/conversation/Nork__MessagesLoading';
import { Nork__NotificationItem } from '#/features/messaging/notifications/Nork__NotificationItem';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import { t } from '#/i18n/I18n';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { List, type ListHandle } from '#/ui/lists/List';
import { EmptyState } from '#/ui/status/EmptyState';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Headline } = Nork__UI_Text;

/**
 * `startOfDay` works in the device's time zone, so a message at 23:59:59.999 and one at 00:00 the
 * next day land in different sections. Only the groups are reversed; messages inside a day stay in
 * the order `groupBy` gives them. The key is the day's midnight in milliseconds, which stays the
 * same when more messages join that day.
 */
const byDay = (messages: readonly ChatMessage[]) =>
  ArrayEx.groupBy(messages, ({ createdAt }) => startOfDay(createdAt))
    .reverse()
    .map(([day, data]) => ({ key: String(+day), day, data }));

function SectionHeader({ date }: { date: Date }) {
  // Computed through the clock hook, because the heading can go out of date while `date` stays the
  // same.
  const heading = ClockHooks.useByClock(() => formatDateHeader(date));
  return (
    <View style={[styles.day, { backgroundColor: Theme.useColor('systemBackground') }]}>
      <Headline color="secondaryLabel" accessibilityRole="header">
        {heading}
      </Headline>
    </View>
  );
}

export function NotificationsEmpty() {
  return (
    <EmptyState
      picture={<Illustrations.NoNotification width={110} height={110} fill={Theme.useColor('label')} />}
      headline={t('notifications_screen.empty.title')}
      body={t('notifications_screen.empty.body')}
    />
  );
}

/** The messages of the person's INBOX channel, by day and kept up to date. */
export function Nork__Notifications({ inboxChannelId: channelId }: { inboxChannelId: string }) {
  const query = ChatOperations.MessagesNorkQuery.use({ channelId, first: 20 });
  ChatHooks.useNewlyAddedMessagesSubscription(channelId, query.subscribeToMore);
  ChatHooks.useUpdatedMessagesSubscription(channelId, query.subscribeToMore);
  ClockHooks.useAppStateChange(query.refetch);
  const perform = ChatHooks.useMessageAttachmentAction();
  // Grouping is repeated only when the query hands over a new `items` array, not on each render.
  const sections = useMemo(() => byDay(query.items), [query.items]);
  const list = useRef<ListHandle>(null);
  useScrollToTop(list);

  return (
    <List
      ref={list}
      query={query}
      sections={sections}
      renderItem={(message) => <Nork__NotificationItem message={message} onPerformMessageAction={perform} />}
      renderSectionHeader={({ day }) => <SectionHeader date={day} />}
      renderSectionFooter={() => gap}
      separator={gap}
      placeholder={<Nork__MessagesLoading />}
      empty={<NotificationsEmpty />}
      onEndReachedThreshold={0.42}
    />
  );
}

const styles = StyleSheet.create({
  day: { paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s2 },
  gap: { height: Spacing.s5 },
});

/**
 * Must come after `styles`, which it reads while the module loads. The component above reads `gap`
 * only when it renders, by which time it is set.
 */
const gap = <View style={styles.gap} />;
