/*
 * Wraps the generated update mutation, which PositionChanges.useSave runs for both forms.
 */
import { UpdateGroupMutation } from '#/features/people/positions/UpdateGroupOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const UpdateGroupNorkMutation = NorkMutation.Make({ Mutation: UpdateGroupMutation });
