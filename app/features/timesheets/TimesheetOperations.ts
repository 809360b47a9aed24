/*
 * Binds the generated timesheet documents to the app's query and mutation makers, whose `use`
 * hooks the rest of the app calls. There are two queries, and the mutations all share one way to
 * find errors in an answer.
 */
import {
  ApproveTimesheetsMutation,
  DestroyTimesheetMutation,
  DraftTimesheetMutation,
  RejectTimesheetMutation,
  ResubmitTimesheetMutation,
  RoundTimesheetMutation,
  SubmitDraftTimesheetMutation,
  SubmitTimesheetMutation,
  TimesheetCommentsQuery,
  TimesheetQuery,
  UpdateTimesheetMutation,
  WithdrawTimesheetMutation,
} from '#/features/timesheets/TimesheetOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

export const TimesheetNorkQuery = NorkQuery.Make({ Query: TimesheetQuery });
/**
 * Made as a connection, so its hook gives a list in `items`, where the query above gives a single
 * `item`.
 */
export const TimesheetCommentsNorkQuery = NorkQuery.MakeConnection({ Query: TimesheetCommentsQuery });

/**
 * Passed on without its object, so `requireResult` must work without `this`.
 */
const getErrors = MutationPayload.requireResult;

// Screens call these through `TimesheetHooks`.
export const SubmitTimesheetNorkMutation = NorkMutation.Make({
  Mutation: SubmitTimesheetMutation,
  getErrors,
});
/**
 * Makes a new draft from a person and times, whereas `SubmitDraftTimesheetNorkMutation` takes the
 * id of an existing one.
 */
export const DraftTimesheetNorkMutation = NorkMutation.Make({ Mutation: DraftTimesheetMutation, getErrors });
export const SubmitDraftTimesheetNorkMutation = NorkMutation.Make({
  Mutation: SubmitDraftTimesheetMutation,
  getErrors,
});
/**
 * Takes a list in `timesheetIds` and answers with a list, unlike the mutations that take one
 * `timesheetId`.
 */
export const ApproveTimesheetsNorkMutation = NorkMutation.Make({
  Mutation: ApproveTimesheetsMutation,
  getErrors,
});
export const RejectTimesheetNorkMutation = NorkMutation.Make({
  Mutation: RejectTimesheetMutation,
  getErrors,
});
export const WithdrawTimesheetNorkMutation = NorkMutation.Make({
  Mutation: WithdrawTimesheetMutation,
  getErrors,
});
export const DestroyTimesheetNorkMutation = NorkMutation.Make({
  Mutation: DestroyTimesheetMutation,
  getErrors,
});
export const RoundTimesheetNorkMutation = NorkMutation.Make({ Mutation: RoundTimesheetMutation, getErrors });
export const UpdateTimesheetNorkMutation = NorkMutation.Make({
  Mutation: UpdateTimesheetMutation,
  getErrors,
});
export const ResubmitTimesheetNorkMutation = NorkMutation.Make({
  Mutation: ResubmitTimesheetMutation,
  getErrors,
});
