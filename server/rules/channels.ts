/*
 * Manages chat channels and their memberships: finding, creating, changing, joining and leaving
 * them. Two gates carry the checks: findChannel asks whether the caller can see a channel, and
 * demand adds that they belong to it and have the right to an action. Most mutations pass one of
 * them, write the change and then publish an event, which the subscriptions at the end narrow down
 * to the people concerned. Direct conversations and inboxes share the same tables but are kept out
 * of the general list and out of most changes.
 */
import { isFixedChannel } from '#/rules/isFixedChannel';
import type { ChatChannelAction } from '#/rules/policies';
import { type Context, defineRules, page, refuse } from '#server/core';
import type { ChannelFilter } from '#server/schema.generated';
import { alternatives } from './filters';
import { activeMembers, isMember } from './members';
import { addChannel, addChannelMember, type ChannelMember, type ChatChannel, inboxOf } from './messages';

/**
 * Looks only for the caller's own row. Undefined means that they do not belong to the channel, and
 * the other checks build on that.
 */
export const membershipIn = ({ db, me }: Context, channelId: string): ChannelMember | undefined =>
  db.ChannelMember.find({ chatChannelId: channelId, userId: me.id });

/** Open channels can be found before joining; everything else is for its members. */
const seesChannel = (context: Context, channel: ChatChannel): boolean =>
  Boolean(membershipIn(context, channel.id)) || channel.channelType === 'OPEN';

export function findChannel(context: Context, id: string): ChatChannel {
  const channel = context.db.ChatChannel.get(id);
  // A private channel is refused in the same way as a missing one, so outsiders cannot tell them
  // apart.
  if (!channel || !seesChannel(context, channel)) throw refuse('record_not_found');
  return channel;
}

/** My membership of a channel, with the right to do something there. */
function demand(context: Context, channelId: string, action: ChatChannelAction) {
  const channel = findChannel(context, channelId);
  const member = membershipIn(context, channelId);
  // Only open channels get this far without a membership, because findChannel has already refused
  // the others. The caller knows that the channel exists, hence the different refusal.
  if (!member) throw refuse('not_authorized');
  // The rights of channels would let an owner share, open or archive their notifications.
  if (channel.channelType === 'INBOX') throw refuse('invalid_action');
  context.must.chatChannel(member, action);
  return { channel, member };
}

/** The icon is what makes a channel one that everybody joins and nobody can leave. */
function checkIcon(emojiIcon: string | null | undefined, channel?: ChatChannel): void {
  // Sending back the icon that the channel already has is allowed, so a fixed channel can still be
  // edited. On creation there is no channel, and every such icon is refused.
  if (isFixedChannel({ emojiIcon }) && emojiIcon !== channel?.emojiIcon) {
    throw refuse('invalid', 'This icon belongs to another channel', 'emojiIcon');
  }
}

/** A conversation is named by its two people, so that a second one is never made. */
const findDirect = ({ db, me }: Context, recipientId: string): ChatChannel | undefined =>
  db.ChatChannel.find({ channelType: 'DIRECT', displayName: directName(me.id, recipientId) });
/**
 * Sorting makes the name the same from both sides: u2 with u1 and u1 with u2 both give u1:u2.
 * Without it each person could start a conversation of their own.
 */
const directName = (a: string, b: string) => [a, b].sort().join(':');

function startDirect(context: Context, recipientId: string, emojiIcon: string | null): ChatChannel {
  const present = findDirect(context, recipientId);
  if (present) return present;
  const { me } = context;
  const displayName = directName(me.id, recipientId);
  const channel = addChannel(context, { channelType: 'DIRECT', displayName, emojiIcon, creatorId: me.id });
  // The set matters for a conversation with oneself, where both ids are equal and only one
  // membership is wanted.
  for (const id of new Set([me.id, recipientId])) addChannelMember(context, channel, id);
  return channel;
}

