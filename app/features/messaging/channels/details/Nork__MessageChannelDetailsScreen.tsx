/*
 * Shows the details of one channel membership: name, description, privacy, members, the
 * notification switch and the actions the policy allows. Two queries feed it. The membership query
 * decides whether the content appears at all, while the channel query supplies only the member
 * list, which stays out until it arrives. Pulling to refresh reloads both, and regaining the
 * connection retries the channel query if it has no result.
 */
import { StyleSheet, View } from 'react-native';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { ChannelActions } from '#/features/messaging/channels/details/ChannelActions';
import { MembersList } from '#/features/messaging/channels/details/MembersList';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import type { ChannelMember, ChatChannelDetail } from '#/graphql/fragments/chat.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { QueryView } from '#/ui/status/QueryView';
import { useOnReconnect } from '#/ui/status/useOnReconnect';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * The switch keeps no state of its own: its position comes from the membership record, and a
 * change is sent as ALL or NONE. Only ALL counts as on, so missing notifyProps show as off.
 */
function NotificationSetting({ member }: { member: ChannelMember }) {
  const [update] = ChannelOperations.useUpdateChannelMember();
  const label = t('notifications');
  return (
    <View style={styles.notifications}>
      <Nork__Form_SwitchInput
        label={label}
        renderLabel={() => <Nork__UI_Text.Headline>{label}</Nork__UI_Text.Headline>}
        description={t('message_channel_details_screen.notification_desc')}
        value={member.notifyProps?.notification === 'ALL'}
        onValueChange={(isOn) =>
          update({
            variables: { input: { channelMemberId: member.id, notification: isOn ? 'ALL' : 'NONE' } },
          })
        }
      />
    </View>
  );
}

/**
 * Displays the privacy without letting the user change it, as there is no press handler. The
 * wrapping view makes the mark a single accessible element that is announced as a disabled
 * checkbox with its label and state.
 */
function PrivateRow({ isPrivate }: { isPrivate: boolean }) {
  const label = t('private');
  const mark = (
    <View accessible role="checkbox" aria-label={label} aria-checked={isPrivate} aria-disabled>
      <Nork__UI_CircleCheckMark checked={isPrivate} />
    </View>
  );
  return <Nork__UI_InfoRow label={label} value="" renderValue={() => mark} />;
}

/**
 * Details may be undefined while the channel query is loading or after it has failed. The member
 * needs no such check, since the content renders only once it exists.
 */
type ContentProps = { member: ChannelMember; details: ChatChannelDetail | undefined };

function ChatChannelContent({ member, details }: ContentProps) {
  const { chatChannel: channel } = member;
  const { systemBackground } = Theme.useColors();
  // Permissions are worked out from the membership rather than the channel alone, and the one
  // function answers for the header button, the invitation and the action rows.
  const can = PolicyHooks.useNorkChatChannelPolicy(member);
  const edit = () => navigate('EDIT_MESSAGE_CHANNEL_SCREEN', { channel });
  // The hook runs whatever the permission is, as hooks must, and null leaves the right side of the
  // header without a button.
  useHeader({ right: can('update') ? <Nork__UI_Button.EditButton onPress={edit} /> : null });

  // A direct conversation has no name, description, privacy or member rows, but keeps the
  // notification switch and whichever actions its policy grants. In a group, a null purpose shows
  // the word for description in its place, while an empty one stays empty.
  const isGroup = channel.channelType !== 'DIRECT';
  return (
    <Nork__UI_TableView.Section
      containerStyle={{ backgroundColor: systemBackground }}
      separatorMarginLeft={0}
      showHeaderSeparator={false}
      showFooterSeparator={false}
    >
      {isGroup && <Nork__UI_InfoRow label={t('name')} value={channel.displayName} />}
      {isGroup && <Nork__UI_InfoRow label={t('description')} value={channel.purpose ?? t('description')} />}
      {isGroup && <PrivateRow isPrivate={channel.channelType === 'PRIVATE'} />}
      {isGroup && details && <MembersList channel={details} canInvite={can('invite')} />}
      <NotificationSetting member={member} />
      {can('leave') && <ChannelActions.LeaveChannel channelId={channel.id} />}
      {can('archive') && <ChannelActions.ArchiveChannel channelId={channel.id} />}
      {can('unarchive') && <ChannelActions.UnarchiveChannel channelId={channel.id} />}
    </Nork__UI_TableView.Section>
  );
}

export function Nork__MessageChannelDetailsScreen() {
  const { channelId, channelMemberId } = useRouteParams<'MESSAGE_CHANNEL_DETAILS_SCREEN'>();
  const memberQuery = ChannelOperations.ChannelMemberNorkQuery.use({ id: channelMemberId });
  const detailsQuery = ChannelOperations.ChannelDetailNorkQuery.use({ id: channelId });
  // Both requests start together and the promise settles once both have succeeded or one has
  // failed. Their results are dropped, because the queries themselves hold the data.
  const refetch = async () => void (await Promise.all([memberQuery.refetch(), detailsQuery.refetch()]));
  // Either query is enough to keep the spinner turning, so it doesn't stop while the member list
  // is still being reloaded.
  const refreshing = memberQuery.refetching || detailsQuery.refetching;
  // The rest of the screen comes from the cache, so no error state stands in for members that failed to load.
  useOnReconnect(() => !detailsQuery.item && detailsQuery.refetch());
  // The combined refetch comes after the spread and so replaces the membership query's own. A
  // reload started by the query view then covers the member list too.
  return (
    <QueryView query={{ ...memberQuery, refetch }}>
      {(member) => (
        <PageScrollView
          refreshControl={<Nork__UI_RefreshControl refreshing={refreshing} onRefresh={refetch} />}
        >
          <ChatChannelContent member={member} details={detailsQuery.item} />
        </PageScrollView>
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({ notifications: { marginTop: Spacing.s1 } });
