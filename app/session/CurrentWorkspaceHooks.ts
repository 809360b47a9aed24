import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import type { Feature } from '#/graphql/schema.generated';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { SessionDefaults } from '#/session/SessionDefaults';

const { defaultWorkspace } = SessionDefaults;

const currentWorkspaceSelector = (state: AppStoreState): Workspace | undefined => state.session.workspace;

const useCurrentWorkspace = (): Workspace =>
  AppStore.useSelector(currentWorkspaceSelector) ?? defaultWorkspace;

/** A workspace saved by an older version may lack a setting. */
const useDisabledFeatures = () => useCurrentWorkspace().settings.disabledFeatures ?? [];

/** In which workspace the person is signed in. While nobody is, one with the default settings. */
export const CurrentWorkspaceHooks = {
  defaultWorkspace,
  currentWorkspaceSelector,
  abilitiesSelector: CurrentUserHooks.abilitiesSelector,
  useCurrentWorkspace,
  useMobileAttendanceEnabled: () => useCurrentWorkspace().settings.mobileAttendance,
  useFeatureEnabled: (feature: Feature): 'ENABLED' | 'DISABLED' =>
    useDisabledFeatures().includes(feature) ? 'DISABLED' : 'ENABLED',
  useAnyFeaturesEnabled(features: readonly Feature[]): boolean {
    const disabled = useDisabledFeatures();
    return features.some((feature) => !disabled.includes(feature));
  },
};
