import { CreateTimeCardMutation } from '#/features/time_clock/new/CreateTimeCardMutation.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { sentOnce } from '#/graphql/sentOnce';

export const CreateTimeCardNorkMutation = sentOnce(NorkMutation.Make({ Mutation: CreateTimeCardMutation }));
