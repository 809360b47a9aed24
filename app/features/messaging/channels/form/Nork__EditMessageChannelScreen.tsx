import { FlashMessage } from '#/core/FlashMessage';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { ChannelFields, type ChannelInput } from '#/features/messaging/channels/form/ChannelFields';
import { Form } from '#/form/engine/Form';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';

const ChannelForm = Form.Make<ChannelInput>()(ChannelFields.validators);

export function Nork__EditMessageChannelScreen() {
  const { channel } = useRouteParams<'EDIT_MESSAGE_CHANNEL_SCREEN'>();
  // The workspace's own two channels are known by their icon, and stay open to everybody.
  const isFixed = channel.emojiIcon === ':nork_everyone:' || channel.emojiIcon === ':nork_announcements:';
  const [update] = ChannelOperations.UpdateChannelNorkMutation.use();

  const form = useClosingForm(
    ChannelForm,
    {
      name: channel.displayName,
      description: channel.purpose ?? '',
      isPrivate: channel.channelType === 'PRIVATE',
    },
    (output, close) => {
      const chatIcon = output.isPrivate ? ':nork_private_chat:' : ':nork_open_chat:';
      const emojiIcon = isFixed ? undefined : chatIcon;
      return update({
        variables: { input: { channelId: channel.id, ...ChannelFields.toWire(output), emojiIcon } },
        onCompleted(updated) {
          if (!updated) return;
          FlashMessage.showSuccessMessage('updated', 1, t('channel'));
          close();
        },
      });
    },
  );
  useHeader({
    right: <Nork__UI_Button.DoneButton buttonType="save" loading={form.submitting} onPress={form.submit} />,
  });

  return (
    <KeyboardScrollView>
      <ChannelFields form={form} showsPrivacy={!isFixed} />
    </KeyboardScrollView>
  );
}
