/*
 * Opens the direct conversation with one recipient, whether or not a channel exists yet. A
 * membership in the route parameters leads straight to the chat; otherwise a query looks for the
 * channel by recipient and, if it finds none, an invitation to start one appears. Creating the
 * channel runs that query again, and its result replaces the invitation with the chat. The screen
 * itself sets the header title and the missing address warning, while the menu button comes with
 * the conversation.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import { useLatest } from '#/core/useLatest';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { Nork__Chat } from '#/features/messaging/conversation/Nork__Chat';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import type { ChannelMember } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { InAppReview } from '#/session/InAppReview';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { MoreMenu } from '#/ui/overlays/MoreMenu';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type ConversationProps = { channelMember: ChannelMember; recipientId: string };

function MenuButton({ channelMember, recipientId }: ConversationProps) {
  // The profile is requested from the server even if it is cached. Until it arrives the schedule
  // entry is missing, but the channel entry can already be used.
  const { item: profile } = UserProfileNorkQuery.use({ id: recipientId }, { fetchPolicy: 'network-only' });
  return (
    <MoreMenu
      items={[
        profile && {
          icon: <Nork__UI_Icon.ScheduleIcon fill="indigo" stroke="none" width={20} height={20} />,
          title: t('messages_screen.view_employee_schedules', { employeeName: profile.firstName }),
          type_: 'primary',
          onPress() {
            // Only the listed fields go into the route parameters. The profile holds more, such as
            // the first name used in the title above, so a field the schedule screen comes to need
            // has to be added to both lines.
            const { __typename, id, name, email, phoneNumber, avatarUrl, birthday, dataState } = profile;
            const employee = { __typename, id, name, email, phoneNumber, avatarUrl, birthday, dataState };
            navigate('EMPLOYEE_SHIFTS_SCREEN', { employee });
          },
        },
        {
          icon: <Nork__UI_Icon.InformationIcon fill="indigo" stroke="none" width={19} height={20} />,
          title: t('messages_screen.manage_channel'),
          description: t('messages_screen.manage_channel_description'),
          type_: 'primary',
          // Both ids are needed, because the details screen queries the membership by one and the
          // channel by the other.
          onPress: () =>
            navigate('MESSAGE_CHANNEL_DETAILS_SCREEN', {
              channelMemberId: channelMember.id,
              channelId: channelMember.chatChannel.id,
            }),
        },
      ]}
    />
  );
}

/**
 * The menu is set here rather than on the screen because it needs a channel membership, which may
 * not exist when the screen opens. Both ways into the chat pass through this component.
 */
function DirectConversation(props: ConversationProps) {
  useHeader({ right: <MenuButton {...props} /> });
  return <Nork__Chat channelMember={props.channelMember} />;
}

/**
 * The lookup belongs to the parent's query. It is passed down so that the button can run it after
 * creation and show its progress.
 */
type StartProps = { recipientId: string; lookingUp: boolean; lookUp: () => void };

function StartAConversation({ recipientId, lookingUp, lookUp }: StartProps) {
  const { label } = Theme.useColors();
  // The picture takes 60% of the window's width, and its height keeps the ratio of 1007 to 754. A
  // window 400 wide gives 240 by about 180. Using the window hook makes it follow a rotation.
  const width = 0.6 * useWindowDimensions().width;
  // Creation and the lookup after it are two separate waits. The button's loading state joins
  // them, so it doesn't look idle between the new channel and its appearance in the query.
  const [start, creating] = ChannelOperations.useCreateDirectMessageChannel(recipientId);
  return (
    <View style={styles.start}>
      <Illustrations.StartConversation fill={label} width={width} height={(width * 754) / 1007} />
      <Nork__UI_Text.Title2 style={styles.head}>
        {t('direct_messages_screen.empty_state_head')}
      </Nork__UI_Text.Title2>
      <Nork__UI_Text.Body color="secondaryLabel" style={NorkStyles.textCenter}>
        {t('direct_messages_screen.empty_state_desc')}
      </Nork__UI_Text.Body>
      <View style={styles.button}>
        <Nork__UI_Button.PrimaryButton
          text={t('direct_messages_screen.start_chat')}
          textColor="indigo"
          loadingColor="indigo"
          backgroundColor="revertButtonBackground"
          loading={creating || lookingUp}
          onPress={() => start(lookUp)}
        />
      </View>
    </View>
  );
}

function DirectConversationFromRecipient({ recipientId }: { recipientId: string }) {
  // This one query serves both outcomes: its item opens the chat, and its empty state shows the
  // start view. Refetching it is what moves the user from the second to the first.
  const query = ChannelOperations.DirectChannelNorkQuery.use({ recipientId });
  const start = (
    <StartAConversation recipientId={recipientId} lookingUp={query.refetching} lookUp={query.refetch} />
  );
  return (
    <QueryView query={query} empty={start} showsBar={false}>
      {(channelMember) => <DirectConversation channelMember={channelMember} recipientId={recipientId} />}
    </QueryView>
  );
}

/**
 * The name is shortened twice: to 20 characters by the text helper, then to one line by the
 * layout. The shrinking style lets it give way to the avatar when space is short.
 */
function RecipientTitle({ recipient: { name, avatarUrl } }: { recipient: User }) {
  return (
    <View style={styles.title}>
      <Nork__UI_AvatarCircle size={24} imageUrl={avatarUrl} name={name} />
      <Nork__UI_Text.Headline accessibilityRole="header" numberOfLines={1} style={styles.name}>
        {SharedUtils.StringEx.truncate(name, 20)}
      </Nork__UI_Text.Headline>
    </View>
  );
}

/** Somebody without an e-mail address can't sign in, and so reads nothing of this. */
function useMissingEmailWarning({ name, email }: User) {
  // Keeps the newest name within reach of the effect without making it a dependency, so a changed
  // name alone doesn't repeat the warning.
  const warn = useLatest(() =>
    FlashMessage.showCustomMessage({
      type: 'warning',
      message: t('warning'),
      description: t('employee_screen.empty_email_warning', { employeeName: name }),
      duration: 3000,
    }),
  );
  // Runs on mount and whenever the address changes. Null, undefined and an empty string all count
  // as missing.
  useEffect(() => {
    if (!email) warn();
  }, [email]);
}

export function Nork__DirectMessagesScreen() {
  InAppReview.useAskForInAppReviewOnUnmounted();
  const { recipient, channelMember } = useRouteParams<'DIRECT_MESSAGES_SCREEN'>();
  useHeader({ title: <RecipientTitle recipient={recipient} /> });
  useMissingEmailWarning(recipient);
  // A known membership skips the lookup entirely. Without one, the recipient's id is all the other
  // branch needs.
  return channelMember ? (
    <DirectConversation channelMember={channelMember} recipientId={recipient.id} />
  ) : (
    <DirectConversationFromRecipient recipientId={recipient.id} />
  );
}

/**
 * The button's side padding adds to that of the start container, so subtracting the margin puts
 * the button 40 from each edge. A margin of 16 would leave 24 to add. A margin above 40 would make
 * the padding negative.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, maxWidth: '100%' },
  name: { flexShrink: 1 },
  start: { ...NorkStyles.center, flexGrow: 1, padding: GridMetrics.marginSize },
  head: { ...NorkStyles.textCenter, marginTop: Spacing.s4, marginBottom: Spacing.s2 },
  button: { alignSelf: 'stretch', marginTop: Spacing.s10, paddingHorizontal: 40 - GridMetrics.marginSize },
});
