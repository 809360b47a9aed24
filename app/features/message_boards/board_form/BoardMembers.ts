import type { FullMessageBoard } from '#/graphql/fragments/boards.generated';
import type { User } from '#/graphql/fragments/users.generated';

type Stored = NonNullable<FullMessageBoard['messageBoardsMembers']>[number];

/** Without an `id` until the person has a membership. */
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

const identify = ({ user }: Member) => user.id;

/** The added members and those with another role, then the removed ones. */
function changes(members: readonly Member[], stored: readonly Stored[]) {
  const present = new Set(members.map(identify));
  const roles = new Map(stored.map((member) => [identify(member), member.role]));
  return [
    ...members
      .filter((member) => roles.get(identify(member)) !== member.role)
      .map(({ id, user, role }) => ({ messageBoardsMemberId: id, userId: user.id, role })),
    ...stored
      .filter((member) => !present.has(identify(member)))
      .map(({ id, user }) => ({
        messageBoardsMemberId: id,
        userId: user.id,
        role: 'READ' as const,
        _destroy: true,
      })),
  ];
}

export const BoardMembers = { choose, identify, changes };
