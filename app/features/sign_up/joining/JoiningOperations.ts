import {
  CreateJoinRequestMutation,
  VerifyJoinCodeMutation,
} from '#/features/sign_up/joining/JoiningOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';

/** Tells whose code it is, and which of its members a newcomer may turn out to be. */
export const VerifyJoinCodeNorkMutation = NorkMutation.Make({ Mutation: VerifyJoinCodeMutation });

export const CreateJoinRequestNorkMutation = NorkMutation.Make({
  Mutation: CreateJoinRequestMutation,
  getErrors: MutationPayload.requireResult,
});
