import type { User, Whoami } from '#/graphql/fragments/users.generated';

/** The signed-in user as they stand in records: the author of a comment, the first member of a channel. */
export function userFromWhoami(whoami: Whoami): User {
  const { id, name, email, phoneNumber, avatarUrl, birthday } = whoami;
  return { __typename: 'User', id, name, email, phoneNumber, avatarUrl, birthday, dataState: 'COMPLETE' };
}
