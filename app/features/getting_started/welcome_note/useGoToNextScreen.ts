import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { navigate } from '#/navigation/api/navigate';

type Answers = { purpose?: unknown; payroll_provider?: unknown };

function goToNextScreen(): void {
  AppStoreSetup.store.dispatch(AppAction.Session.ClearPendingBusinessOnboarding());
  const answers = AppStoreSetup.getAppState().session.workspace?.metadata as Answers | null | undefined;
  const hasAnswered = answers?.purpose != null && answers.payroll_provider != null;
  navigate.reset(
    hasAnswered ? { name: 'MAIN_BOTTOM_TAB' } : { name: 'NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN' },
  );
}

/** Leaves the welcome note for good: for the owner's questions, or for the tabs once those are answered. */
export const useGoToNextScreen = () => goToNextScreen;
