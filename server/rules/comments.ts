import { type Context, defineRules, page, refuse } from '#server/core';
import type { Row, User } from '#server/records';

type CommentableType = 'CLIENT' | 'DOCUMENT' | 'LEAVE_REQUEST' | 'MESSAGE_BOARD_POST' | 'TASK' | 'TIMESHEET';

interface Comment extends Row {
  commentableType: CommentableType;
  commentableId: string;
  authorId: string;
  content: string;
  /** The comment records an action rather than a person's words. */
  systemGenerated: boolean;
  data: { field: string; before: string; after: string }[] | null;
  /** Keys of the file storage. */
  attachments: string[];
  /** The author's key for it: sent again under that key, it is not stored twice. */
  clientMutationId?: string | null;
}

declare module '#server/records' {
  interface Tables {
    Comment: Comment;
  }
}

/** Whether somebody may read and write the comments of a record; each domain says so for its own. */
type Reads = (id: string, context: Context) => boolean;
const readers = new Map<CommentableType, Reads>();

export function allowComments(type: CommentableType, reads: Reads): void {
  readers.set(type, reads);
}

/** Called after a person's comment, to tell those concerned. */
type Reacts = (comment: Comment, context: Context) => void;
const reactions = new Map<CommentableType, Reacts>();

export function onComment(type: CommentableType, reacts: Reacts): void {
  reactions.set(type, reacts);
}

const mayRead = (type: CommentableType, id: string, context: Context) =>
  readers.get(type)?.(id, context) ?? false;

/** Records what was done with a record, with the values before and after where something changed. */
export function addSystemComment(
  { db, me }: { db: Context['db']; me: Pick<User, 'id'> },
  commentableType: CommentableType,
  commentableId: string,
  content: string,
  data: Comment['data'] = null,
): Comment {
  return db.Comment.add({
    commentableType,
    commentableId,
    authorId: me.id,
    content,
    systemGenerated: true,
    data,
    attachments: [],
  });
}

allowComments('CLIENT', (id, { db }) => Boolean(db.Client.get(id)));

export const commentRules = defineRules({
  queries: {
    comments({ commentableType, commentableId, ...paging }, context) {
      if (!mayRead(commentableType, commentableId, context)) return page<Comment>([], paging);
      const comments = context.db.Comment.list({ commentableType, commentableId });
      return page(
        comments.sort((a, b) => a.createdAt.localeCompare(b.createdAt)),
        paging,
      );
    },
  },
  mutations: {
    createComment({ content, commentableType, commentableId, attachments, clientMutationId }, context) {
      if (!mayRead(commentableType, commentableId, context)) throw refuse('record_not_found');
      const stored =
        clientMutationId &&
        context.db.Comment.find({ commentableId, authorId: context.me.id, clientMutationId });
      if (stored) return stored;
      const keys = (attachments ?? []).flatMap(({ attachmentKey }) => attachmentKey ?? []);
      if (!content.trim() && keys.length === 0) throw refuse('invalid', 'The comment is empty', 'content');
      const comment = context.db.Comment.add({
        commentableType,
        commentableId,
        authorId: context.me.id,
        content,
        systemGenerated: false,
        data: null,
        attachments: keys,
        clientMutationId,
      });
      reactions.get(commentableType)?.(comment, context);
      return comment;
    },
  },
});
