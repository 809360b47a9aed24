import {
  ApproveShiftClaimRequestMutation,
  CancelShiftClaimRequestMutation,
  ClaimShiftMutation,
  DestroyShiftMutation,
  RejectShiftClaimRequestMutation,
  ShiftQuery,
  ShiftTimesheetQuery,
} from '#/features/shifts/ShiftOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

export const ShiftNorkQuery = NorkQuery.Make({ Query: ShiftQuery });

/** The timesheet of a shift, a time card or a leave request. */
export const ShiftTimesheetNorkQuery = NorkQuery.Make({ Query: ShiftTimesheetQuery });

/** Screens delete and claim through `ShiftHooks`, which keeps the lists up to date. */
export const DestroyShiftNorkMutation = NorkMutation.Make({ Mutation: DestroyShiftMutation });
export const ClaimShiftNorkMutation = NorkMutation.Make({ Mutation: ClaimShiftMutation });

export const ApproveShiftClaimRequestNorkMutation = NorkMutation.Make({
  Mutation: ApproveShiftClaimRequestMutation,
});
export const RejectShiftClaimRequestNorkMutation = NorkMutation.Make({
  Mutation: RejectShiftClaimRequestMutation,
});
export const CancelShiftClaimRequestNorkMutation = NorkMutation.Make({
  Mutation: CancelShiftClaimRequestMutation,
});
