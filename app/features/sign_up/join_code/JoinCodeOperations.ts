import {
  CreateJoinCodeMutation,
  DestroyJoinCodeMutation,
  JoinCodeQuery,
  UpdateJoinCodeMutation,
} from '#/features/sign_up/join_code/JoinCodeOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/** The one join code that a workspace has at a time. */
export const JoinCodeOperations = {
  JoinCodeQuery,
  JoinCodeNorkQuery: NorkQuery.Make({ Query: JoinCodeQuery }),
  CreateJoinCodeNorkMutation: NorkMutation.Make({ Mutation: CreateJoinCodeMutation }),
  UpdateJoinCodeNorkMutation: NorkMutation.Make({ Mutation: UpdateJoinCodeMutation }),
  DestroyJoinCodeNorkMutation: NorkMutation.Make({ Mutation: DestroyJoinCodeMutation }),
};
