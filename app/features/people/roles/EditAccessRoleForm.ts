import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { RolesQuery } from '#/features/people/roles/RolesOperations';
import { roleTexts } from '#/features/people/roles/roleTexts';
import { UpdateRoleNorkMutation } from '#/features/people/roles/UpdateRoleOperations';
import { Edits } from '#/form/engine/Edits';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { FullRole } from '#/graphql/fragments/abilities.generated';
import type { MutationError } from '#/graphql/fragments/common.generated';
import type { CompactSchedule, Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { QuickChanges } from '#/graphql/QuickChanges';
import { useServerCheck } from '#/graphql/useServerCheck';
import { askServer } from '#/session/askServer';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { useRefreshRights } from '#/session/Nork__WhoAmI_Provider';

export type RoleUser = { user: User; schedules: readonly Schedule[] };

const compactToSchedule = ({ id, name }: CompactSchedule): Schedule => ({
  __typename: 'Schedule',
  id,
  name,
  default: false,
  defaultJobSite: null,
});

const fromRole = ({ rolesUsers }: FullRole): readonly RoleUser[] =>
  rolesUsers.map(({ user, metaData }) => ({
    user,
    schedules: (metaData?.schedules ?? []).map(compactToSchedule),
  }));

const toUsersInput = (roleUsers: readonly RoleUser[]) =>
  roleUsers.map(({ user, schedules }) => ({
    id: user.id,
    metaData: { managingSchedules: schedules.map(({ id }) => ({ scheduleId: id })) },
  }));

/** Puts a change of the holders, or of the schedules of one, into the list as it is stored by now. */
const mergeHolders = (before: readonly RoleUser[], mine: readonly RoleUser[], stored: readonly RoleUser[]) =>
  Edits.mergeList(
    before,
    mine,
    stored,
    ({ user }) => user.id,
    (was, is, entry) => ({
      ...entry,
      schedules: Edits.mergeList(was.schedules, is.schedules, entry.schedules, Edits.byId),
    }),
  );

/** Saves each change by itself. One that is made during a save follows it, and one that is refused springs back. */
function useForm(record: FullRole) {
  const role = useNewestRecord(FullRole, record);
  const [updateRole, submitting] = UpdateRoleNorkMutation.use();
  const client = useApolloClient();
  const check = useServerCheck();
  const me = CurrentUserHooks.useCurrentUser();
  const refreshRights = useRefreshRights();
  const isMine = (entries: readonly RoleUser[]) => entries.some(({ user }) => user.id === me.id);
  const lastSave = useRef(Promise.resolve());
  const refusal = useRef<readonly MutationError[]>([]);

  async function save(before: readonly RoleUser[], mine: readonly RoleUser[]) {
    // The server takes all holders. An old list would undo what others have changed since.
    const answer = await check(RolesQuery, {});
    if (!answer) return;
    const newest = answer.roles?.edges?.find((edge) => edge?.node?.id === role.id)?.node;
    const stored = newest ? fromRole(newest) : before;
    const entries = mergeHolders(before, mine, stored);
    await updateRole({
      variables: { input: { roleId: role.id, users: toUsersInput(entries) } },
      onCompleted(saved) {
        if (!saved) return void FlashMessage.showDefaultError();
        FlashMessage.showSuccessMessage('updated', 1, roleTexts(saved).title);
        if (isMine(stored) || isMine(entries)) refreshRights();
      },
      showErrors: false,
      onError(errors) {
        refusal.current = errors;
      },
      // It may be saved all the same.
      onFailure: () => void askServer(client, RolesQuery, () => {}),
    });
  }

  const [roleUsers, setRoleUsers] = QuickChanges.useValue(fromRole(role), async (mine): Promise<void> => {
    // Each is measured against what showed when it was made, and reads the list once the one before is in it.
    const own: Promise<void> = lastSave.current.then(() => save(roleUsers, mine));
    lastSave.current = own;
    await own;
    // The next save would take the banner away.
    if (lastSave.current !== own || refusal.current.length === 0) return;
    FlashMessage.showErrors(refusal.current);
    refusal.current = [];
  });

  return {
    roleUsers,
    submitting,
    /** Who holds the role already keeps their schedules. */
    setUsers: (users: readonly User[]) =>
      setRoleUsers(
        users.map((user) => roleUsers.find((one) => one.user.id === user.id) ?? { user, schedules: [] }),
      ),
    setSchedules: (userId: string, schedules: readonly Schedule[]) =>
      setRoleUsers(roleUsers.map((one) => (one.user.id === userId ? { ...one, schedules } : one))),
  };
}

export const EditAccessRoleForm = { useForm };
