/*
 * Draws the leave, archive and unarchive rows of a channel and runs their mutations behind a
 * confirmation. The exported components differ only in the action name and the mutation hook they
 * hand to one shared row. A press leads to the question, a confirmed question to the mutation, and
 * the completion callback then shows a message where one applies and moves the navigation.
 */
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { ChatOperations } from '#/features/messaging/ChatOperations';
import { ChannelOperations } from '#/features/messaging/channels/ChannelOperations';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

type Props = { channelId: string };

type RowProps = Props & {
  action: 'leave' | 'archive' | 'unarchive';
  /**
   * The hook's result is handed over as it comes, so the order matters: first the function that
   * starts the mutation, then its loading flag.
   */
  mutation: readonly [
    mutate: (call: { variables: { input: Props }; onCompleted: () => void }) => unknown,
    loading: boolean,
  ];
};

function ActionRow({ channelId, action, mutation: [mutate, loading] }: RowProps) {
  const confirm = DeviceHooks.useConfirmation();
  const whileInFront = useWhileInFront();
  const { red } = Theme.useColors();
  // The conversation below this screen is over too.
  const endsChannel = action !== 'unarchive';

  function onCompleted() {
    // The key is the action plus a d, so archive gives archived and unarchive gives unarchived.
    // Leaving shows no message.
    if (action !== 'leave') FlashMessage.showSuccessMessage(`${action}d`, 1, t('channel'));
    // Unarchiving goes back one step, while leaving and archiving drop the whole stack down to its
    // first screen.
    whileInFront(endsChannel ? navigate.popToTop : navigate.back);
  }
  function ask() {
    // While the mutation runs, a press ends here, before a second question could start it again.
    if (loading) return;
    confirm({
      message: t(`messages_screen.${action}_confirmation`),
      confirmText: t(action),
      confirmStyle: endsChannel ? 'destructive' : 'default',
      onConfirm: () => mutate({ variables: { input: { channelId } }, onCompleted }),
    });
  }
  return (
    <Nork__Form_RowItem
      label={t(`messages_screen.${action}_channel`)}
      renderLabel={(label) => (
        <Nork__UI_Text.Body color={endsChannel ? 'red' : undefined}>{label}</Nork__UI_Text.Body>
      )}
      renderValue={() => loading && <Nork__UI_LoadingSpinner color={endsChannel ? red : undefined} />}
      showAccessory={false}
      onPress={ask}
    />
  );
}

function LeaveChannel(props: Props) {
  return <ActionRow {...props} action="leave" mutation={ChatOperations.useLeaveChannel()} />;
}

function ArchiveChannel(props: Props) {
  return <ActionRow {...props} action="archive" mutation={ChannelOperations.useArchiveChannel()} />;
}

function UnarchiveChannel(props: Props) {
  return <ActionRow {...props} action="unarchive" mutation={ChannelOperations.useUnarchiveChannel()} />;
}

/** The rows at the foot of a channel's details. Each asks first. */
export const ChannelActions = { LeaveChannel, ArchiveChannel, UnarchiveChannel };
