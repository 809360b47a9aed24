/*
 * Wraps the generated mutation that finishes a workspace's getting-started step, so that callers
 * get a NorkMutation.
 */
import { FinishWorkspaceGetStartedStepMutation } from '#/features/getting_started/FinishWorkspaceGetStartedStepNorkMutation.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const FinishWorkspaceGetStartedStepNorkMutation = NorkMutation.Make({
  Mutation: FinishWorkspaceGetStartedStepMutation,
});
