/*
 * Keeps documents that people read and, where asked, acknowledge. The right to read is decided in
 * `canRead`, which the query, the mutations and the comments share. An answer goes from its
 * mutation to `answer`, which loads the document through `readable` and stores the new list that
 * `answered` builds. On its way out the list passes through `shownAnswers`, which cuts it down to
 * what the asker may see.
 */
import { type Context, defineRules, newId, refuse } from '#server/core';
import type { Row } from '#server/records';
import { allowComments } from './comments';
import { isMember } from './members';

/**
 * An entry exists from the moment somebody is asked; `acknowledgedAt` stays null until they
 * answer.
 */
export interface Acknowledgement {
  id: string;
  userId: string;
  acknowledgedAt: string | null;
  createdAt: string;
}

interface Document extends Row {
  name: string;
  state: 'DRAFT' | 'EXPIRED' | 'PUBLISHED';
  archived: boolean;
  assignmentType: 'PERSONAL' | 'TEAM';
  creatorId: string;
  /** Whom a personal document is for. */
  readerIds: string[];
  acknowledgementRequired: boolean;
  acknowledgements: Acknowledgement[];
  /** Keys of the file storage; the first is the document itself. */
  documentAttachments: { id: string; attachment: string }[];
}

/**
 * Merges the table into the shared record types, which gives `db.Document` its type.
 */
declare module '#server/records' {
  interface Tables {
    Document: Document;
  }
}

/** One entry for each reader who is asked; those who have answered keep theirs. */
export const askedReaders = (
  userIds: Iterable<string>,
  now: string,
  present: readonly Acknowledgement[] = [],
): Acknowledgement[] => [
  ...present,
  ...[...new Set(userIds)]
    .filter((userId) => !present.some((entry) => entry.userId === userId))
    .map((userId) => ({ id: newId(), userId, acknowledgedAt: null, createdAt: now })),
];

/** All answers for who may see the result; everybody else gets their own. Whoever has left is not waited for. */
export function shownAnswers(
  {
    acknowledgementRequired,
    acknowledgements,
  }: Pick<Document, 'acknowledgementRequired' | 'acknowledgements'>,
  context: Context,
  seesResult: boolean,
  isReader = (userId: string) => isMember(context, userId),
): Acknowledgement[] | null {
  // Null says that nobody is asked, unlike an empty list, which says that there is no answer to
  // show.
  if (!acknowledgementRequired) return null;
  // For those who see the result, an answer once given stays even when its reader has left; only
  // open entries of former readers are dropped.
  return acknowledgements.filter(({ userId, acknowledgedAt }) =>
    seesResult ? acknowledgedAt || isReader(userId) : userId === context.me.id,
  );
}

/** Sets or clears the answer of one reader, who must have been asked. */
export function answered(
  entries: readonly Acknowledgement[],
  userId: string,
  acknowledgedAt: string | null,
): Acknowledgement[] {
  // Nobody can add themselves by answering: without an entry the request is refused.
  if (!entries.some((entry) => entry.userId === userId)) throw refuse('not_authorized');
  // An entry changes only when it goes from open to answered or back. Acknowledging at 9:00 and
  // again at 10:00 keeps 9:00.
  return entries.map((entry) =>
    entry.userId === userId && Boolean(entry.acknowledgedAt) !== Boolean(acknowledgedAt)
      ? { ...entry, acknowledgedAt }
      : entry,
  );
}

/**
 * Whoever may update the document also reads drafts and archived ones. For others an expired
 * document stays readable, as only the draft state is shut out.
 */
const canRead = ({ me, may }: Context, document: Document): boolean =>
  may.document(document, 'update') ||
  (document.state !== 'DRAFT' &&
    !document.archived &&
    (document.assignmentType === 'TEAM' || document.readerIds.includes(me.id)));

/**
 * A document that exists but may not be read is refused just like one that doesn't exist.
 */
function readable(context: Context, id: string): Document {
  const document = context.db.Document.get(id);
  if (!document || !canRead(context, document)) throw refuse('record_not_found');
  return document;
}

function answer(context: Context, id: string, acknowledgedAt: string | null): Document {
  const document = readable(context, id);
  return context.db.Document.update(document, {
    acknowledgements: answered(document.acknowledgements, context.me.id, acknowledgedAt),
  });
}

allowComments('DOCUMENT', (id, context) => {
  const document = context.db.Document.get(id);
  return Boolean(document && canRead(context, document));
});

export const documentRules = defineRules({
  types: {
    DocumentAttachment: {
      attachment: ({ attachment }, { company }) => company.files.url(attachment),
    },
    Document: {
      acknowledgements: (document, context) =>
        shownAnswers(document, context, context.may.document(document, 'viewAcknowlegementsResult')),
    },
  },
  queries: {
    document({ id }, context) {
      const document = context.db.Document.get(id);
      return document && canRead(context, document) ? document : null;
    },
  },
  mutations: {
    acknowledgeDocument: ({ documentId }, context) => answer(context, documentId, context.now()),
    unacknowledgeDocument: ({ documentId }, context) => answer(context, documentId, null),
    destroyDocument({ documentId }, context) {
      const document = readable(context, documentId);
      // Comes after `readable`, so `not found` takes precedence over a missing right to destroy.
      context.must.document(document, 'destroy');
      context.db.Document.remove(document);
      return document;
    },
  },
});
