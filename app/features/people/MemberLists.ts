import type { ApolloCache, ApolloClient } from '@apollo/client';
import { missingEmailVariables } from '#/features/people/missingEmailVariables';
import { CachedList } from '#/graphql/cache/CachedList';
import type { User } from '#/graphql/fragments/users.generated';
import { UsersQuery } from '#/graphql/SharedOperations';
import type { UserFilter, UserState } from '#/graphql/schema.generated';

type Arguments = { filter?: UserFilter | null };

/** Whether a filter, or one of its alternatives, passes the test. */
const some = (filter: Arguments['filter'], test: (filter: UserFilter) => boolean): boolean =>
  filter?._or?.length
    ? filter._or.some((each) => some({ ...filter, _or: undefined, ...each }, test))
    : test(filter ?? {});

/** A list that names no state holds the active members. */
const holds = (state: UserState) => (args: Arguments) =>
  some(args.filter, ({ userStates }) =>
    userStates?.length ? userStates.includes(state) : state === 'ACTIVE',
  );

/** Whatever else names members: the week grid's rows, positions, roles, and the pickers with a query of their own. */
const otherLists = ['schedule', 'groups', 'roles', 'leaveRequestApprovers', 'channelsInvitableUsers'];

/** Asks the server for what the client can't work out. It waits for the end of the cache update that calls it. */
async function reload(client: ApolloClient, users: (args: Arguments) => boolean, fields = otherLists) {
  await Promise.resolve();
  await Promise.allSettled([
    CachedList.reload(client, 'users', users),
    ...fields.map((field) => CachedList.reload(client, field)),
    // These are needed offline, so the ones that are not on a screen stay cached.
    fields.includes('schedule') && CachedList.reload(client, 'schedules', undefined, { keepsHidden: true }),
  ]);
}

function add(client: ApolloClient, cache: ApolloCache, users: readonly User[]): void {
  if (users.length === 0) return;
  const isPlain = ({ filter }: Arguments) => Object.keys(filter ?? {}).length === 0;
  CachedList.all(cache, 'users', isPlain).add(users, 'end');
  const withoutEmail = users.filter(({ dataState }) => dataState === 'EMAIL_MISSING');
  CachedList.of(cache, UsersQuery, missingEmailVariables).add(withoutEmail, 'end');
  void reload(client, (args) => !isPlain(args) && holds('ACTIVE')(args));
}

/** For a member who was archived, or brought back. */
function setState(client: ApolloClient, cache: ApolloCache, id: string, state: UserState): void {
  cache.modify({ id: `User:${id}`, fields: { state: () => state } });
  CachedList.all<Arguments>(cache, 'users', (args) => !holds(state)(args)).remove(id);
  // The count of missing addresses may include a member whose page is not loaded.
  void reload(
    client,
    (args) => holds(state)(args) || some(args.filter, (one) => !!one.userDataStates?.length),
  );
}

/** For a member who had no e-mail address and has one now. */
function complete(cache: ApolloCache, id: string): void {
  CachedList.of(cache, UsersQuery, missingEmailVariables).remove(id);
  const isOther = (args: Arguments) => Object.keys(args.filter ?? {}).length > 1;
  const lacksEmail = (args: Arguments) => args.filter?.userDataStates?.join() === 'EMAIL_MISSING';
  CachedList.all<Arguments>(cache, 'users', (args) => isOther(args) && lacksEmail(args)).remove(id);
}

/** For a change of who holds which position. */
const reloadPositions = (client: ApolloClient) =>
  reload(client, ({ filter }) => some(filter, ({ groupIds }) => !!groupIds), ['groups']);

/** For a change of who belongs to which schedule. */
const reloadSchedules = (client: ApolloClient) =>
  reload(client, ({ filter }) => some(filter, ({ scheduleIds }) => !!scheduleIds), ['schedule']);

/** For a change of which nothing more is known. */
const reloadAll = (client: ApolloClient) => reload(client, () => true);

/** Every change of members goes through here, so that it shows in each list, picker and grid. */
export const MemberLists = { add, setState, complete, reloadAll, reloadPositions, reloadSchedules };
