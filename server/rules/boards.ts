/*
 * Serves message boards and their posts: who sees them, who may change them and who is told about
 * them. To edit or destroy a record, a mutation first looks it up through findBoard or findPost,
 * which check visibility, and then asks context.must for the right. Posts hold the state that the
 * rest shares: readers for who has viewed, notifyUserIds for who is told, acknowledgements for who
 * is asked to confirm. Creating or updating a post stores it first and then hands it to announce,
 * which reads the stored record. The comment hooks rely on the same visibility helpers.
 */
import { type Context, defineRules, page, refuse } from '#server/core';
import type { Row } from '#server/records';
import { rightsOf } from '#server/rights';
import type { MessageBoardFilter, MessageBoardPostFilter } from '#server/schema.generated';
import { allowComments, onComment } from './comments';
import { type Acknowledgement, answered, askedReaders, shownAnswers } from './documents';
import { alternatives, hasId, hasState } from './filters';
import { activeMembers, isMember } from './members';
import { notify } from './messages';
import { addBoardMember, type MessageBoard } from './sharedBoards';

interface MessageBoardCategory extends Row {
  messageBoardId: string;
  name: string;
}

interface MessageBoardPost extends Row {
  boardId: string;
  authorId: string;
  title: string;
  /** Kept as it was sent: an object, or JSON text. */
  blocks: unknown;
  state: 'ARCHIVED' | 'DRAFT' | 'PUBLISHED';
  categoryId: string | null;
  acknowledgementRequired: boolean;
  acknowledgements: Acknowledgement[];
  /**
   * Replaced as a whole on each update, after withAccess has dropped whoever cannot open the
   * board. Comparing it with a new list shows who was added.
   */
  notifyUserIds: string[];
  pinnedAt: string | null;
  /** Who has viewed it, and when. */
  readers: Record<string, string>;
}

/**
 * Declaration merging adds both record types to the shared Tables interface. It has no effect at
 * run time.
 */
declare module '#server/records' {
  interface Tables {
    MessageBoardCategory: MessageBoardCategory;
    MessageBoardPost: MessageBoardPost;
  }
}

/**
 * Gives the ids just as the member rows hold them. A row can name somebody for whom isMember is
 * false, so callers that need present people filter again.
 */
const memberIds = ({ db }: Pick<Context, 'db'>, boardId: string) =>
  db.MessageBoardsMember.list({ boardId }).map(({ userId }) => userId);

/**
 * Holders of Company_Manage see a board without having a member row in it. Counting rows alone
 * therefore does not tell who can open it.
 */
const seesBoard = (context: Context, board: MessageBoard): boolean =>
  context.may.general('Company_Manage') || memberIds(context, board.id).includes(context.me.id);

/** Those of some people who can open a board. The application's picker offers the whole company. */
function withAccess(context: Context, boardId: string, userIds: readonly string[]): string[] {
  const members = new Set(memberIds(context, boardId));
  const isOwner = (id: string) => {
    const me = context.db.User.get(id);
    // Rights are worked out from a context, so the person in question takes the place of the
    // caller in a copy of it. With the plain context this would test the caller's own rights for
    // each id.
    return !!me && rightsOf({ ...context, me }).general('Company_Manage');
  };
  // Keeps the order and any duplicates of the input. For a, b and c, where a has a member row, b
  // only has Company_Manage and c has neither, the result is a and b. The rights are worked out
  // only for people without a row.
  return userIds.filter((id) => isMember(context, id) && (members.has(id) || isOwner(id)));
}

function findBoard(context: Context, id: string | null | undefined): MessageBoard {
  const board = context.db.MessageBoard.get(id);
  // An unseen board gets the same refusal as an absent one, so the answer does not reveal that a
  // hidden board exists.
  if (!board || !seesBoard(context, board)) throw refuse('record_not_found');
  return board;
}

function seesPost(context: Context, post: MessageBoardPost): boolean {
  const board = context.db.MessageBoard.get(post.boardId);
  // A post is never more visible than its board, and one whose board cannot be found is seen by
  // nobody.
  if (!board || !seesBoard(context, board)) return false;
  // Drafts and archived posts are left to those who may update them. Other readers of the board do
  // not find them, not even by id.
  return post.state === 'PUBLISHED' || context.may.messageBoardPost(post, board, 'update');
}

