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
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Headline, Title2Bold } = Nork__UI_Text;

const byDay = (messages: readonly ChatMessage[]) =>
  ArrayEx.groupBy(messages, ({ createdAt }) => startOfDay(createdAt))
    .reverse()
    .map(([day, data]) => ({ key: String(+day), day, data }));

function SectionHeader({ date }: { date: Date }) {
  return (
    <View style={[styles.day, { backgroundColor: Theme.useColor('systemBackground') }]}>
      <Headline color="secondaryLabel" accessibilityRole="header">
        {formatDateHeader(date)}
      </Headline>
    </View>
  );
}

export function NotificationsEmpty() {
  return (
    <View style={styles.empty}>
      <Illustrations.NoNotification width={110} height={110} fill={Theme.useColor('label')} />
      <Title2Bold style={NorkStyles.textCenter}>{t('notifications_screen.empty.title')}</Title2Bold>
      <Body style={NorkStyles.textCenter}>{t('notifications_screen.empty.body')}</Body>
    </View>
  );
}

/** The messages of the person's INBOX channel, by day and kept up to date. */
export function Nork__Notifications({ inboxChannelId: channelId }: { inboxChannelId: string }) {
  const query = ChatOperations.MessagesNorkQuery.use({ channelId, first: 20 });
  ChatHooks.useNewlyAddedMessagesSubscription(channelId, query.subscribeToMore);
  ChatHooks.useUpdatedMessagesSubscription(channelId, query.subscribeToMore);
  ClockHooks.useAppStateChange(query.refetch);
  const perform = ChatHooks.useMessageAttachmentAction();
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
  empty: { ...NorkStyles.center, flexGrow: 1, gap: Spacing.s4, paddingHorizontal: Spacing.s8 },
});

const gap = <View style={styles.gap} />;
