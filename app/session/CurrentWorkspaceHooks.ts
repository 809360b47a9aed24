import { useMemo } from 'react';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { CalendarDay } from '#/core/time/CalendarDay';
import { ClockHooks } from '#/core/time/ClockHooks';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import type { Feature } from '#/graphql/schema.generated';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { SessionDefaults } from '#/session/SessionDefaults';

const { defaultWorkspace } = SessionDefaults;

const currentWorkspaceSelector = (state: AppStoreState): Workspace | undefined => state.session.workspace;

const useCurrentWorkspace = (): Workspace =>
  AppStore.useSelector(currentWorkspaceSelector) ?? defaultWorkspace;

/**
 * The company's today, as a midnight of the device's clock: where the phone is, it may be tomorrow, or next month. A page
 * that people work on gives its `usePageTime()`.
 */
function useWorkspaceToday(timeAt = (now: Date) => now): Date {
  const { timezone } = useCurrentWorkspace();
  const day = ClockHooks.useByClock((now) => CalendarDay.inZone(timeAt(now), timezone));
  return useMemo(() => CalendarDay.toDate(day), [day]);
}

/** A workspace saved by an older version may lack a setting. */
const useDisabledFeatures = () => useCurrentWorkspace().settings.disabledFeatures ?? [];

/** The name of the get-started step that the workspace is on, if its metadata has one. */
function useWorkspaceStepName(): unknown {
  const metadata = useCurrentWorkspace().metadata as Record<string, unknown> | null | undefined;
  return metadata?.current_workspace_get_started_step;
}

/** In which workspace the person is signed in. While nobody is, one with the default settings. */
export const CurrentWorkspaceHooks = {
  useWorkspaceStepName,
  defaultWorkspace,
  currentWorkspaceSelector,
  abilitiesSelector: CurrentUserHooks.abilitiesSelector,
  useCurrentWorkspace,
  useWorkspaceToday,
  useMobileAttendanceEnabled: () => useCurrentWorkspace().settings.mobileAttendance,
  useFeatureEnabled: (feature: Feature): 'ENABLED' | 'DISABLED' =>
    useDisabledFeatures().includes(feature) ? 'DISABLED' : 'ENABLED',
  useAnyFeaturesEnabled(features: readonly Feature[]): boolean {
    const disabled = useDisabledFeatures();
    return features.some((feature) => !disabled.includes(feature));
  },
};
