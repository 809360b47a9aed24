/*
 * Chooses the first route of the signed-in application from the session, the user's role and the
 * workspace's progress. The hooks all run before the first return, and the first check that holds
 * decides.
 */
import { AppStore } from '#/core/store/AppStore';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/**
 * Typed as unknown so that includes accepts a step name of whatever type.
 */
const stepsOfSetUp: unknown[] = ['WORKSPACE_DETAILS', 'ADD_YOUR_TEAM', 'BUILD_YOUR_FIRST_SCHEDULE'];

/** Where the signed-in application begins. */
export function useInitialRouteName() {
  const isPendingBusinessOnboarding = AppStore.useSelector(
    (state) => state.session.isPendingBusinessOnboarding,
  );
  const isOwner = CurrentUserHooks.useIsOwner();
  const step = CurrentWorkspaceHooks.useWorkspaceStepName();
  const { id, metadata } = CurrentWorkspaceHooks.useCurrentWorkspace();
  if (isPendingBusinessOnboarding) return 'NEW_BUSSINESS_CONGRATS_SCREEN';
  // A founder who closed the application before the first answer.
  if (isOwner && id !== '' && metadata == null) {
    return 'NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN';
  }
  // An owner at another step goes on to the tabs.
  if (isOwner && stepsOfSetUp.includes(step)) return 'NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN';
  return 'MAIN_BOTTOM_TAB';
}
