import {
  ApproveLeavesMutation,
  CancelLeaveMutation,
  DestroyLeaveMutation,
  DraftLeaveMutation,
  LeaveRequestCommentsQuery,
  LeaveRequestQuery,
  LeaveRequestsQuery,
  MyLeaveRequestsQuery,
  RejectLeaveMutation,
  SubmitDraftLeaveMutation,
  SubmitLeaveMutation,
  WithdrawLeaveMutation,
} from '#/features/leave_requests/LeaveRequestOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';
import { sentOnce } from '#/graphql/sentOnce';

/** With `totalCount`. The variables of both lists come from `LeaveVariables`. */
export const LeaveRequestsNorkQuery = NorkQuery.MakeConnection({ Query: LeaveRequestsQuery });
export const MyLeaveRequestsNorkQuery = NorkQuery.MakeConnection({ Query: MyLeaveRequestsQuery });
export const LeaveRequestNorkQuery = NorkQuery.Make({ Query: LeaveRequestQuery });
export const LeaveRequestCommentsNorkQuery = NorkQuery.MakeConnection({ Query: LeaveRequestCommentsQuery });

const getErrors = MutationPayload.requireResult;

// Screens call these through the hooks that keep the cached lists and comments up to date.
export const SubmitLeaveNorkMutation = sentOnce(
  NorkMutation.Make({ Mutation: SubmitLeaveMutation, getErrors }),
);
export const DraftLeaveNorkMutation = sentOnce(
  NorkMutation.Make({ Mutation: DraftLeaveMutation, getErrors }),
);
export const SubmitDraftLeaveNorkMutation = NorkMutation.Make({
  Mutation: SubmitDraftLeaveMutation,
  getErrors,
});
export const ApproveLeavesNorkMutation = NorkMutation.Make({ Mutation: ApproveLeavesMutation, getErrors });
export const RejectLeaveNorkMutation = NorkMutation.Make({ Mutation: RejectLeaveMutation, getErrors });
export const WithdrawLeaveNorkMutation = NorkMutation.Make({ Mutation: WithdrawLeaveMutation, getErrors });
export const DestroyLeaveNorkMutation = NorkMutation.Make({ Mutation: DestroyLeaveMutation, getErrors });
export const CancelLeaveNorkMutation = NorkMutation.Make({ Mutation: CancelLeaveMutation, getErrors });
