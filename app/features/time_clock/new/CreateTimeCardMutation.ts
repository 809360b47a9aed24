/*
 * Wraps the generated mutation for creating time cards with the app's NorkMutation.
 */
import { CreateTimeCardMutation } from '#/features/time_clock/new/CreateTimeCardMutation.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const CreateTimeCardNorkMutation = NorkMutation.Make({ Mutation: CreateTimeCardMutation });
