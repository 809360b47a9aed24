/*
 * Makes the accessors through which features run the shared GraphQL operations. A paged list is
 * described by an object that holds its document, finds the connection in an answer and makes the
 * variables for the next page; `MakeConnection` builds the accessor from it. Leave categories take
 * one more step: each is split by kind of leave, and the kind travels in the entry's id until it
 * is read back.
 */
import type { LeaveCategory } from '#/graphql/fragments/leave.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';
import {
  CreateCommentMutation,
  CreateGroupsMutation,
  GroupsQuery,
  LeaveCategoriesQuery,
  type LeaveCategoriesQueryVariables,
  SchedulesQuery,
  type SchedulesQueryVariables,
  UsersQuery,
  type UsersQueryVariables,
  WorkspaceQuery,
} from '#/graphql/SharedOperations.generated';

/** The operations that more than one feature runs. */
export {
  CreateCommentMutation,
  CreateGroupsMutation,
  GroupsQuery,
  LeaveCategoriesQuery,
  SchedulesQuery,
  UsersQuery,
  WorkspaceQuery,
};

export const WorkspaceNorkQuery = NorkQuery.Make({ Query: WorkspaceQuery });
export const GroupsNorkQuery = NorkQuery.Make({ Query: GroupsQuery });
export const CreateCommentNorkMutation = NorkMutation.Make({ Mutation: CreateCommentMutation });
export const CreateGroupsNorkMutation = NorkMutation.Make({ Mutation: CreateGroupsMutation });

export const UsersNorkableQuery = {
  Query: UsersQuery,
  // Stays undefined while there is no answer, which keeps a list that isn't loaded apart from an
  // empty one.
  getQueryResult: (data: UsersQuery | undefined) => data?.users,
  makeFetchMoreVariables: NorkQuery.nextPage<UsersQueryVariables>,
};
export const UsersNorkQuery = NorkQuery.MakeConnection(UsersNorkableQuery);

export const SchedulesNorkableQuery = {
  Query: SchedulesQuery,
  getQueryResult: (data: SchedulesQuery | undefined) => data?.schedules,
  makeFetchMoreVariables: NorkQuery.nextPage<SchedulesQueryVariables>,
};
export const SchedulesNorkQuery = NorkQuery.MakeConnection(SchedulesNorkableQuery);

/** A category as one of its kinds of leave, so that one pick chooses both. */
function prepareLeaveCategoryWithPaidId(category: LeaveCategory, paid: boolean): LeaveCategory {
  // 'vacation' becomes 'vacation___paid'. This is no longer the category's own id, which has to be
  // extracted again before it is used as one.
  return { ...category, id: `${category.id}___${paid ? 'paid' : 'unpaid'}` };
}

/** The category's own id, and whether the entry is for paid leave. */
function extractPaidAndIdFromLeaveCategory(entry: LeaveCategory): [id: string, paid: boolean | undefined] {
  const [id = '', kind, ...more] = entry.id.split('___');
  // An id that holds the separator itself can't be read back: 'a___b___paid' leaves 'paid' over in
  // `more`. Nothing is thrown, so callers must check for the undefined kind.
  if (more.length > 0 || (kind !== 'paid' && kind !== 'unpaid')) return ['', undefined];
  return [id, kind === 'paid'];
}

/** The categories with an entry for each kind of leave that they offer, paid first. */
function getLeaveCategoryEntries(data: LeaveCategoriesQuery | undefined) {
  if (!data) return undefined;
  // Each edge may give no entry, one or two.
  const edges = (data.leaveCategories.edges ?? []).flatMap((edge) => {
    const category = edge?.node;
    if (!category) return [];
    const kinds = [...(category.paidLeave ? [true] : []), ...(category.unpaidLeave ? [false] : [])];
    return kinds.map((paid) => ({ ...edge, node: prepareLeaveCategoryWithPaidId(category, paid) }));
  });
  // `pageInfo` stays as the server sent it, so paging counts categories and not entries: a page of
  // 5 can show up to 10.
  return { ...data.leaveCategories, edges };
}

export const LeaveCategoriesNorkableQuery = {
  Query: LeaveCategoriesQuery,
  getQueryResult: getLeaveCategoryEntries,
  makeFetchMoreVariables: NorkQuery.nextPage<LeaveCategoriesQueryVariables>,
  prepareLeaveCategoryWithPaidId,
  extractPaidAndIdFromLeaveCategory,
};
export const LeaveCategoriesNorkQuery = NorkQuery.MakeConnection(LeaveCategoriesNorkableQuery);
