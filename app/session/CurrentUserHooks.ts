import { useCallback } from 'react';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import type { Abilities } from '#/graphql/fragments/abilities.generated';
import type { UserWithSetting, Whoami } from '#/graphql/fragments/users.generated';
import { policies, type Viewer } from '#/rules/policies';
import { SessionDefaults } from '#/session/SessionDefaults';

const { defaultUser } = SessionDefaults;

/** For the filters of queries: which of the person's schedules count. */
export type ScheduleKind =
  | 'all'
  | 'member'
  | 'manager'
  | 'payroll'
  | 'managerWithManageMembersPermission'
  | 'managerWithManageJobSitesPermission';

const currentUserSelector = (state: AppStoreState): Whoami | undefined => state.session.user;
const abilitiesSelector = (state: AppStoreState): Abilities | undefined => state.session.abilities;

let last: { user: Whoami; abilities: Abilities | undefined; viewer: Viewer } | undefined;

/** The same one until the session changes: every row of a list asks for it. */
function viewerSelector(state: AppStoreState): Viewer {
  const user = currentUserSelector(state) ?? defaultUser;
  const abilities = abilitiesSelector(state);
  if (last?.user !== user || last.abilities !== abilities)
    last = { user, abilities, viewer: policies.viewer(user, abilities) };
  return last.viewer;
}

const noIds: readonly string[] = [];

const useCurrentUser = (): Whoami => AppStore.useSelector(currentUserSelector) ?? defaultUser;
const useAbilities = () => AppStore.useSelector(abilitiesSelector);
/** Who asks the access policies. */
const useViewer = () => AppStore.useSelector(viewerSelector);
const useManagingSchedules = () => useViewer().managingSchedules;
const useMemberScheduleIds = () => useAbilities()?.scheduleIds ?? noIds;

/** The signed-in person in the form in which colleagues are listed. */
function useCurrentUserWithSetting(): UserWithSetting {
  const { id, name, email, phoneNumber, avatarUrl, birthday, membershipSettings } = useCurrentUser();
  return { __typename: 'User', id, name, email, phoneNumber, avatarUrl, birthday, membershipSettings };
}

/** With ids: whether the person manages one of these schedules. */
function useIsScheduleManager(scheduleIds?: readonly string[]): boolean {
  const { isScheduleManager, managingSchedules } = useViewer();
  if (!scheduleIds) return isScheduleManager;
  return isScheduleManager && managingSchedules.some(({ scheduleId }) => scheduleIds.includes(scheduleId));
}

/** Gives the `scheduleIds` of a query's filter. Owners see all schedules, so theirs has none. */
function useBuildScheduleIdsVariable(): (kind?: ScheduleKind) => string[] | undefined {
  const { isOwner, isPayrollAdmin, managingSchedules } = useViewer();
  const memberIds = useMemberScheduleIds();
  return useCallback(
    (kind) => {
      // Payroll admins keep the timesheets of all schedules without managing any.
      if (isOwner || (isPayrollAdmin && kind === 'payroll')) return undefined;
      const managed = (right?: 'manageMembers' | 'manageJobSites') =>
        managingSchedules.filter((entry) => !right || entry[right]).map(({ scheduleId }) => scheduleId);
      switch (kind) {
        case 'all':
          return [...managed(), ...memberIds];
        case 'member':
          return [...memberIds];
        case 'manager':
        case 'payroll':
          return managed();
        case 'managerWithManageMembersPermission':
          return managed('manageMembers');
        case 'managerWithManageJobSitesPermission':
          return managed('manageJobSites');
        default:
          return [];
      }
    },
    [isOwner, isPayrollAdmin, managingSchedules, memberIds],
  );
}

/** Who is signed in. While nobody is, a person without a name and without rights. */
export const CurrentUserHooks = {
  defaultUser,
  currentUserSelector,
  abilitiesSelector,
  useCurrentUser,
  useCurrentUserWithSetting,
  useAbilities,
  useViewer,
  useIsOwner: () => useViewer().isOwner,
  useIsPayrollAdmin: () => useViewer().isPayrollAdmin,
  useIsContractor: () => useCurrentUser().roles.some(({ code }) => code === 'CONTRACTOR'),
  useIsScheduleManager,
  useManagingSchedules,
  useMemberScheduleIds,
  useBuildScheduleIdsVariable,
};
