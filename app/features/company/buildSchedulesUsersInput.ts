import type { SchedulesUserInput } from '#/graphql/schema.generated';

type Identified = { id: string };

/** The changes that make these people the schedule's members: first who leaves, then who joins. */
export function buildSchedulesUsersInput(
  { schedulesUsers }: { schedulesUsers: readonly (Identified & { user: Identified })[] },
  users: readonly Identified[],
): SchedulesUserInput[] {
  const members = new Set(schedulesUsers.map(({ user }) => user.id));
  const chosen = new Set(users.map(({ id }) => id));
  return [
    ...schedulesUsers
      .filter(({ user }) => !chosen.has(user.id))
      .map(({ id, user }) => ({ id, userId: user.id, _destroy: true })),
    ...users.filter(({ id }) => !members.has(id)).map(({ id }) => ({ userId: id })),
  ];
}
