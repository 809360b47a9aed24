/*
 * Edits an existing channel through the shared fields. The record is turned into form input, and
 * the input into the server's shape. The edit form passes the changes to save, which adds the
 * channel id and closes the screen only after an updated channel comes back.
 */
import { FlashMessage } from '#/core/FlashMessage';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { ChannelFields, type ChannelInput } from '#/features/messaging/channels/form/ChannelFields';
import { Form } from '#/form/engine/Form';
import { useEditForm } from '#/form/engine/useEditForm';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { ChatChannel } from '#/graphql/fragments/chat.generated';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { isFixedChannel } from '#/rules/isFixedChannel';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';

const ChannelForm = Form.Make<ChannelInput>()(ChannelFields.validators);

export function Nork__EditMessageChannelScreen() {
  const channel = useNewestRecord(ChatChannel, useRouteParams<'EDIT_MESSAGE_CHANNEL_SCREEN'>().channel);
  const [update] = ChannelOperations.UpdateChannelNorkMutation.use();

  const form = useEditForm(ChannelForm, channel, {
    // A null purpose becomes an empty string, because the text field and the input type need a
    // string.
    toInput: ({ displayName, purpose, channelType }) => ({
      name: displayName,
      description: purpose ?? '',
      isPrivate: channelType === 'PRIVATE',
    }),
    // The icon follows the privacy setting, so switching a channel to private changes both
    // channelType and emojiIcon.
    toSent: (input) => ({
      ...ChannelFields.toWire(input),
      emojiIcon: input.isPrivate ? ':nork_private_chat:' : ':nork_open_chat:',
    }),
    save: (changes, close) =>
      update({
        variables: { input: { channelId: channel.id, ...changes } },
        onCompleted(updated) {
          // Without an updated channel, neither the success message nor the close happens, and the
          // user's input stays on screen.
          if (!updated) return;
          FlashMessage.showSuccessMessage('updated', 1, t('channel'));
          close();
        },
      }),
  });
  useHeader({
    right: <Nork__UI_Button.DoneButton buttonType="save" loading={form.submitting} onPress={form.submit} />,
  });

  // For a fixed channel only the switch disappears. Its privacy still enters the form from
  // channelType, so the conversion has a value to work with.
  return (
    <KeyboardScrollView>
      <ChannelFields form={form} showsPrivacy={!isFixedChannel(channel)} />
    </KeyboardScrollView>
  );
}
