/*
 * Wraps the two generated mutations that change a stored leave request, both with the same
 * `getErrors`, so that their answers are judged by one rule.
 */
import {
  ResubmitLeaveMutation,
  UpdateLeaveMutation,
} from '#/features/leave_requests/form/EditLeaveOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';

const getErrors = MutationPayload.requireResult;

export const UpdateLeaveNorkMutation = NorkMutation.Make({ Mutation: UpdateLeaveMutation, getErrors });
export const ResubmitLeaveNorkMutation = NorkMutation.Make({ Mutation: ResubmitLeaveMutation, getErrors });
