/*
 * Lets somebody choose users and invite them all to one channel with a single mutation. The
 * channel id comes from the route and the chosen users live in local state, which the multi-select
 * changes and the header button reads. Pressing that button sends the ids of the chosen users;
 * when a channel comes back, a message is shown and the screen is left by way of `whileInFront`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import { Selectable } from '#/form/pickers/Selectable';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Also counted into the separator's left margin, so that the line starts below the name: margin,
 * 24 for the avatar, then the row's gap.
 */
const avatarSize = 24;

const UserSelectField = Nork__Form_RemoteDataSelectField.Make({
  ...ChannelOperations.InvitableUsersNorkableQuery,
  // `channelId` is what the field below passes as `extraVariables`. Standing after the spread,
  // this function wins over one of the same name in the query object.
  makeVariables: (keyword?: string, channelId: string = '') => ({ channelId, keyword }),
  Item: Selectable.ofRecords<User>(({ id }) => id),
});

/**
 * Without a user nothing is drawn.
 */
const renderUser = (user: User | undefined) =>
  user && (
    <View style={styles.row}>
      <Nork__UI_AvatarCircle size={avatarSize} imageUrl={user.avatarUrl} name={user.name} />
      <Nork__UI_Text.Body numberOfLines={1} style={styles.name}>
        {user.name}
      </Nork__UI_Text.Body>
    </View>
  );

export function Nork__InviteToChannelScreen() {
  const { channelId } = useRouteParams<'INVITE_TO_CHANNEL_SCREEN'>();
  // `onSelect` toggles the user it gets, and empties the whole selection when it gets none.
  const [values, setValues] = useState<readonly User[]>([]);
  const [inviteToChannel, inviting] = ChannelOperations.useInviteToChannel();
  const whileInFront = useWhileInFront();

  const invite = () =>
    inviteToChannel({
      variables: { input: { channelId, userIds: values.map(({ id }) => id) } },
      onCompleted(channel) {
        // With no channel in the answer the screen stays open and the selection is kept for
        // another try.
        if (!channel) return;
        FlashMessage.showSuccessMessage('invited');
        whileInFront(navigate.back);
      },
    });
  // An empty selection gives `false` instead of a button, so `invite` can't be started from here
  // with an empty list of ids.
  useHeader({
    right: values.length > 0 && (
      <Nork__UI_Button.DoneButton buttonType="invite" loading={inviting} onPress={invite} />
    ),
  });

  return (
    <UserSelectField.MultiSelect
      extraVariables={channelId}
      note={t('new_message_channel_screen.channel_members_desc')}
      values={values}
      renderItem={renderUser}
      separatorMarginLeft={GridMetrics.marginSize + avatarSize + Spacing.s3}
      emptyComponent={
        <Nork__Form_RemoteDataSelectField.DefaultEmptyComponent
          message={t('people_search_screen.no_search_results')}
        />
      }
      onSelect={(user) => setValues((before) => (user ? Selectable.toggle(before, user) : []))}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: 48, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.s3 },
  name: { flexShrink: 1 },
});