function fits(context: Context, { channelType, nameContains, joined, archived }: ChannelFilter) {
  const wanted = nameContains?.trim().toLowerCase();
  // Archived channels stay out unless the filter asks for them, and then only archived ones pass.
  // A missing type or name sets no condition.
  return (channel: ChatChannel): boolean =>
    (!channelType || channel.channelType === channelType) &&
    (!wanted || channel.displayName.toLowerCase().includes(wanted)) &&
    Boolean(membershipIn(context, channel.id)) === joined &&
    Boolean(channel.archivedAt) === (archived ?? false);
}

/** Who hears what happens in a channel: its members, while they look at it. */
export const hearsChannel = ({ channelId }: { channelId: string }, id: string, context: Context) =>
  id === channelId && Boolean(membershipIn(context, channelId));

/** The channels, and who belongs to them. */
export const channelRules = defineRules({
  types: {
    ChatChannel: {
      currentMember: (channel, context) => membershipIn(context, channel.id),
      members(channel, { db, me }, { limit }: { limit?: number }) {
        const members = db.ChannelMember.list({ chatChannelId: channel.id }).filter(({ userId }) =>
          isMember({ db }, userId),
        );
        // The other person of a conversation has to be among the first.
        if (channel.channelType === 'DIRECT') {
          // The caller gets the key 1 and anybody else 0, which puts the caller last. With a limit
          // of 1 the list then holds just the other person.
          members.sort((a, b) => Number(a.userId === me.id) - Number(b.userId === me.id));
        }
        // Testing the type keeps a limit of 0 meaningful: it gives an empty list, not all members.
        return typeof limit === 'number' ? members.slice(0, limit) : members;
      },
    },
  },
  queries: {
    channelsMembers(_, context) {
      const { db, me } = context;
      // Called for its effect alone, before the memberships are read; its result is not used.
      inboxOf(context, me.id);
      // A channel without messages is placed by the time at which the caller's membership was
      // created.
      const latest = ({ chatChannelId, createdAt }: ChannelMember) =>
        db.ChatChannel.get(chatChannelId)?.lastMessageAt ?? createdAt;
      return db.ChannelMember.list({ userId: me.id })
        .filter(({ chatChannelId }) => db.ChatChannel.get(chatChannelId)?.archivedAt === null)
        .sort((a, b) => latest(b).localeCompare(latest(a)));
    },
    // The caller's id is part of the search, so the membership of somebody else is not found even
    // when its id is known.
    channelMember: ({ id }, { db, me }) => db.ChannelMember.find({ id, userId: me.id }),
    channels({ filter, ...paging }, context) {
      // Without a filter everything passes, archived channels included.
      const matches = filter ? alternatives(filter, (each) => fits(context, each)) : () => true;
      // Direct conversations and inboxes are never listed here, whatever the filter says.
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
      // Answers with the caller's membership, not with the channel, and does not start a
      // conversation that is missing.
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
  },
  mutations: {
    createChannel({ channelType, displayName, purpose, color, emojiIcon, memberIds }, context) {
      const { db, me } = context;
      // The caller is taken out because they are added separately, as ADMIN in a channel or as one
      // of the two in a conversation.
      const people = [...new Set(memberIds ?? [])].filter((id) => id !== me.id);
      if (people.some((id) => !isMember(context, id))) throw refuse('record_not_found');
      checkIcon(emojiIcon);
      if (channelType === 'INBOX') throw refuse('invalid_action');
      if (channelType === 'DIRECT') {
        if (people.length > 1) throw refuse('invalid_action');
        // With nobody else named, this becomes a conversation with oneself. If the conversation
        // exists, startDirect returns it and the icon is ignored.
        return startDirect(context, people[0] ?? me.id, emojiIcon || null);
      }
      if (!displayName) throw refuse('invalid', 'Name is missing', 'displayName');
      const channel = addChannel(context, {
        creatorId: me.id,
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
      // Null counts as a change, only undefined does not. A request with just userIds needs the
      // right to invite; the same request with a purpose of null needs the right to update.
      const { channel, member: own } = demand(context, channelId, onlyPeople ? 'invite' : 'update');
      if (displayName !== undefined && !displayName) {
        throw refuse('invalid', 'Name is missing', 'displayName');
      }
      if (channelType === 'DIRECT' || channelType === 'INBOX') throw refuse('invalid_action');
      checkIcon(emojiIcon, channel);
      // A fixed channel keeps its icon and type whatever was sent, since the icon is what makes it
      // fixed. Name, purpose and color can still change.
      db.ChatChannel.update(channel, {
        displayName,
        purpose: purpose === undefined ? undefined : purpose || null,
        color: color ?? undefined,
        emojiIcon: isFixedChannel(channel) ? undefined : (emojiIcon ?? undefined),
        channelType: isFixedChannel(channel) ? undefined : (channelType ?? undefined),
      });
      if (userIds && !isFixedChannel(channel)) {
        if (userIds.some((id) => !isMember(context, id))) throw refuse('record_not_found');
        const leads = may.chatChannel(own, 'update');
        // Take a channel with me, u2 and u3, and a list of u2 and u4. Somebody who may update it
        // removes u3 and adds u4; somebody who may only invite just adds u4. Callers never remove
        // themselves this way.
        for (const member of leads ? db.ChannelMember.list({ chatChannelId: channelId }) : []) {
          if (member.userId !== me.id && !userIds.includes(member.userId)) db.ChannelMember.remove(member);
        }
        // This also runs for people who are already in, so it relies on addChannelMember coping
        // with them.
        for (const id of userIds) addChannelMember(context, channel, id);
      }
      publish('channelUpdated', { chatChannel: channel });
      return channel;
    },
    updateChannelMember({ channelMemberId, role, notification, muted }, context) {
      const { db, me, publish } = context;
      const member = db.ChannelMember.get(channelMemberId);
      if (!member) throw refuse('record_not_found');
      // Changing a role needs the right to update the channel, even for one's own row. Without a
      // role, only one's own row can be reached.
      if (role) demand(context, member.chatChannelId, 'update');
      else if (member.userId !== me.id) throw refuse('record_not_found');
      // Notification settings belong to the person. Not even somebody who may change their role
      // can set them.
      if (member.userId !== me.id && (notification || typeof muted === 'boolean'))
        throw refuse('not_authorized');
      // notifyProps is replaced as a whole, so a value that was not sent is copied from the old
      // one. Because of the ?? operator, a muted value of false is stored and not taken for
      // missing.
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
      // An archived channel is in nobody's inbox, so nobody may be following it.
      for (const chatChannelMember of context.db.ChannelMember.list({ chatChannelId: channelId })) {
        context.publish('channelMemberAdded', { chatChannelMember });
      }
      return channel;
    },
    joinChannel({ channelId }, context) {
      const channel = findChannel(context, channelId);
      // Private channels need an invitation: outsiders are already refused by findChannel, and
      // members are refused here.
      if (channel.channelType !== 'OPEN' || channel.archivedAt) throw refuse('invalid_action');
      return addChannelMember(context, channel, context.me.id);
    },
    leaveChannel({ channelId }, context) {
      const { member } = demand(context, channelId, 'leave');
      context.db.ChannelMember.remove(member);
      return member;
    },
    inviteToChannel({ channelId, userIds }, context) {
      const { channel } = demand(context, channelId, 'invite');
      if (channel.archivedAt) throw refuse('invalid_action');
      if (userIds.some((id) => !isMember(context, id))) throw refuse('record_not_found');
      for (const id of userIds) addChannelMember(context, channel, id);
      context.publish('channelUpdated', { chatChannel: channel });
      return channel;
    },
  },
  subscriptions: {
    channelUpdated: (args, { chatChannel }, context) => hearsChannel(args, chatChannel.id, context),
    // Goes only to the person who was added. Looking the row up again drops the event if the
    // membership has been removed in the meantime.
    channelMemberAdded: (_, { chatChannelMember }, { db, me }) =>
      chatChannelMember.userId === me.id && Boolean(db.ChannelMember.get(chatChannelMember.id)),
    channelMemberUpdated: ({ chatChannelMemberId }, { chatChannelMember }, { me }) =>
      chatChannelMember.id === chatChannelMemberId && chatChannelMember.userId === me.id,
  },
});
