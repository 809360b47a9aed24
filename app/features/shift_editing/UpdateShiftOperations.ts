/*
 * Wraps the generated mutation so that hooks can call its use.
 */
import { UpdateShiftMutation } from '#/features/shift_editing/UpdateShiftOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const UpdateShiftNorkMutation = NorkMutation.Make({ Mutation: UpdateShiftMutation });
