import { type Context, defineRules, newId, page, refuse } from '#server/core';
import type { ChannelFilter } from '#server/schema.generated';
import { alternatives } from './alternatives';
import { activeAmong, activeMembers, isMember } from './members';
import { findMessageAction } from './messageActions';
import {
  addChannelMember,
  addMessage,
  announcementsIcon,
  type ChannelMember,
  type ChatChannel,
  type ChatMessage,
  everyoneIcon,
  inboxOf,
  newReaction,
  recountInbox,
} from './messages';

const membershipIn = ({ db, me }: Context, channelId: string): ChannelMember | undefined =>
  db.ChannelMember.find({ chatChannelId: channelId, userId: me.id });

/** Open channels can be looked at before joining; everything else is for its members. */
const seesChannel = (context: Context, channel: ChatChannel): boolean =>
  Boolean(membershipIn(context, channel.id)) || channel.channelType === 'OPEN';

function findChannel(context: Context, id: string): ChatChannel {
  const channel = context.db.ChatChannel.get(id);
  if (!channel || !seesChannel(context, channel)) throw refuse('record_not_found');
  return channel;
}

/** My membership of a channel, with the right to do something there. */
function demand(context: Context, channelId: string, action: Parameters<Context['may']['chatChannel']>[1]) {
  const channel = findChannel(context, channelId);
  const member = membershipIn(context, channelId);
  if (!member) throw refuse('not_authorized');
  context.must.chatChannel(member, action);
  return { channel, member };
}

function findMessage(context: Context, id: string): { message: ChatMessage; channel: ChatChannel } {
  const message = context.db.ChatMessage.get(id);
  const channel = message && context.db.ChatChannel.get(message.channelId);
  if (!message || !channel || !membershipIn(context, channel.id)) throw refuse('record_not_found');
  return { message, channel };
}

const isFixed = ({ emojiIcon }: ChatChannel) => emojiIcon === everyoneIcon || emojiIcon === announcementsIcon;

/** What stands in the place of a deleted message, in the words that the application uses. */
const removalNotices: Record<string, string> = {
  de: 'Diese Nachricht wurde entfernt',
  es: 'Este mensaje fue eliminado',
  fr: 'Ce message a été supprimé',
  vi: 'Tin nhắn này đã bị xoá',
};
const removalNotice = ({ me }: Context) => removalNotices[me.language] ?? 'This message was removed';

/** A conversation is named by its two people, so that a second one is never made. */
const findDirect = ({ db, me }: Context, recipientId: string): ChatChannel | undefined =>
  db.ChatChannel.find({ channelType: 'DIRECT', displayName: directName(me.id, recipientId) });
const directName = (a: string, b: string) => [a, b].sort().join(':');

function startDirect(context: Context, recipientId: string, emojiIcon: string | null): ChatChannel {
  const present = findDirect(context, recipientId);
  if (present) return present;
  const { me } = context;
  const displayName = directName(me.id, recipientId);
  const channel = newChannel(context, { channelType: 'DIRECT', displayName, emojiIcon });
  for (const id of new Set([me.id, recipientId])) addChannelMember(context, channel, id);
  return channel;
}

const newChannel = (
  { db, me }: Context,
  fields: Pick<ChatChannel, 'channelType' | 'displayName'> & Partial<ChatChannel>,
): ChatChannel =>
  db.ChatChannel.add({
    purpose: null,
    color: null,
    emojiIcon: null,
    readOnly: false,
    creatorId: me.id,
    archivedAt: null,
    lastMessageAt: null,
    lastAddedMessageContent: null,
    chatMessagesCount: 0,
    ...fields,
  });

function fits(context: Context, { channelType, nameContains, joined, archived }: ChannelFilter) {
  const wanted = nameContains?.trim().toLowerCase();
  return (channel: ChatChannel): boolean =>
    (!channelType || channel.channelType === channelType) &&
    (!wanted || channel.displayName.toLowerCase().includes(wanted)) &&
    Boolean(membershipIn(context, channel.id)) === joined &&
    Boolean(channel.archivedAt) === (archived ?? false);
}

function readInbox(context: Context, messages: ChatMessage[]): void {
  const { db, me, now, publish } = context;
  for (const message of messages) {
    if (message.readAt) continue;
    db.ChatMessage.update(message, { readAt: now() });
    publish('messageUpdated', { message });
  }
  const member = recountInbox(context, me.id);
  if (member) publish('channelMemberUpdated', { chatChannelMember: member });
}

