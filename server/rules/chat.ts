/*
 * Handles what is written in channels: sending, deleting, reacting, pressing buttons and keeping
 * track of what was read. Reading is recorded in two ways: an inbox message has its own readAt,
 * while in other channels a member's lastViewedMessagesCount is compared with the place of a
 * message. Operations on an existing message start at findMessage, which demands membership.
 * Changes are stored first and then published, and the subscriptions pass them on to members of
 * the channel.
 */
import { type Context, defineRules, newId, page, refuse } from '#server/core';
import { findChannel, hearsChannel, membershipIn } from './channels';
import { activeAmong, isActive } from './members';
import { findMessageAction } from './messageActions';
import {
  addMessage,
  type ChatChannel,
  type ChatMessage,
  inboxOf,
  newReaction,
  recountInbox,
} from './messages';

function findMessage(context: Context, id: string): { message: ChatMessage; channel: ChatChannel } {
  const message = context.db.ChatMessage.get(id);
  const channel = message && context.db.ChatChannel.get(message.channelId);
  // Stricter than findChannel: an open channel can be seen by outsiders, but its messages cannot.
  // A missing message, a missing channel and a missing membership all end in the same refusal.
  if (!message || !channel || !membershipIn(context, channel.id)) throw refuse('record_not_found');
  return { message, channel };
}

/** What stands in the place of a deleted message, in the words that the application uses. */
const removalNotices: Record<string, string> = {
  de: 'Diese Nachricht wurde entfernt',
  es: 'Este mensaje fue eliminado',
  fr: 'Ce message a été supprimé',
  vi: 'Tin nhắn này đã bị xoá',
};
const removalNotice = ({ me }: Context) => removalNotices[me.language] ?? 'This message was removed';

function readInbox(context: Context, messages: ChatMessage[]): void {
  const { db, me, now, publish } = context;
  for (const message of messages) {
    // Keeps the time of the first reading.
    if (message.readAt) continue;
    db.ChatMessage.update(message, { readAt: now() });
    publish('messageUpdated', { message });
  }
  // Recounts once, after all messages are marked, so that the published membership carries the
  // final number.
  const member = recountInbox(context, me.id);
  if (member) publish('channelMemberUpdated', { chatChannelMember: member });
}

