import { RequestToDestroyUserMutation } from '#/features/user_settings/delete_account/RequestToDestroyUserNorkMutation.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

/** Asks the support team to delete one's account. Nothing changes on the phone. */
export const RequestToDestroyUserNorkMutation = NorkMutation.Make({ Mutation: RequestToDestroyUserMutation });