function findPost(context: Context, id: string): MessageBoardPost {
  const post = context.db.MessageBoardPost.get(id);
  if (!post || !seesPost(context, post)) throw refuse('record_not_found');
  return post;
}

/**
 * Only published posts can be unread, so a draft or an archived post never adds to a count. An
 * author is entered in readers on creation, which keeps their own post from being unread to them.
 */
const isUnread = ({ me }: Context, post: MessageBoardPost): boolean =>
  post.state === 'PUBLISHED' && !post.readers[me.id];

function fits(context: Context, filter: MessageBoardPostFilter): (post: MessageBoardPost) => boolean {
  const { authorIds, messageBoardIds, categories, postStates, viewedPost, pinnedPost } = filter;
  // All conditions must hold together. The two flags are tested with typeof because false is a
  // real choice and only a missing value means no condition. With viewedPost true a post passes
  // when isUnread is false, so a draft that was asked for counts as viewed.
  return (post) =>
    hasId(authorIds, post.authorId) &&
    hasId(messageBoardIds, post.boardId) &&
    hasState(categories, post.categoryId) &&
    // A list doesn't show a post's state, so drafts only come when asked for.
    (postStates?.length ? postStates : ['PUBLISHED']).includes(post.state) &&
    (typeof viewedPost !== 'boolean' || isUnread(context, post) !== viewedPost) &&
    (typeof pinnedPost !== 'boolean' || Boolean(post.pinnedAt) === pinnedPost);
}

/** Tells the chosen readers of a post and, where it asks for that, waits for their confirmation. */
function announce(context: Context, post: MessageBoardPost, userIds: readonly string[]): void {
  const { db, me, now } = context;
  if (post.acknowledgementRequired) {
    // Authors are not asked to confirm their own post.
    const asked = userIds.filter((id) => id !== post.authorId);
    db.MessageBoardPost.update(post, { acknowledgements: askedReaders(asked, now(), post.acknowledgements) });
  }
  // This comes after the acknowledgements are stored, so a draft already records whom it asks,
  // while the notice waits for publication. Turning the two steps round would leave drafts without
  // that record.
  if (post.state !== 'PUBLISHED') return;
  notify(context, userIds, {
    title: post.title,
    text: post.acknowledgementRequired
      ? `${me.name} asks you to read and confirm this message.`
      : `${me.name} posted a new message.`,
    path: `message_board_posts/${post.id}`,
    by: me.id,
  });
}

function checkCategory({ db }: Context, categoryId: string | null | undefined, boardId: string): void {
  // No category is fine. The optional chaining makes an unknown category compare as undefined, so
  // it is refused just like a category of another board.
  if (categoryId && db.MessageBoardCategory.get(categoryId)?.messageBoardId !== boardId) {
    throw refuse('record_not_found');
  }
}

// Ties comments to the visibility of the post: on a draft the check passes only for those who may
// update it.
allowComments('MESSAGE_BOARD_POST', (id, context) => {
  const post = context.db.MessageBoardPost.get(id);
  return Boolean(post && seesPost(context, post));
});
onComment('MESSAGE_BOARD_POST', (comment, context) => {
  const post = context.db.MessageBoardPost.get(comment.commentableId);
  if (!post) return;
  // The list holds one person, so withAccess gives back either the author or nobody. Authors who
  // can no longer open the board therefore hear nothing of new comments.
  notify(context, withAccess(context, post.boardId, [post.authorId]), {
    title: post.title,
    text: `${context.me.name}: ${comment.content}`,
    path: `message_board_posts/${post.id}`,
    by: context.me.id,
  });
});

