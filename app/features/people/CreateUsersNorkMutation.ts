import { CreateUsersMutation } from '#/features/people/CreateUsersNorkMutation.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { sentOnce } from '#/graphql/sentOnce';

export const CreateUsersNorkMutation = sentOnce(NorkMutation.Make({ Mutation: CreateUsersMutation }));
