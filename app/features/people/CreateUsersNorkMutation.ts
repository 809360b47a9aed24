/*
 * Wraps the generated mutation that creates users, ready for use in components.
 */
import { CreateUsersMutation } from '#/features/people/CreateUsersNorkMutation.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const CreateUsersNorkMutation = NorkMutation.Make({ Mutation: CreateUsersMutation });
