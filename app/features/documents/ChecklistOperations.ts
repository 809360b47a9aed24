import {
  ChecklistAssignmentsQuery,
  FinishTaskMutation,
  UndoFinishTaskMutation,
} from '#/features/documents/ChecklistOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/** The home has a shorter query of the same name: a refetch by name reaches both. */
export const ChecklistAssignmentsNorkQuery = NorkQuery.Make({ Query: ChecklistAssignmentsQuery });

export const FinishTaskNorkMutation = NorkMutation.Make({ Mutation: FinishTaskMutation });
export const UndoFinishTaskNorkMutation = NorkMutation.Make({ Mutation: UndoFinishTaskMutation });
