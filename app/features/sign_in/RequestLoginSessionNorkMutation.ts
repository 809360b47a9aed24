import { RequestLoginSessionMutation } from '#/features/sign_in/sign_in.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

/** Sends a one-time code to somebody's e-mail address or phone. */
export const RequestLoginSessionNorkMutation = NorkMutation.Make({ Mutation: RequestLoginSessionMutation });
