/*
 * Makes the content of the menu that opens on a message: a row of reactions, then the items that
 * the message's state and the current user's role allow. Reactions and deletion go through the
 * mutations of `MessageHooks`. The lists of readers and the history are not shown here; the menu
 * only calls the caller's `onShowReaders` and `onShowHistory`.
 */
import { StyleSheet } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { SharedUtils } from '#/core/SharedUtils';
import { ChatOperations } from '#/features/messaging/ChatOperations';
import { MessageHooks } from '#/features/messaging/conversation/MessageHooks';
import { reactionEmojis } from '#/features/messaging/conversation/Reactions';
import { Checks } from '#/features/messaging/conversation/ReadMark';
import type { ChatMessage } from '#/graphql/fragments/chat.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { PopoverMenu } from '#/ui/overlays/PopoverMenu';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

type Props = {
  message: ChatMessage;
  onShowReaders: (readers: readonly User[]) => void;
  onShowHistory: () => void;
};

/**
 * A component of its own, so that the query for the readers runs only when the item is shown,
 * which is for the author.
 */
function ReadReceiptsButton({ message, onShowReaders }: Omit<Props, 'onShowHistory'>) {
  const { item: readers } = ChatOperations.MessageReadReceiptsNorkQuery.use({ id: message.id });
  // A single reader is named, more are counted: one reader "Anna Berg" gives "Anna", three readers
  // give 3. While the readers are loading the count is 0 and a press does nothing.
  const firstName = readers?.length === 1 ? readers[0]?.name.split(' ')[0] : undefined;
  const who = firstName === undefined ? (readers?.length ?? 0) : SharedUtils.StringEx.truncate(firstName, 10);
  return (
    <PopoverMenu.Item
      title={`${t('seen_by')} ${who}`}
      icon={<Checks size={16} color="label" overlap={12} />}
      onPress={() => readers && onShowReaders(readers)}
    />
  );
}

/**
 * `keepsOpen` leaves the menu standing behind the question. It closes only once the deletion is
 * confirmed, so whoever cancels is back in the menu.
 */
function DeleteButton({ messageId }: { messageId: string }) {
  const [destroy] = MessageHooks.useDestroyMessage();
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  return (
    <PopoverMenu.Item
      keepsOpen
      title={t('messages_screen.delete_message')}
      color="pink"
      icon={<Nork__UI_Icon.Trash width={18} height={18} fill="pink" stroke="none" />}
      onPress={(close) =>
        confirmDeletion({
          title: t('messages_screen.delete_confirmation'),
          message: t('messages_screen.delete_message_note'),
          // The menu closes without waiting for the server's answer; the optimistic result already
          // shows the message as removed.
          onConfirm() {
            destroy({ variables: { input: { messageId } } });
            close();
          },
        })
      }
    />
  );
}

/** The items of a message's menu. */
export function MessageMenu({ message, onShowReaders, onShowHistory }: Props) {
  // With `deletedAt` set, `text` is the notice of removal rather than what was written. So copying
  // and deleting are offered only before deletion, and the history only after it, to the owner
  // alone. Text of nothing but spaces, as with a message of attachments only, has no copy item.
  const { id: messageId, message: text, deletedAt } = message;
  const [toggle] = MessageHooks.useToggleMessageReaction();
  // The author may delete their own message and see its readers; the owner may delete anybody's.
  const isAuthor = CurrentUserHooks.useCurrentUser().id === message.user.id;
  const isOwner = CurrentUserHooks.useIsOwner();
  return (
    <>
      <PopoverMenu.Row>
        {reactionEmojis.map((emoji) => (
          <PopoverMenu.Item
            key={emoji}
            title={emoji}
            icon={<Nork__UI_Text.Body style={styles.emoji}>{emoji}</Nork__UI_Text.Body>}
            onPress={() => toggle({ variables: { input: { messageId, emoji } } })}
          />
        ))}
      </PopoverMenu.Row>
      {isAuthor && <ReadReceiptsButton message={message} onShowReaders={onShowReaders} />}
      {!deletedAt && !!text?.trim() && (
        <PopoverMenu.CopyItem
          text={text}
          title={t('tap_to_copy')}
          icon={<Nork__UI_Icon.DocOnDocIcon width={20} height={20} fill="label" stroke="none" />}
          copiedIcon={<Nork__UI_Icon.RoundCheckMark width={24} height={24} fill="indigo" stroke="none" />}
          closeAfter={750}
        />
      )}
      {deletedAt && isOwner && (
        <PopoverMenu.Item
          title={t('messages_screen.edit_history')}
          icon={<Nork__UI_Icon.PencilSquare width={20} height={20} fill="label" stroke="none" />}
          onPress={onShowHistory}
        />
      )}
      {!deletedAt && (isOwner || isAuthor) && <DeleteButton messageId={messageId} />}
    </>
  );
}

const styles = StyleSheet.create({ emoji: { width: 48, fontSize: 28, lineHeight: 48, textAlign: 'center' } });