const hearsChannel = ({ channelId }: { channelId: string }, id: string, context: Context) =>
  id === channelId && Boolean(membershipIn(context, channelId));

export const chatRules = defineRules({
  types: {
    ChatChannel: {
      currentMember: (channel, context) => membershipIn(context, channel.id),
      members(channel, { db, me }, { limit }: { limit?: number }) {
        const members = db.ChannelMember.list({ chatChannelId: channel.id }).filter(({ userId }) =>
          isMember({ db }, userId),
        );
        // The other person of a conversation has to be among the first.
        if (channel.channelType === 'DIRECT') {
          members.sort((a, b) => Number(a.userId === me.id) - Number(b.userId === me.id));
        }
        return typeof limit === 'number' ? members.slice(0, limit) : members;
      },
      lastAddedMessageContent({ id, lastAddedMessageContent, chatMessagesCount: place }, context) {
        const latest = context.db.ChatMessage.find({ channelId: id, place });
        return latest?.deletedAt ? removalNotice(context) : lastAddedMessageContent;
      },
    },
    ChatMessage: {
      message: ({ deletedAt, message }, context) => (deletedAt ? removalNotice(context) : message),
      deletedMessage: ({ deletedMessage }, { may }) =>
        may.general('Company_Manage') ? deletedMessage : null,
      read(message, context) {
        if (isInbox(context, message)) return message.readAt !== null;
        const viewed = membershipIn(context, message.channelId)?.lastViewedMessagesCount ?? 0;
        return message.userId === context.me.id || message.place <= viewed;
      },
    },
    ChatAttachment: {
      url: ({ url }, { company }) => company.files.url(url),
      thumbUrl: ({ thumbUrl }, { company }) => thumbUrl && company.files.url(thumbUrl),
    },
  },
  queries: {
    channelsMembers(_, context) {
      const { db, me } = context;
      inboxOf(context, me.id);
      const latest = ({ chatChannelId, createdAt }: ChannelMember) =>
        db.ChatChannel.get(chatChannelId)?.lastMessageAt ?? createdAt;
      return db.ChannelMember.list({ userId: me.id })
        .filter(({ chatChannelId }) => db.ChatChannel.get(chatChannelId)?.archivedAt === null)
        .sort((a, b) => latest(b).localeCompare(latest(a)));
    },
    channelMember: ({ id }, { db, me }) => db.ChannelMember.find({ id, userId: me.id }),
    channels({ filter, ...paging }, context) {
      const matches = filter ? alternatives(filter, (each) => fits(context, each)) : () => true;
      const found = context.db.ChatChannel.list(
        (channel) =>
          (channel.channelType === 'OPEN' || channel.channelType === 'PRIVATE') &&
          seesChannel(context, channel) &&
          matches(channel),
      );
      return page(
        found.sort((a, b) => a.displayName.localeCompare(b.displayName)),
        paging,
      );
    },
    channel({ id }, context) {
      const channel = context.db.ChatChannel.get(id);
      return channel && seesChannel(context, channel) ? channel : null;
    },
    directChannel({ recipientId }, context) {
      const channel = findDirect(context, recipientId);
      return channel && membershipIn(context, channel.id);
    },
    channelsInvitableUsers({ channelId, keyword, ...paging }, context) {
      const { db } = context;
      const channel = findChannel(context, channelId);
      const present = new Set(
        db.ChannelMember.list({ chatChannelId: channel.id }).map(({ userId }) => userId),
      );
      const wanted = keyword?.trim().toLowerCase() ?? '';
      return page(
        activeMembers(db).filter(({ id, name }) => !present.has(id) && name.toLowerCase().includes(wanted)),
        paging,
      );
    },
    messages({ channelId, ...paging }, context) {
      const channel = findChannel(context, channelId);
      const newestFirst = (a: ChatMessage, b: ChatMessage) =>
        b.createdAt.localeCompare(a.createdAt) || b.place - a.place;
      return page(context.db.ChatMessage.list({ channelId: channel.id }).sort(newestFirst), paging);
    },
    messageReadReceipts({ id }, context) {
      const { message } = findMessage(context, id);
      const { db } = context;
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
    createMessage({ channelId, message, attachments }, context) {
      const { db, me, may, send, company } = context;
      const channel = findChannel(context, channelId);
      const member = membershipIn(context, channelId);
      if (!member) throw refuse('not_authorized');
      if (channel.archivedAt) throw refuse('invalid_action', 'This channel is archived');
      if (channel.readOnly && !(channel.channelType !== 'INBOX' && may.chatChannel(member, 'update'))) {
        throw refuse('not_authorized');
      }
      if (!message.trim() && !attachments?.length) throw refuse('invalid', 'The message is empty', 'message');
      const added = addMessage(context, channel, {
        userId: me.id,
        message,
        attachments: attachments?.map(({ type, attachmentKey, metadata }) => {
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
        const mentioned = user && message.includes(`@${user.firstName}`);
        const wanted =
          !notifyProps.muted &&
          (notifyProps.notification === 'ALL' || (notifyProps.notification === 'MENTION' && mentioned));
        if (user && userId !== me.id && wanted) {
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
        const isUsed = db.ChatMessage.find((each) => each.chatAttachments.some((other) => other.url === url));
        if (!isUsed) company.files.remove(url);
      }
      if (message.place === channel.chatMessagesCount) publish('channelUpdated', { chatChannel: channel });
      publish('messageDeleted', { message });
      return message;
    },
    toggleReaction({ messageId, emoji }, context) {
      const { db, me, now, publish } = context;
      const { message } = findMessage(context, messageId);
      if (message.deletedAt) throw refuse('invalid_action');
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
      db.ChatMessage.update(message, { message: text, blocks: null });
      if (isInbox(context, message)) readInbox(context, [message]);
      publish('messageUpdated', { message });
      return { responseType: 'REPLACE_ORIGINAL', message: text, blocks: null };
    },
    lastViewedAtChannel({ channelId }, context) {
      const { db, now, publish } = context;
      const channel = findChannel(context, channelId);
      const member = membershipIn(context, channelId);
      if (!member) throw refuse('not_authorized');
      db.ChannelMember.update(member, {
        lastViewedAt: now(),
        lastViewedMessagesCount: channel.chatMessagesCount,
      });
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
      const unread = context.db.ChatMessage.list({ channelId: inbox.id, readAt: null });
      readInbox(context, unread);
      return unread;
    },
    createChannel({ channelType, displayName, purpose, color, emojiIcon, memberIds }, context) {
      const { db, me } = context;
      const people = [...new Set(memberIds ?? [])].filter((id) => id !== me.id);
      if (people.some((id) => !isMember(context, id))) throw refuse('record_not_found');
      if (channelType === 'INBOX') throw refuse('invalid_action');
      if (channelType === 'DIRECT') {
        if (people.length > 1) throw refuse('invalid_action');
        return startDirect(context, people[0] ?? me.id, emojiIcon || null);
      }
      if (!displayName) throw refuse('invalid', 'Name is missing', 'displayName');
      const channel = newChannel(context, {
        channelType,
        displayName,
        purpose: purpose || null,
        color: color || (channelType === 'OPEN' ? '#34C759' : '#5856D6'),
        emojiIcon: emojiIcon || (channelType === 'OPEN' ? ':nork_open_chat:' : ':nork_private_chat:'),
      });
      addChannelMember(context, channel, me.id, 'ADMIN');
      for (const id of people) addChannelMember(context, channel, id);
      return db.ChatChannel.get(channel.id);
    },
    updateChannel({ channelId, displayName, purpose, color, emojiIcon, userIds, channelType }, context) {
      const { db, me, may, publish } = context;
      const changes = [displayName, purpose, color, emojiIcon, channelType];
      // Members add people with the list that they see; only who leads the channel takes somebody out.
      const onlyPeople = changes.every((each) => each === undefined);
      const { channel, member: own } = demand(context, channelId, onlyPeople ? 'invite' : 'update');
      if (displayName !== undefined && !displayName) {
        throw refuse('invalid', 'Name is missing', 'displayName');
      }
      if (channelType === 'DIRECT' || channelType === 'INBOX') throw refuse('invalid_action');
      db.ChatChannel.update(channel, {
        displayName,
        purpose: purpose === undefined ? undefined : purpose || null,
        color: color ?? undefined,
        emojiIcon: isFixed(channel) ? undefined : (emojiIcon ?? undefined),
        channelType: isFixed(channel) ? undefined : (channelType ?? undefined),
      });
      if (userIds && !isFixed(channel)) {
        if (userIds.some((id) => !isMember(context, id))) throw refuse('record_not_found');
        const leads = may.chatChannel(own, 'update');
        for (const member of leads ? db.ChannelMember.list({ chatChannelId: channelId }) : []) {
          if (member.userId !== me.id && !userIds.includes(member.userId)) db.ChannelMember.remove(member);
        }
        for (const id of userIds) addChannelMember(context, channel, id);
      }
      publish('channelUpdated', { chatChannel: channel });
      return channel;
    },
    updateChannelMember({ channelMemberId, role, notification, muted }, context) {
      const { db, me, publish } = context;
      const member = db.ChannelMember.get(channelMemberId);
      if (!member) throw refuse('record_not_found');
      if (role) demand(context, member.chatChannelId, 'update');
      else if (member.userId !== me.id) throw refuse('record_not_found');
      if (member.userId !== me.id && (notification || typeof muted === 'boolean'))
        throw refuse('not_authorized');
      db.ChannelMember.update(member, {
        role: role ?? undefined,
        notifyProps: {
          notification: notification ?? member.notifyProps.notification,
          muted: muted ?? member.notifyProps.muted,
        },
      });
      publish('channelMemberUpdated', { chatChannelMember: member });
      return member;
    },
    archiveChannel({ channelId }, context) {
      const { channel } = demand(context, channelId, 'archive');
      context.db.ChatChannel.update(channel, { archivedAt: context.now() });
      context.publish('channelUpdated', { chatChannel: channel });
      return channel;
    },
    unarchiveChannel({ channelId }, context) {
      const { channel } = demand(context, channelId, 'unarchive');
      context.db.ChatChannel.update(channel, { archivedAt: null });
      context.publish('channelUpdated', { chatChannel: channel });
      return channel;
    },
    joinChannel({ channelId }, context) {
      const channel = findChannel(context, channelId);
      if (channel.channelType !== 'OPEN' || channel.archivedAt) throw refuse('invalid_action');
      return addChannelMember(context, channel, context.me.id);
    },
    leaveChannel({ channelId }, context) {
      const { member } = demand(context, channelId, 'leave');
      if (context.db.ChatChannel.get(channelId)?.channelType === 'INBOX') throw refuse('invalid_action');
      context.db.ChannelMember.remove(member);
      return member;
    },
    inviteToChannel({ channelId, userIds }, context) {
      const { channel } = demand(context, channelId, 'invite');
      if (channel.channelType === 'INBOX' || channel.archivedAt) throw refuse('invalid_action');
      if (userIds.some((id) => !isMember(context, id))) throw refuse('record_not_found');
      for (const id of userIds) addChannelMember(context, channel, id);
      context.publish('channelUpdated', { chatChannel: channel });
      return channel;
    },
  },
  subscriptions: {
    channelUpdated: (args, { chatChannel }, context) => hearsChannel(args, chatChannel.id, context),
    messageAdded: (args, { message }, context) => hearsChannel(args, message.channelId, context),
    messageUpdated: (args, { message }, context) => hearsChannel(args, message.channelId, context),
    messageDeleted: (args, { message }, context) => hearsChannel(args, message.channelId, context),
    channelMemberAdded: (_, { chatChannelMember }, { db, me }) =>
      chatChannelMember.userId === me.id && Boolean(db.ChannelMember.get(chatChannelMember.id)),
    channelMemberUpdated: ({ chatChannelMemberId }, { chatChannelMember }, { me }) =>
      chatChannelMember.id === chatChannelMemberId && chatChannelMember.userId === me.id,
  },
});

const isInbox = ({ db }: Context, { channelId }: ChatMessage): boolean =>
  db.ChatChannel.get(channelId)?.channelType === 'INBOX';

/** Whether blocks hold a button with this action and value, however deep. */
function carries(blocks: unknown, actionId: string, value: string): boolean {
  if (Array.isArray(blocks)) return blocks.some((block) => carries(block, actionId, value));
  if (!blocks || typeof blocks !== 'object') return false;
  const block = blocks as { action_id?: unknown; value?: unknown; elements?: unknown };
  return (block.action_id === actionId && block.value === value) || carries(block.elements, actionId, value);
}
