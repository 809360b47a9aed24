import { useApolloClient } from '@apollo/client/react';
import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import { MemberLists } from '#/features/people/MemberLists';

/** Adds people to the workspace, and shows them in the lists of people and in the schedules that they join. */
export function useCreateUsers() {
  const client = useApolloClient();
  return CreateUsersNorkMutation.use({
    update: (cache, { createUsers }) => MemberLists.add(client, cache, createUsers?.result ?? []),
  });
}
