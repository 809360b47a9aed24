/*
 * Keeps who belongs to a message board and in which role, with one member row for each pair of
 * board and user that `addBoardMember` handles.
 */
import type { WorkspaceContext } from '#server/core';
import type { Row, User } from '#server/records';

export interface MessageBoard extends Row {
  name: string;
  description: string | null;
  shareWithNewHires: boolean;
  pinned: boolean;
}

interface MessageBoardsMember extends Row {
  boardId: string;
  userId: string;
  role: 'ADMIN' | 'READ' | 'WRITE';
}

declare module '#server/records' {
  interface Tables {
    MessageBoard: MessageBoard;
    MessageBoardsMember: MessageBoardsMember;
  }
}

/**
 * Someone who is already a member gets `role` in place of their old one, so a call without a role
 * turns an ADMIN into READ.
 */
export function addBoardMember(
  { db }: Pick<WorkspaceContext, 'db'>,
  boardId: string,
  userId: string,
  role: MessageBoardsMember['role'] = 'READ',
): MessageBoardsMember {
  const present = db.MessageBoardsMember.find({ boardId, userId });
  return present
    ? db.MessageBoardsMember.update(present, { role })
    : db.MessageBoardsMember.add({ boardId, userId, role });
}

/** Lets somebody new read the boards that are meant for later colleagues too. */
export function joinSharedBoards(context: WorkspaceContext, user: User): void {
  for (const board of context.db.MessageBoard.list({ shareWithNewHires: true })) {
    // Members are skipped, as the default role would otherwise overwrite their ADMIN or WRITE with
    // READ.
    if (!context.db.MessageBoardsMember.find({ boardId: board.id, userId: user.id })) {
      addBoardMember(context, board.id, user.id);
    }
  }
}