/** What is written in the channels, and who has read it. */
export const chatRules = defineRules({
  types: {
    ChatChannel: {
      lastAddedMessageContent({ id, lastAddedMessageContent, chatMessagesCount: place }, context) {
        // Anybody finds an open channel, but only its members read in it.
        if (!membershipIn(context, id)) return null;
        // The number of messages in a channel is also the place of its latest one: with a count of
        // 12, this finds the message at place 12. If that one was deleted, the notice stands in
        // for the stored preview.
        const latest = context.db.ChatMessage.find({ channelId: id, place });
        return latest?.deletedAt ? removalNotice(context) : lastAddedMessageContent;
      },
    },
    ChatMessage: {
      // The notice is chosen when the message is read, so each reader gets it in their own
      // language.
      message: ({ deletedAt, message }, context) => (deletedAt ? removalNotice(context) : message),
      deletedMessage: ({ deletedMessage }, { may }) =>
        may.general('Company_Manage') ? deletedMessage : null,
      read(message, context) {
        if (isInbox(context, message)) return message.readAt !== null;
        // With 5 messages viewed, place 5 is read and place 6 is not. One's own messages are
        // always read.
        const viewed = membershipIn(context, message.channelId)?.lastViewedMessagesCount ?? 0;
        return message.userId === context.me.id || message.place <= viewed;
      },
    },
    ChatAttachment: {
      // What is stored is the key of the file; the address is made from it on each reading.
      url: ({ url }, { company }) => company.files.url(url),
      thumbUrl: ({ thumbUrl }, { company }) => thumbUrl && company.files.url(thumbUrl),
    },
  },
  queries: {
    messages({ channelId, ...paging }, context) {
      const channel = findChannel(context, channelId);
      // An open channel passes findChannel even for people who have not joined, so membership is
      // checked separately.
      if (!membershipIn(context, channelId)) throw refuse('not_authorized');
      const newestFirst = (a: ChatMessage, b: ChatMessage) =>
        b.createdAt.localeCompare(a.createdAt) || b.place - a.place;
      return page(context.db.ChatMessage.list({ channelId: channel.id }).sort(newestFirst), paging);
    },
    messageReadReceipts({ id }, context) {
      const { message } = findMessage(context, id);
      const { db } = context;
      // The author is left out, and so is anybody whose membership began after the message,
      // however high their count is.
      const readers = db.ChannelMember.list(
        ({ chatChannelId, userId, lastViewedMessagesCount, createdAt }) =>
          chatChannelId === message.channelId &&
          userId !== message.userId &&
          lastViewedMessagesCount >= message.place &&
          createdAt <= message.createdAt,
      );
      return activeAmong(
        db,
        readers.map(({ userId }) => userId),
      );
    },
  },
  mutations: {
    createMessage({ channelId, message, attachments, clientMutationId }, context) {
      const { db, me, may, send, company } = context;
      // First of all: whoever was taken out of a private channel finds nothing there any more.
      const member = membershipIn(context, channelId);
      if (!member) throw refuse('not_authorized', 'You no longer belong to this conversation');
      const channel = findChannel(context, channelId);
      // A client that repeats a request gets the message it already stored, with no second copy or
      // notification. This comes before the archive check, so a repeat still succeeds if the
      // channel was archived in between.
      const stored = clientMutationId && db.ChatMessage.find({ channelId, userId: me.id, clientMutationId });
      if (stored) return stored;
      if (channel.archivedAt) throw refuse('invalid_action', 'This channel is archived');
      // In a read-only channel only those who may update it can write; in a read-only inbox nobody
      // can.
      if (channel.readOnly && !(channel.channelType !== 'INBOX' && may.chatChannel(member, 'update'))) {
        throw refuse('not_authorized');
      }
      if (!message.trim() && !attachments?.length) throw refuse('invalid', 'The message is empty', 'message');
      const added = addMessage(context, channel, {
        userId: me.id,
        message,
        clientMutationId,
        attachments: attachments?.map(({ type, attachmentKey, metadata }) => {
          // Runs while the arguments are being built, before addMessage is called, so an unknown
          // file stops the request with no message stored.
          if (!company.files.find(attachmentKey)) throw refuse('record_not_found');
          return {
            id: newId(),
            type,
            url: attachmentKey,
            thumbUrl: type === 'PHOTO' ? attachmentKey : null,
            metadata: metadata ? { duration: metadata.duration ?? null, mime: metadata.mime } : null,
          };
        }),
      });
      const title = channel.channelType === 'DIRECT' ? me.name : `${me.name} in ${channel.displayName}`;
      for (const { userId, notifyProps } of db.ChannelMember.list({ chatChannelId: channel.id })) {
        const user = db.User.get(userId);
        // A mention is a plain, case-sensitive search for @ and the first name.
        const mentioned = user && message.includes(`@${user.firstName}`);
        // Muting wins over everything else. Otherwise ALL always notifies, and MENTION only when
        // the text names the person.
        const wanted =
          !notifyProps.muted &&
          (notifyProps.notification === 'ALL' || (notifyProps.notification === 'MENTION' && mentioned));
        if (user && userId !== me.id && wanted && isActive(db, userId)) {
          const url = `norvik://channels/${channelId}/messages`;
          send.push(user, title, message || 'Sent an attachment', url);
        }
      }
      return added;
    },
    destroyMessage({ messageId }, context) {
      const { db, me, may, now, publish, company } = context;
      const { message, channel } = findMessage(context, messageId);
      if (message.userId !== me.id && !may.general('Company_Manage')) throw refuse('not_authorized');
      // A second deletion must stop here. Going on would overwrite deletedMessage with the message
      // that is by then null.
      if (message.deletedAt) return message;
      const { chatAttachments } = message;
      db.ChatMessage.update(message, {
        message: null,
        deletedMessage: message.message,
        deletedAt: now(),
        blocks: null,
        chatAttachments: [],
      });
      // Nothing else can name a file that was uploaded for a message, unless it was sent twice.
      for (const { url } of chatAttachments.filter((each) => each.url.startsWith('chat/'))) {
        // The deleted message has already lost its attachments in the update above, so it does not
        // count as a use of its own file.
        const isUsed = company.db.ChatMessage.find((each) =>
          each.chatAttachments.some((other) => other.url === url),
        );
        if (!isUsed) company.files.remove(url);
      }
      // Only the latest message shows in the channel's preview, so only its deletion changes the
      // channel for others.
      if (message.place === channel.chatMessagesCount) publish('channelUpdated', { chatChannel: channel });
      publish('messageDeleted', { message });
      return message;
    },
    toggleReaction({ messageId, emoji }, context) {
      const { db, me, now, publish } = context;
      const { message } = findMessage(context, messageId);
      // A reaction is identified by person and emoji together. Other emojis of the caller and the
      // same emoji from other people stay.
      const mine = message.chatReactions.find((each) => each.userId === me.id && each.emoji === emoji);
      db.ChatMessage.update(message, {
        chatReactions: mine
          ? message.chatReactions.filter((each) => each !== mine)
          : [...message.chatReactions, newReaction(me.id, emoji, now())],
      });
      publish('messageUpdated', { message });
      return message;
    },
    messageAction({ messageId, actionId, value }, context) {
      const { db, publish } = context;
      const { message } = findMessage(context, messageId);
      const action = findMessageAction(actionId);
      // Only a button that the message really carries.
      if (!action || !carries(message.blocks, actionId, value)) throw refuse('invalid_action');
      const text = action(value, context);
      // Clearing the blocks also removes the button, so pressing it again is refused by the check
      // above.
      db.ChatMessage.update(message, { message: text, blocks: null });
      if (isInbox(context, message)) readInbox(context, [message]);
      publish('messageUpdated', { message });
      return { responseType: 'REPLACE_ORIGINAL', message: text, blocks: null };
    },
    lastViewedAtChannel({ channelId, lastMessageAt }, context) {
      const { db, now, publish } = context;
      const channel = findChannel(context, channelId);
      const member = membershipIn(context, channelId);
      if (!member) throw refuse('not_authorized');
      // The time of a message is the last one that they saw. Any other comes from a phone's clock, and tells nothing.
      const messages = db.ChatMessage.list({ channelId });
      const isKnown = messages.some(({ createdAt }) => createdAt === lastMessageAt);
      const later = isKnown ? messages.filter(({ createdAt }) => createdAt > lastMessageAt).length : 0;
      // With 10 messages, of which 3 are later than the given one, 7 have been seen. If the member
      // already had 8, the count stays at 8, since it never goes back. An unknown time leaves
      // later at 0, and all 10 count as seen.
      const seen = Math.max(member.lastViewedMessagesCount, channel.chatMessagesCount - later);
      db.ChannelMember.update(member, { lastViewedAt: now(), lastViewedMessagesCount: seen });
      publish('channelMemberUpdated', { chatChannelMember: member });
      return member;
    },
    readInboxMessage({ messageId }, context) {
      const { message } = findMessage(context, messageId);
      if (!isInbox(context, message)) throw refuse('invalid_action');
      readInbox(context, [message]);
      return message;
    },
    markAllInboxAsRead(_, context) {
      const inbox = inboxOf(context, context.me.id);
      // Collected before readInbox marks them, because afterwards the search would find none. The
      // answer is the list of those that were just read.
      const unread = context.db.ChatMessage.list({ channelId: inbox.id, readAt: null });
      readInbox(context, unread);
      return unread;
    },
  },
  subscriptions: {
    // Membership is looked up for each event, so somebody who has left the channel stops receiving
    // its messages.
    messageAdded: (args, { message }, context) => hearsChannel(args, message.channelId, context),
    messageUpdated: (args, { message }, context) => hearsChannel(args, message.channelId, context),
    messageDeleted: (args, { message }, context) => hearsChannel(args, message.channelId, context),
  },
});

const isInbox = ({ db }: Context, { channelId }: ChatMessage): boolean =>
  db.ChatChannel.get(channelId)?.channelType === 'INBOX';

/** Whether blocks hold a button with this action and value, however deep. */
function carries(blocks: unknown, actionId: string, value: string): boolean {
  if (Array.isArray(blocks)) return blocks.some((block) => carries(block, actionId, value));
  // Ends the descent. Null needs its own test, because typeof reports it as an object.
  if (!blocks || typeof blocks !== 'object') return false;
  const block = blocks as { action_id?: unknown; value?: unknown; elements?: unknown };
  // Action and value must sit on the same block; a match spread over two buttons does not count.
  // The search goes down only through elements and nested lists.
  return (block.action_id === actionId && block.value === value) || carries(block.elements, actionId, value);
}
