import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { MemberLists } from '#/features/people/MemberLists';
import { useCreateUsers } from '#/features/people/useCreateUsers';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { User } from '#/graphql/fragments/users.generated';
import { UsersQuery } from '#/graphql/SharedOperations';
import type { UserInput } from '#/graphql/schema.generated';
import { useServerCheck } from '#/graphql/useServerCheck';

/** Creates a member once, also when the answer to an attempt is lost and the owner tries again. */
export function useAddMember() {
  const client = useApolloClient();
  const check = useServerCheck();
  const [createUsers] = useCreateUsers();
  const isInDoubt = useRef(false);

  return async function add(member: UserInput, onAdded: () => void) {
    if (isInDoubt.current) {
      const name = `${member.firstName} ${member.lastName}`.trim();
      const found = await check(UsersQuery, { filter: { keyword: name } });
      if (!found) return;
      const earlier = found.users?.edges
        ?.map((edge) => edge?.node)
        .find(
          (user) => user?.name === name && (user.email ?? '').toLowerCase() === member.email.toLowerCase(),
        );
      if (earlier) {
        CacheRecords.writeFragment(client.cache, User, earlier);
        MemberLists.add(client, client.cache, [earlier]);
        return onAdded();
      }
    }
    await createUsers({
      variables: { input: { usersInput: [member] } },
      onCompleted: onAdded,
      onFailure() {
        isInDoubt.current = true;
        // If the member was created, the server has finished the step too.
        client.refetchQueries({ include: ['WorkspaceGetStartedStepsQuery'] }).catch(() => {});
      },
    });
  };
}
