/*
 * Binds the generated documents for a single leave request, its comments and its changes to the
 * app's query and mutation wrappers. The mutations share one `getErrors`, so their payloads are
 * judged alike.
 */
import {
  ApproveLeavesMutation,
  CancelLeaveMutation,
  DestroyLeaveMutation,
  DraftLeaveMutation,
  LeaveRequestCommentsQuery,
  LeaveRequestQuery,
  RejectLeaveMutation,
  SubmitDraftLeaveMutation,
  SubmitLeaveMutation,
  WithdrawLeaveMutation,
} from '#/features/leave_requests/LeaveRequestOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/**
 * Used by the details screen, and by the approval hook for the request it is about to approve.
 */
export const LeaveRequestNorkQuery = NorkQuery.Make({ Query: LeaveRequestQuery });
export const LeaveRequestCommentsNorkQuery = NorkQuery.MakeConnection({ Query: LeaveRequestCommentsQuery });

/**
 * Pass this to a new mutation as well, or its errors will be found differently from those of the
 * others.
 */
const getErrors = MutationPayload.requireResult;

// Screens call these through `LeaveHooks`.
export const SubmitLeaveNorkMutation = NorkMutation.Make({ Mutation: SubmitLeaveMutation, getErrors });
export const DraftLeaveNorkMutation = NorkMutation.Make({ Mutation: DraftLeaveMutation, getErrors });
/**
 * Takes the `leaveId` of a draft that exists, while `SubmitLeaveMutation` takes the fields of a
 * new request.
 */
export const SubmitDraftLeaveNorkMutation = NorkMutation.Make({
  Mutation: SubmitDraftLeaveMutation,
  getErrors,
});
/**
 * Its input is a list, `leaveIds`, even for one request.
 */
export const ApproveLeavesNorkMutation = NorkMutation.Make({ Mutation: ApproveLeavesMutation, getErrors });
export const RejectLeaveNorkMutation = NorkMutation.Make({ Mutation: RejectLeaveMutation, getErrors });
export const WithdrawLeaveNorkMutation = NorkMutation.Make({ Mutation: WithdrawLeaveMutation, getErrors });
export const DestroyLeaveNorkMutation = NorkMutation.Make({ Mutation: DestroyLeaveMutation, getErrors });
export const CancelLeaveNorkMutation = NorkMutation.Make({ Mutation: CancelLeaveMutation, getErrors });
