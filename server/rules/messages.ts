import { isFixedChannel } from '#/rules/isFixedChannel';
import { type New, newId, type WorkspaceContext } from '#server/core';
import type { MembershipSetting, Row, User } from '#server/records';
import { isActive, membershipOf } from './members';

export interface ChatChannel extends Row {
  channelType: 'DIRECT' | 'INBOX' | 'OPEN' | 'PRIVATE';
  displayName: string;
  purpose: string | null;
  color: string | null;
  emojiIcon: string | null;
  readOnly: boolean;
  creatorId: string;
  archivedAt: string | null;
  lastMessageAt: string | null;
  lastAddedMessageContent: string | null;
  chatMessagesCount: number;
}

export interface ChannelMember extends Row {
  chatChannelId: string;
  userId: string;
  role: 'ADMIN' | 'MEMBER' | 'OBSERVER';
  notifyProps: { notification: 'ALL' | 'MENTION' | 'NONE'; muted: boolean };
  lastViewedAt: string;
  lastViewedMessagesCount: number;
}

export interface ChatMessage extends Row {
  channelId: string;
  userId: string;
  /** The message's place in its channel, from 1. */
  place: number;
  message: string | null;
  deletedMessage: string | null;
  deletedAt: string | null;
  blocks: unknown;
  /** For messages of an inbox, which are read one by one. */
  readAt: string | null;
  chatReactions: { id: string; userId: string; emoji: string; createdAt: string }[];
  chatAttachments: ChatAttachment[];
  /** The sender's key for it: sent again under that key, it is not stored twice. */
  clientMutationId?: string | null;
}

export interface ChatAttachment {
  id: string;
  type: 'DOCUMENT' | 'PHOTO' | 'VIDEO';
  /** Keys of the file storage. */
  url: string;
  thumbUrl: string | null;
  metadata: { duration: number | null; mime: string } | null;
}

declare module '#server/records' {
  interface Tables {
    ChatChannel: ChatChannel;
    ChannelMember: ChannelMember;
    ChatMessage: ChatMessage;
  }
}

export const everyoneIcon = ':nork_everyone:';
export const announcementsIcon = ':nork_announcements:';

export const addChannel = (
  { db }: Pick<WorkspaceContext, 'db'>,
  fields: Pick<ChatChannel, 'channelType' | 'creatorId' | 'displayName'> & Partial<New<ChatChannel>>,
): ChatChannel =>
  db.ChatChannel.add({
    purpose: null,
    color: null,
    emojiIcon: null,
    readOnly: false,
    archivedAt: null,
    lastMessageAt: null,
    lastAddedMessageContent: null,
    chatMessagesCount: 0,
    ...fields,
  });

export function addChannelMember(
  { db, now, publish }: WorkspaceContext,
  channel: ChatChannel,
  userId: string,
  role: ChannelMember['role'] = 'MEMBER',
): ChannelMember {
  const present = db.ChannelMember.find({ chatChannelId: channel.id, userId });
  if (present) return present;
  const member = db.ChannelMember.add({
    chatChannelId: channel.id,
    userId,
    role,
    notifyProps: { notification: 'ALL', muted: false },
    lastViewedAt: now(),
    lastViewedMessagesCount: channel.chatMessagesCount,
  });
  publish('channelMemberAdded', { chatChannelMember: member });
  return member;
}

/** The two channels that every workspace has. */
export function addFixedChannels(context: WorkspaceContext, creatorId: string): void {
  const channels = [
    {
      displayName: 'Everyone',
      purpose: 'For everything that concerns the whole team',
      emojiIcon: everyoneIcon,
      color: '#007AFF',
      readOnly: false,
    },
    {
      displayName: 'Announcements',
      purpose: 'News from the management',
      emojiIcon: announcementsIcon,
      color: '#FF9500',
      readOnly: true,
    },
  ];
  for (const channel of channels) addChannel(context, { channelType: 'OPEN', creatorId, ...channel });
}

/** Puts somebody into the channels that everybody belongs to, and gives them an inbox. */
export function joinFixedChannels(context: WorkspaceContext, user: User): void {
  for (const channel of context.db.ChatChannel.list(isFixedChannel)) {
    addChannelMember(context, channel, user.id);
  }
  inboxOf(context, user.id);
}

/** The channel in which the server writes to one person. */
export function inboxOf(context: WorkspaceContext, userId: string): ChatChannel {
  const { db } = context;
  const present = db.ChatChannel.find({ channelType: 'INBOX', creatorId: userId });
  if (present) return present;
  const channel = addChannel(context, {
    channelType: 'INBOX',
    displayName: 'Notifications',
    readOnly: true,
    creatorId: userId,
  });
  addChannelMember(context, channel, userId, 'OBSERVER');
  return channel;
}

