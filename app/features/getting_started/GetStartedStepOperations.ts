/*
 * Wraps two generated getting-started mutations in the same way, one finishing a step for an
 * employee and one for a workspace.
 */
import {
  FinishEmployeeGetStartedStepMutation,
  FinishWorkspaceGetStartedStepMutation,
} from '#/features/getting_started/GetStartedStepOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const FinishEmployeeGetStartedStepNorkMutation = NorkMutation.Make({
  Mutation: FinishEmployeeGetStartedStepMutation,
});
export const FinishWorkspaceGetStartedStepNorkMutation = NorkMutation.Make({
  Mutation: FinishWorkspaceGetStartedStepMutation,
});
