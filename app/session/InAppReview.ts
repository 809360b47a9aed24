import { addMonths } from 'date-fns/addMonths';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { CalendarDay } from '#/core/time/CalendarDay';
import { ClockHooks } from '#/core/time/ClockHooks';
import { crashReports } from '#/platform/crashReports';
import { postHog } from '#/platform/postHog';
import { storeReview } from '#/platform/storeReview';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

const nextInAppReviewDateSelector = (state: AppStoreState) => state.session.nextInAppReviewDate;

/** From the saved day on, as the workspace's clock tells the days. */
function useIsDue(): boolean {
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const nextDate = AppStore.useSelector(nextInAppReviewDateSelector);
  const today = ClockHooks.useToday();
  return !nextDate || CalendarDay.inZone(new Date(nextDate), timezone) <= CalendarDay.inZone(today, timezone);
}

const isAvailable = () => storeReview.isAvailable().catch(() => false);

/** Whether the store's rating dialog may be shown now, and can be. */
function useShouldAskForInAppReview(): boolean {
  const [canAsk, setCanAsk] = useState(false);
  useEffect(() => void isAvailable().then(setCanAsk), []);
  return useIsDue() && canAsk;
}

/** Gives the call that shows the store's rating dialog. A dialog that was shown holds the next one back for two months. */
function useAskForInAppReview(): () => Promise<void> {
  const dispatch = AppStore.useDispatch();
  const client = postHog.useClient();
  return useCallback(async () => {
    const log = (event: string) => {
      Analytics.logEvent(event);
      postHog.capture(client, event);
    };
    try {
      await storeReview.request();
    } catch (error) {
      log(AnalyticEvents.showInAppReviewFailed);
      crashReports.report(error);
      return;
    }
    dispatch(AppAction.Session.SetNextInAppReviewDate(addMonths(new Date(), 2).toISOString()));
    log(AnalyticEvents.showInAppReviewSuccess);
  }, [dispatch, client]);
}

/** Asks when the caller closes, if the review was due when it opened. */
function useAskForInAppReviewOnUnmounted(): void {
  const ask = useAskForInAppReview();
  const atOpening = useRef({ isDue: useIsDue(), ask });
  useEffect(() => {
    const { isDue, ask } = atOpening.current;
    if (isDue) return () => void isAvailable().then((canAsk) => void (canAsk && ask()));
  }, []);
}

/** After a success, the platform may be asked to show its dialog for a rating in the store. */
export const InAppReview = {
  nextInAppReviewDateSelector,
  isAvailable,
  useShouldAskForInAppReview,
  useAskForInAppReview,
  useAskForInAppReviewOnUnmounted,
};
