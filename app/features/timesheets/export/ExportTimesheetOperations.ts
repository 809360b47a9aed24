/*
 * Makes the export mutation, with `MutationPayload.requireResult` finding the errors in its
 * answer.
 */
import { ExportTimesheetMutation } from '#/features/timesheets/export/ExportTimesheetOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';

export const ExportTimesheetNorkMutation = NorkMutation.Make({
  Mutation: ExportTimesheetMutation,
  getErrors: MutationPayload.requireResult,
});
