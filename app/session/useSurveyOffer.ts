import { useEffect, useRef } from 'react';
import { PreferenceHooks } from '#/core/PreferenceHooks';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { navigate } from '#/navigation/api/navigate';
import { InAppReview } from '#/session/InAppReview';

const delay = 2000;

type Options = {
  /** When no survey is due, asks for a rating in the store if that is. */
  orReview?: boolean;
  /** Without it the survey also opens after the caller has closed. */
  cancelOnUnmount?: boolean;
};

/**
 * Gives the call for after a success: it opens the feedback survey two seconds later, if that is due. It returns
 * whether the person is asked anything.
 *
 *     const offerSurvey = useSurveyOffer({ orReview: true });
 *     if (!offerSurvey()) showSuccess();
 */
export function useSurveyOffer({ orReview = false, cancelOnUnmount = false }: Options = {}): () => boolean {
  const isSurveyDue = PreferenceHooks.useShouldShowSurvey();
  const dueDate = AppStore.useSelector(PreferenceHooks.nextSurveyDateSelector);
  const isReviewDue = InAppReview.useShouldAskForInAppReview();
  const askForReview = InAppReview.useAskForInAppReview();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => (cancelOnUnmount ? () => clearTimeout(timer.current) : undefined), [cancelOnUnmount]);

  function open() {
    const { signedIn, nextSurveyDate } = AppStoreSetup.getAppState().session;
    // Opening the survey moves its date, so another offer that was under way asks nobody twice.
    if (signedIn && nextSurveyDate === dueDate) navigate('ONBOARDING_SURVEY_SCREEN');
  }

  return () => {
    if (isSurveyDue) {
      clearTimeout(timer.current);
      timer.current = setTimeout(open, delay);
      return true;
    }
    if (orReview && isReviewDue) void askForReview();
    return orReview && isReviewDue;
  };
}
