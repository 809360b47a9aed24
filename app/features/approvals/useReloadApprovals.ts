import { useApolloClient } from '@apollo/client/react';
import { CachedList } from '#/graphql/cache/CachedList';

const fields = {
  Timesheet: ['timesheet', 'timesheets'],
  LeaveRequest: ['leaveRequest', 'leaveRequests'],
} as const;

/**
 * For a refusal, which mostly means that somebody else has decided meanwhile. The page and the lists in sight are
 * refetched, so that they stop offering what can't be done any longer.
 */
export function useReloadApprovals(__typename: keyof typeof fields): () => void {
  const client = useApolloClient();
  return () => {
    for (const field of fields[__typename])
      void CachedList.reload(client, field, undefined, { keepsHidden: true });
  };
}