export const boardRules = defineRules({
  types: {
    MessageBoard: {
      // Rows of people who are no longer members of the company are hidden here, not removed.
      messageBoardsMembers: (board, { db }) =>
        db.MessageBoardsMember.list({ boardId: board.id }).filter(({ userId }) => isMember({ db }, userId)),
      categories: (board, { db }) => db.MessageBoardCategory.list({ messageBoardId: board.id }),
      unreadMessagesCount: (board, context) =>
        context.db.MessageBoardPost.list({ boardId: board.id }).filter((post) => isUnread(context, post))
          .length,
    },
    MessageBoardPost: {
      readAt: ({ readers }, { me }) => readers[me.id] ?? null,
      commentsCount: (post, { db }) =>
        db.Comment.list({ commentableType: 'MESSAGE_BOARD_POST', commentableId: post.id }).length,
      acknowledgements(post, context) {
        // The cast takes for granted that a post has a board. That holds as long as
        // destroyMessageBoard removes the posts together with their board.
        const board = context.db.MessageBoard.get(post.boardId) as MessageBoard;
        return shownAnswers(
          post,
          context,
          context.may.messageBoardPost(post, board, 'viewAcknowlegementsResult'),
          (userId) => withAccess(context, board.id, [userId]).length > 0,
        );
      },
    },
  },
  queries: {
    messageBoards({ filter }, context) {
      const matches =
        ({ memberIds: people, pinnedBoard }: MessageBoardFilter) =>
        (board: MessageBoard) =>
          (!people || memberIds(context, board.id).some((id) => people.includes(id))) &&
          (typeof pinnedBoard !== 'boolean' || board.pinned === pinnedBoard);
      // Visibility is tested outside the alternatives, so no combination of filters can bring up a
      // board that the caller does not see.
      return context.db.MessageBoard.list(alternatives(filter ?? {}, matches)).filter((board) =>
        seesBoard(context, board),
      );
    },
    messageBoard({ id }, context) {
      const board = context.db.MessageBoard.get(id);
      // A query answers null for an absent or unseen board, where the mutations refuse through
      // findBoard.
      return board && seesBoard(context, board) ? board : null;
    },
    messageBoardPosts({ filter, ...paging }, context) {
      // Unread ones would be counted, though nobody could open them.
      if (context.workspace.settings.disabledFeatures.includes('MESSAGE_BOARD')) return page([], paging);
      const posts = context.db.MessageBoardPost.list(
        alternatives(filter ?? {}, (each) => fits(context, each)),
      ).filter((post) => seesPost(context, post));
      return page(
        posts.sort((a, b) => b.createdAt.localeCompare(a.createdAt)),
        paging,
      );
    },
    messageBoardPost({ id }, context) {
      const post = context.db.MessageBoardPost.get(id);
      return post && seesPost(context, post) ? post : null;
    },
  },
  mutations: {
    createMessageBoard(input, context) {
      const { db, me, must } = context;
      must.messageBoard(undefined, 'create');
      if (!input.name) throw refuse('invalid', 'Name is missing', 'name');
      const board = db.MessageBoard.add({
        name: input.name,
        description: input.description || null,
        shareWithNewHires: input.shareWithNewHires ?? false,
        pinned: false,
      });
      // allUsersAccessed wins over memberIds, and it takes in those who are active now; it is not
      // kept as a setting of the board.
      const readers = input.allUsersAccessed
        ? activeMembers(db).map(({ id }) => id)
        : (input.memberIds ?? []);
      if (readers.some((id) => !isMember(context, id))) throw refuse('record_not_found');
      // The set drops ids that were sent twice. The creator follows separately as ADMIN, whether
      // or not memberIds names them.
      for (const id of new Set(readers)) addBoardMember(context, board.id, id);
      addBoardMember(context, board.id, me.id, 'ADMIN');
      return board;
    },
    updateMessageBoard(input, context) {
      const { db, must } = context;
      const board = findBoard(context, input.messageBoardId);
      must.messageBoard(board, 'update');
      // A name that was not sent is left alone, but an empty one is refused.
      if (input.name !== undefined && !input.name) throw refuse('invalid', 'Name is missing', 'name');
      // The description has three cases: undefined when it was not sent, null when it was sent
      // empty, and otherwise the new text.
      db.MessageBoard.update(board, {
        name: input.name,
        description: input.description === undefined ? undefined : input.description || null,
        shareWithNewHires: input.shareWithNewHires ?? undefined,
      });
      // This list only adds people. Leaving somebody out of memberIds does not take them off the
      // board; that needs an entry with _destroy below.
      const added = input.allUsersAccessed ? activeMembers(db).map(({ id }) => id) : (input.memberIds ?? []);
      for (const id of added) {
        if (!isMember(context, id)) throw refuse('record_not_found');
        // Membership is read again on each turn, so people added earlier in the loop count as
        // present and an id sent twice is not added twice.
        if (!memberIds(context, board.id).includes(id)) addBoardMember(context, board.id, id);
      }
      for (const { messageBoardsMemberId, userId, role, _destroy } of input.messageBoardsMembers ?? []) {
        // Somebody else may have taken the person out, or let them in again, in the meantime. Whoever is out stays out.
        const entry =
          db.MessageBoardsMember.find({ boardId: board.id, id: messageBoardsMemberId ?? '' }) ??
          db.MessageBoardsMember.find({ boardId: board.id, userId: userId ?? '' });
        // The lookup by person helps when a row was replaced. If row m1 of user u1 is gone and u1
        // is back as m7, a request naming both still reaches m7. Removing somebody who is already
        // out is no error.
        if (_destroy) {
          if (entry) db.MessageBoardsMember.remove(entry);
        } else if (entry) {
          db.MessageBoardsMember.update(entry, { role });
        } else if (!messageBoardsMemberId) {
          // Only an entry without a row id gets here, which means a new person. One whose row id
          // leads nowhere falls through all branches and changes nothing.
          if (!userId || !isMember(context, userId)) throw refuse('record_not_found');
          addBoardMember(context, board.id, userId, role);
        }
      }
      return board;
    },
    destroyMessageBoard({ messageBoardId }, context) {
      const { db, must } = context;
      const board = findBoard(context, messageBoardId);
      must.messageBoard(board, 'destroy');
      // The answer is a copy made before the rows go. Its lists and count are set by hand, as they
      // describe a board that no longer has any members or posts.
      const answer = { ...board, messageBoardsMembers: [], categories: [], unreadMessagesCount: 0 };
      // Posts and member rows go before the board itself. A post left behind would break the cast
      // in the acknowledgements field.
      for (const post of db.MessageBoardPost.list({ boardId: board.id })) db.MessageBoardPost.remove(post);
      for (const entry of db.MessageBoardsMember.list({ boardId: board.id }))
        db.MessageBoardsMember.remove(entry);
      db.MessageBoard.remove(board);
      return answer;
    },
    createMessageBoardPost(input, context) {
      const { db, me, must, now } = context;
      const board = findBoard(context, input.messageBoardId);
      // There is no post yet, so the right to create is judged from the board alone.
      must.messageBoardPost(undefined, board, 'create');
      if (!input.title) throw refuse('invalid', 'Title is missing', 'title');
      checkCategory(context, input.categoryId, board.id);
      const readers = memberIds(context, board.id);
      const chosen = input.notifyAllMembers ? readers : (input.notifyUserIds ?? []);
      if (chosen.some((id) => !isMember(context, id))) throw refuse('record_not_found');
      // Two different outcomes: a person outside the company makes the whole request fail above,
      // while a colleague who cannot open the board is silently dropped here.
      const notified = withAccess(context, board.id, chosen);
      // Acknowledgements start empty because announce fills them in. The author is entered as a
      // reader at once.
      const post = db.MessageBoardPost.add({
        boardId: board.id,
        authorId: me.id,
        title: input.title,
        blocks: input.blocks ?? null,
        state: input.saveAsDraft ? 'DRAFT' : 'PUBLISHED',
        categoryId: input.categoryId ?? null,
        acknowledgementRequired: input.acknowledgementRequired ?? false,
        acknowledgements: [],
        notifyUserIds: [...notified],
        pinnedAt: input.pinnedAt ?? null,
        readers: { [me.id]: now() },
      });
      // Needs the stored post, since announce updates it and puts its id into the path of the
      // notice.
      announce(context, post, notified);
      return post;
    },
    updateMessageBoardPost(input, context) {
      const { db, must } = context;
      const post = findPost(context, input.messageBoardPostId);
      must.messageBoardPost(post, findBoard(context, post.boardId), 'update');
      // Moving a post takes two rights: to update it where it is, and to create posts on the
      // target board. The target must also be visible to the caller.
      const board = findBoard(context, input.messageBoardId ?? post.boardId);
      if (board.id !== post.boardId) must.messageBoardPost(undefined, board, 'create');
      if (input.title !== undefined && !input.title) throw refuse('invalid', 'Title is missing', 'title');
      checkCategory(context, input.categoryId, board.id);
      const chosen = input.notifyAllMembers ? memberIds(context, board.id) : input.notifyUserIds;
      // A subscriber who has left the company since is sent back with the others, and only drops out.
      const isNew = (id: string) => !post.notifyUserIds.includes(id);
      if (chosen?.some((id) => isNew(id) && !isMember(context, id))) throw refuse('record_not_found');
      // When no list was sent, the present subscribers are checked again, now against the target
      // board. Moving a post thus drops those who cannot open the new board.
      const notified = withAccess(context, board.id, chosen ?? post.notifyUserIds).filter((id) =>
        isMember(context, id),
      );
      // Has to be worked out before the update below. isNew reads notifyUserIds from the post, and
      // once the new list is stored nobody would count as new.
      const added = notified.filter(isNew);
      // Publishing needs an explicit saveAsDraft of false, so a draft edited without that field
      // stays a draft. Nothing here turns a published post back into a draft.
      const published = post.state === 'DRAFT' && input.saveAsDraft === false;
      const asksNow = input.acknowledgementRequired === true && !post.acknowledgementRequired;
      db.MessageBoardPost.update(post, {
        boardId: board.id,
        title: input.title ?? undefined,
        blocks: input.blocks ?? undefined,
        categoryId: input.categoryId,
        acknowledgementRequired: input.acknowledgementRequired ?? undefined,
        notifyUserIds: notified,
        // An answer that was given stays; nobody is waited for who is no longer asked.
        acknowledgements: post.acknowledgements.filter(
          ({ userId, acknowledgedAt }) => acknowledgedAt || notified.includes(userId),
        ),
        pinnedAt: input.pinnedAt,
        state: published ? 'PUBLISHED' : undefined,
      });
      // Relies on the update changing the record in place, as announce reads the new state from
      // it. If u3 joins u1 and u2 on a published post, only u3 is told. If the same edit publishes
      // a draft or starts to ask for confirmation, all three are.
      announce(context, post, published || asksNow ? post.notifyUserIds : added);
      return post;
    },
    viewMessageBoardPost({ messageBoardPostId }, context) {
      const { db, me, now } = context;
      const post = findPost(context, messageBoardPostId);
      // The first viewing counts; opening the post again does not move its time.
      if (post.readers[me.id]) return post;
      // The spread keeps the entries of other readers, since the whole record of readers is
      // replaced.
      return db.MessageBoardPost.update(post, { readers: { ...post.readers, [me.id]: now() } });
    },
    confirmMessageBoardPost: ({ messageBoardPostId }, context) =>
      confirm(context, messageBoardPostId, context.now()),
    unconfirmMessageBoardPost: ({ messageBoardPostId }, context) =>
      confirm(context, messageBoardPostId, null),
    destroyMessageBoardPost({ messageBoardPostId }, context) {
      const { db, must } = context;
      const post = findPost(context, messageBoardPostId);
      must.messageBoardPost(post, findBoard(context, post.boardId), 'destroy');
      db.MessageBoardPost.remove(post);
      return post;
    },
  },
});

/**
 * Both mutations share this: a time confirms, and null takes the confirmation back. The id always
 * comes from the context, so people answer only for themselves, and findPost requires that they
 * can see the post.
 */
function confirm(context: Context, id: string, acknowledgedAt: string | null): MessageBoardPost {
  const post = findPost(context, id);
  return context.db.MessageBoardPost.update(post, {
    acknowledgements: answered(post.acknowledgements, context.me.id, acknowledgedAt),
  });
}
