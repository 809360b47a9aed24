import { useApolloClient } from '@apollo/client/react';
import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import type { UserInput } from '#/graphql/schema.generated';

/** Creates a member. If they were created and only the answer was lost, the server has finished the step too. */
export function useAddMember() {
  const client = useApolloClient();
  const [createUsers] = CreateUsersNorkMutation.use();
  return (member: UserInput, onCompleted: () => void) =>
    createUsers({
      variables: { input: { usersInput: [member] } },
      onCompleted,
      onFailure: () =>
        void client.refetchQueries({ include: ['WorkspaceGetStartedStepsQuery'] }).catch(() => {}),
    });
}
