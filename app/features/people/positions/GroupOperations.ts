/*
 * Wraps the generated documents for fetching positions with their members and for deleting one, so
 * that components can run them as hooks.
 */
import { DestroyGroupMutation, FullGroupsQuery } from '#/features/people/positions/GroupOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

export const FullGroupsNorkQuery = NorkQuery.Make({ Query: FullGroupsQuery });
export const DestroyGroupNorkMutation = NorkMutation.Make({ Mutation: DestroyGroupMutation });
