/*
 * Shows the conversation of the channel named by the route, under a header that depends on the
 * channel's type. The channel from the route passes through an observer first, and the title, the
 * details button and the empty state use what the observer returns. The chat itself gets the
 * membership as the route holds it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { channelName } from '#/features/messaging/channels/channelName';
import { Nork__Chat } from '#/features/messaging/conversation/Nork__Chat';
import { useChannelChangesObserver } from '#/features/messaging/conversation/useChannelChangesObserver';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { InAppReview } from '#/session/InAppReview';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Keyed by the channel's icon code. A channel with any other icon, or with none, has no entry and
 * shows nothing when it is empty.
 */
const emptyTitles = new Map<string | null, PlainTextKey>([
  [':nork_announcements:', 'messages_screen.announcements_channel_empty_title'],
  [':nork_everyone:', 'messages_screen.everyone_channel_empty_title'],
]);

function NoMessages({ channelIcon }: { channelIcon: string | null }) {
  const { label } = Theme.useColors();
  // The picture is square: a window 400 wide gives 240 by 240.
  const size = 0.6 * useWindowDimensions().width;
  const title = emptyTitles.get(channelIcon);
  // Stands below the hooks, which must run in the same order on every render.
  if (!title) return null;
  return (
    <View style={styles.empty}>
      <Illustrations.AnnouncementOnMobile fill={label} width={size} height={size} />
      <Nork__UI_Text.Title2Regular style={NorkStyles.textCenter}>{t(title)}</Nork__UI_Text.Title2Regular>
      <Nork__UI_Text.Body color="secondaryLabel" style={NorkStyles.textCenter}>
        {t('messages_screen.everyone_channel_empty_subtitle')}
      </Nork__UI_Text.Body>
    </View>
  );
}

function PrivateTitle({ name }: { name: string }) {
  return (
    <View style={styles.title}>
      <Nork__UI_Icon.LockFillIcon width={20} height={16} fill="label" stroke="none" />
      <Nork__UI_Text.Headline accessibilityRole="header" numberOfLines={1} style={styles.name}>
        {name}
      </Nork__UI_Text.Headline>
    </View>
  );
}

/**
 * The route must carry a `channelMember`; its channel is read without a check.
 */
export function Nork__MessagesScreen() {
  InAppReview.useAskForInAppReviewOnUnmounted();
  const { channelMember } = useRouteParams<'MESSAGES_SCREEN'>();
  const channel = useChannelChangesObserver(channelMember.chatChannel);
  const { id: channelId, channelType, emojiIcon } = channel;
  const name = channelName(channel);
  const openDetails = () =>
    navigate('MESSAGE_CHANNEL_DETAILS_SCREEN', { channelId, channelMemberId: channelMember.id });
  // A private channel gets a title with a lock, others their plain name. Types other than `OPEN`
  // and `PRIVATE` have no button to the details.
  useHeader({
    title: channelType === 'PRIVATE' ? <PrivateTitle name={name} /> : name,
    right:
      channelType === 'OPEN' || channelType === 'PRIVATE' ? (
        <Nork__UI_Button.MoreButton onPress={openDetails} />
      ) : null,
  });
  return <Nork__Chat channelMember={channelMember} emptyScreen={<NoMessages channelIcon={emojiIcon} />} />;
}

/**
 * `flexShrink` on the name lets a long one be cut to its single line instead of pushing past the
 * header.
 */
const styles = StyleSheet.create({
  empty: { ...NorkStyles.center, flexGrow: 1, gap: Spacing.s3, padding: GridMetrics.marginSize },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 },
  name: { flexShrink: 1 },
});
