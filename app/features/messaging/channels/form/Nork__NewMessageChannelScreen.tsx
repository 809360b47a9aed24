/*
 * Creates a channel from the shared fields and a list of members, then opens its conversation. The
 * form starts as private with the current user as its only member. On success the returned channel
 * is wrapped in a membership record built on the device, because the messages screen takes a
 * membership rather than a channel.
 */
import { StyleSheet, View } from 'react-native';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { ChannelFields, type ChannelInput } from '#/features/messaging/channels/form/ChannelFields';
import { Nork__GroupFormView_UsersList } from '#/features/people/positions/form/Nork__GroupFormView_UsersList';
import { Form } from '#/form/engine/Form';
import { useClosingForm } from '#/form/engine/useClosingForm';
import type { ChannelMember, ChatChannel } from '#/graphql/fragments/chat.generated';
import { userFromWhoami } from '#/graphql/fragments/userFromWhoami';
import type { User } from '#/graphql/fragments/users.generated';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Adds members to the shared input without a check, so even an empty list passes validation. The
 * type argument and the validators go in separate calls, which lets the first be written out and
 * the second inferred.
 */
const ChannelForm = Form.Make<ChannelInput & { members: readonly User[] }>()({
  ...ChannelFields.validators,
  members: undefined,
});

/** The answer holds only the channel; the conversation opens with a membership. */
const creatorOf = (chatChannel: ChatChannel): ChannelMember => ({
  __typename: 'ChannelMember',
  id: chatChannel.currentMember?.id ?? '',
  role: chatChannel.currentMember?.role ?? 'ADMIN',
  notifyProps: null,
  chatChannel,
  lastViewedAt: new Date(),
  lastViewedMessagesCount: 0,
});

export function Nork__NewMessageChannelScreen() {
  // Supplies the first member. The record has a different shape from the users in the list, hence
  // the conversion before it enters the form.
  const me = CurrentUserHooks.useCurrentUser();
  const [create] = ChannelOperations.useCreateChannel();
  const form = useClosingForm(
    ChannelForm,
    { name: '', description: '', members: [userFromWhoami(me)], isPrivate: true },
    (output, close) =>
      create({
        variables: {
          input: { ...ChannelFields.toWire(output), memberIds: output.members.map(({ id }) => id) },
        },
        // The request carries only the ids of the members: a selection of users A and B is sent as
        // their two ids beside the converted fields.
        onCompleted(channel) {
          // Without a channel there is no conversation to open, so the form stays as it is and can
          // be submitted again.
          if (!channel) return;
          // The navigation is handed to close instead of being called beside it, which leaves the
          // form in charge of when the conversation opens.
          close(() => navigate('MESSAGES_SCREEN', { channelMember: creatorOf(channel) }));
        },
      }),
  );
  useHeader({
    right: <Nork__UI_Button.DoneButton buttonType="create" loading={form.submitting} onPress={form.submit} />,
  });

  return (
    <View style={NorkStyles.flex}>
      <KeyboardScrollView>
        <ChannelFields form={form} />
        <View style={styles.members}>
          <Nork__GroupFormView_UsersList
            users={form.input.members}
            onSelect={form.updateMembers}
            showSaveReminder={false}
          />
        </View>
      </KeyboardScrollView>
      <Nork__UI_KeyboardAccessoryNavigation />
    </View>
  );
}

const styles = StyleSheet.create({ members: { marginTop: Spacing.s1 } });
