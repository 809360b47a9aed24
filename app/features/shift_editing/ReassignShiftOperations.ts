/*
 * Wraps the generated mutation that reassigns a shift, for hooks to use.
 */
import { ReassignShiftMutation } from '#/features/shift_editing/ReassignShiftOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const ReassignShiftNorkMutation = NorkMutation.Make({ Mutation: ReassignShiftMutation });
