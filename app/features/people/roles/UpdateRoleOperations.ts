import { UpdateRoleMutation } from '#/features/people/roles/UpdateRoleOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

/** Takes everyone who is to hold the role, not only those who change. */
export const UpdateRoleNorkMutation = NorkMutation.Make({ Mutation: UpdateRoleMutation });
