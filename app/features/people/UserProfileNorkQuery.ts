import { UserProfileQuery } from '#/features/people/UserProfileNorkQuery.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export { UserProfileQuery };

/** One member of the workspace, also an archived one. */
export const UserProfileNorkQuery = NorkQuery.Make({ Query: UserProfileQuery });
