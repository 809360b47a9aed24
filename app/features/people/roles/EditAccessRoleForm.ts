import { useRef, useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { UpdateRoleNorkMutation } from '#/features/people/roles/UpdateRoleOperations';
import type { FullRole } from '#/graphql/fragments/abilities.generated';
import type { CompactSchedule, Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { QuickChanges } from '#/graphql/QuickChanges';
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

/** Saves each change by itself. One that is made during a save follows it, and one that is refused springs back. */
function useForm(role: FullRole) {
  const [stored, setStored] = useState(() => fromRole(role));
  const [updateRole, submitting] = UpdateRoleNorkMutation.use();
  const me = CurrentUserHooks.useCurrentUser();
  const refreshRights = useRefreshRights();
  const isMine = (entries: readonly RoleUser[]) => entries.some(({ user }) => user.id === me.id);
  const wasMine = useRef(isMine(stored));

  const [roleUsers, change] = QuickChanges.useValue(stored, (entries) =>
    updateRole({
      variables: { input: { roleId: role.id, users: toUsersInput(entries) } },
      context: { serializationKey: `Role:${role.id}` },
      onCompleted(saved) {
        if (!saved) return void FlashMessage.showDefaultError();
        setStored(fromRole(saved));
        FlashMessage.showSuccessMessage('updated', 1, saved.name);
        if (wasMine.current || isMine(entries)) refreshRights();
        wasMine.current = isMine(entries);
      },
    }),
  );

  return {
    roleUsers,
    submitting,
    /** Who holds the role already keeps their schedules. */
    setUsers: (users: readonly User[]) =>
      change(
        users.map((user) => roleUsers.find((one) => one.user.id === user.id) ?? { user, schedules: [] }),
      ),
    setSchedules: (userId: string, schedules: readonly Schedule[]) =>
      change(roleUsers.map((one) => (one.user.id === userId ? { ...one, schedules } : one))),
  };
}

export const EditAccessRoleForm = { useForm };
