/*
 * Builds `CreateUsersNorkMutation` from the document in `CreateUsers.generated`.
 */
import { CreateUsersMutation } from '#/features/people/CreateUsers.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const CreateUsersNorkMutation = NorkMutation.Make({ Mutation: CreateUsersMutation });
