/*
 * Wraps the generated mutations for creating a workspace and for adding its sample data, and
 * exports them both raw and wrapped.
 */
import {
  CreateWorkspaceSampleDataMutation,
  SignupWorkspaceMutation,
} from '#/features/sign_up/SignupOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';

const SignupWorkspaceNorkMutation = NorkMutation.Make({
  Mutation: SignupWorkspaceMutation,
  getErrors: MutationPayload.requireResult,
});

const CreateWorkspaceSampleDataNorkMutation = NorkMutation.Make({
  Mutation: CreateWorkspaceSampleDataMutation,
});

/** Creating a business with its owner's account, and filling it with made-up people and shifts. */
export const SignupOperations = {
  SignupWorkspaceMutation,
  SignupWorkspaceNorkMutation,
  // A hook, so it must be called during render. It gives the function that sends the mutation and
  // a loading flag.
  useSignupWorkspace: () => SignupWorkspaceNorkMutation.use(),
  CreateWorkspaceSampleDataMutation,
  CreateWorkspaceSampleDataNorkMutation,
};
