import type { ApolloClient } from '@apollo/client';
import { MemberLists } from '#/features/people/MemberLists';
import { CachedList } from '#/graphql/cache/CachedList';

/**
 * The answer to a message's button doesn't say what the server has changed, so all that a button can decide is
 * refetched: leave, with the timesheets made of it, and who is a member.
 */
export function reloadAfterAction(client: ApolloClient): void {
  void CachedList.reload(client, 'leaveRequests');
  void CachedList.reload(client, 'timesheets');
  void MemberLists.reloadAll(client);
}
