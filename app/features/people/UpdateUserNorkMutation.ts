import { UpdateUserMutation } from '#/features/people/UpdateUserNorkMutation.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

/** Changes the given fields of a member, and leaves the others alone. */
export const UpdateUserNorkMutation = NorkMutation.Make({ Mutation: UpdateUserMutation });
