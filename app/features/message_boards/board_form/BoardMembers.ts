import type { FullMessageBoard } from '#/graphql/fragments/boards.generated';
import type { User } from '#/graphql/fragments/users.generated';

type Stored = NonNullable<FullMessageBoard['messageBoardsMembers']>[number];

/** Without an `id` until the person has a membership. A role that this version doesn't know goes back as it came. */
export type Member = { id?: string; user: User; role: Stored['role'] };

/** Whoever is still chosen keeps their place and role; newcomers follow as readers. */
function choose(members: readonly Member[], chosen: readonly User[]): Member[] {
  const chosenIds = new Set(chosen.map(({ id }) => id));
  const present = new Set(members.map(({ user }) => user.id));
  return [
    ...members.filter(({ user }) => chosenIds.has(user.id)),
    ...chosen.filter(({ id }) => !present.has(id)).map((user) => ({ user, role: 'READ' as const })),
  ];
}

/** The kept and added members, then the removed ones. */
function toInput(members: readonly Member[], stored: readonly Stored[]) {
  const present = new Set(members.map(({ user }) => user.id));
  return [
    ...members.map(({ id, user, role }) => ({ messageBoardsMemberId: id, userId: user.id, role })),
    ...stored
      .filter(({ user }) => !present.has(user.id))
      .map(({ id }) => ({ messageBoardsMemberId: id, role: 'READ' as const, _destroy: true })),
  ];
}

export const BoardMembers = { choose, toInput };