/** Notifications are read one by one, in any order: what was viewed is whatever isn't unread. */
export function recountInbox({ db, now }: WorkspaceContext, userId: string): ChannelMember | undefined {
  const inbox = db.ChatChannel.find({ channelType: 'INBOX', creatorId: userId });
  const member = inbox && db.ChannelMember.find({ chatChannelId: inbox.id, userId });
  if (!member) return undefined;
  const unread = db.ChatMessage.list({ channelId: inbox.id, readAt: null }).length;
  return db.ChannelMember.update(member, {
    lastViewedAt: now(),
    lastViewedMessagesCount: inbox.chatMessagesCount - unread,
  });
}

interface NewMessage {
  userId: string;
  message: string | null;
  blocks?: unknown;
  attachments?: ChatAttachment[];
  clientMutationId?: string | null;
  /** When it was written, if not now. */
  at?: string;
}

export function addMessage(context: WorkspaceContext, channel: ChatChannel, fields: NewMessage): ChatMessage {
  const { db, now, publish } = context;
  const createdAt = fields.at ?? now();
  const place = channel.chatMessagesCount + 1;
  const message = db.ChatMessage.add({
    channelId: channel.id,
    userId: fields.userId,
    place,
    message: fields.message,
    deletedMessage: null,
    deletedAt: null,
    blocks: fields.blocks ?? null,
    readAt: null,
    chatReactions: [],
    chatAttachments: fields.attachments ?? [],
    clientMutationId: fields.clientMutationId,
    createdAt,
    updatedAt: createdAt,
  });
  const isLatest = !channel.lastMessageAt || channel.lastMessageAt <= createdAt;
  db.ChatChannel.update(channel, {
    chatMessagesCount: place,
    ...(isLatest && { lastMessageAt: createdAt, lastAddedMessageContent: fields.message }),
  });
  const author = db.ChannelMember.find({ chatChannelId: channel.id, userId: fields.userId });
  // Whoever writes has read what stands above, unless it is the server that writes for them.
  if (author && channel.channelType !== 'INBOX') {
    db.ChannelMember.update(author, { lastViewedMessagesCount: place, lastViewedAt: createdAt });
  }
  publish('messageAdded', { message });
  publish('channelUpdated', { chatChannel: channel });
  return message;
}

export type Block =
  | { type: 'text'; text: string; style?: string; size?: string }
  | {
      type: 'button';
      text: string;
      action_id: string;
      value: string;
      style?: string;
      confirmation_message?: string;
    }
  | { type: 'buttons'; direction?: 'row'; elements: Omit<Extract<Block, { type: 'button' }>, 'type'>[] }
  | { type: 'card'; elements: Block[] }
  | { type: 'image'; uri: string }
  | { type: 'images'; value: { uri: string }[] };

/** Everybody chooses which e-mails they want. */
type EmailKind = Extract<keyof MembershipSetting, `email${string}`>;

export function sendEmail(
  { db, send }: WorkspaceContext,
  userId: string,
  kind: EmailKind,
  subject: string,
  text: string,
): void {
  const user = db.User.get(userId);
  if (user && membershipOf(db, userId)?.settings[kind]) send.email(user, subject, text);
}

export interface Notification {
  /** The heading of the push message and of the entry in the inbox. */
  title: string;
  text: string;
  /** Where it leads: "shifts/…", "leaves/…", "timesheets/…", "message_board_posts/…". */
  path?: string;
  /** Further blocks of the entry, such as buttons with an action of the server. */
  blocks?: Block[];
  /** The e-mail that goes out as well. */
  email?: EmailKind;
  /** Who did it; their own phone stays silent. */
  by?: string;
  at?: string;
}

/** Tells people something: an entry in their inbox and a push message to their phones. */
export function notify(
  context: WorkspaceContext,
  userIds: Iterable<string>,
  notification: Notification,
): void {
  const { db, send } = context;
  const { title, text, path, blocks = [], email, by, at } = notification;
  const url = path && `norvik://${path}`;
  for (const userId of new Set(userIds)) {
    const user = db.User.get(userId);
    if (!user || userId === by || !isActive(db, userId)) continue;
    const inbox = inboxOf(context, userId);
    addMessage(context, inbox, {
      userId: by ?? userId,
      message: null,
      at,
      blocks: [
        { type: 'text', text: title, size: 'headline' },
        { type: 'text', text },
        ...(url
          ? [{ type: 'button', text: 'View details', action_id: 'navigate', value: url, style: 'primary' }]
          : []),
        ...blocks,
      ],
    });
    const member = db.ChannelMember.find({ chatChannelId: inbox.id, userId });
    if (member) context.publish('channelMemberUpdated', { chatChannelMember: member });
    if (at) continue;
    send.push(user, title, text, url);
    if (email) sendEmail(context, userId, email, title, text);
  }
}

export const newReaction = (userId: string, emoji: string, createdAt: string) => ({
  id: newId(),
  userId,
  emoji,
  createdAt,
});
