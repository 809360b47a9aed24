/*
 * Shows the survey's second page and sends its two answers in one mutation. A submit goes through
 * the form, whose handler builds the answers and, on completion, thanks the person, asks to go
 * back and may start the request for a store rating. The chosen reason drives both the selected
 * box and a scroll to the end, which brings the comment field into view.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import type { Rate } from '#/features/getting_started/survey/OnboardingSurveyFirstStepForm';
import { OnboardingSurveySecondStepForm } from '#/features/getting_started/survey/OnboardingSurveySecondStepForm';
import { ReasonBox } from '#/features/getting_started/survey/ReasonBox';
import { AnswerSurveyNorkMutation } from '#/features/getting_started/survey/SurveyOperations';
import { SurveyPage } from '#/features/getting_started/survey/SurveyPage';
import { Form } from '#/form/engine/Form';
import { TextField } from '#/form/fields/TextField';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { InAppReview } from '#/session/InAppReview';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Each value is both the answer that is sent and the last part of a translation key, so a renamed
 * value needs its text renamed too. The boxes appear in this order.
 */
const reasons = [
  'lack_of_features',
  'hard_to_use',
  'buggy',
  'cumbersome',
  'just_feeling',
  'dont_care',
] as const;

const reviewDelay = 1000;

/** Why the person feels that way. Whoever is happy is then asked for a rating in the store. */
export function SecondItem({ rate }: { rate?: Rate }) {
  const whileInFront = useWhileInFront();
  const borderColor = Theme.useColor('separator');
  const askForReview = InAppReview.useAskForInAppReview();
  const [answerSurvey] = AnswerSurveyNorkMutation.use();
  const form = OnboardingSurveySecondStepForm.useForm(
    { reason: undefined, explanation: '' },
    ({ reason, explanation }, { notifyOnSuccess }) => {
      // The questions are fixed English text rather than translations, so the answers are sent
      // under the same wording whatever language the app shows.
      const answers = [
        { question: 'Why do you feel that way?', answer: reason },
        { question: 'Do you have any comments or suggestions for us?', answer: explanation },
      ];
      return answerSurvey({
        variables: { input: { answers } },
        onCompleted() {
          FlashMessage.showCustomMessage({
            message: t('thankyou'),
            description: t('onboarding_feedback_screen.thanks_message'),
          });
          whileInFront(navigate.back);
          notifyOnSuccess();
          // A 'good' rate with 'buggy' asks for a rating; 'good' with 'dont_care', an 'OK' rate or
          // a missing one does not. The delay of 1000 ms starts after the availability check has
          // resolved, and the timer is not tied to this component, so it still fires once the page
          // is gone.
          if (rate === 'good' && reason !== 'dont_care')
            void InAppReview.isAvailable().then((canAsk) => canAsk && setTimeout(askForReview, reviewDelay));
          Analytics.logEvent(AnalyticEvents.submitSurvey);
        },
      });
    },
  );

  const { reason, explanation } = form.input;
  const [scrollView, scrollToEnd] = DeviceHooks.useScrollViewScrollToEnd();
  // The reason starts undefined, so nothing scrolls when the page opens. Changing from one reason
  // to another scrolls again.
  useEffect(() => {
    if (reason) scrollToEnd();
  }, [reason, scrollToEnd]);

  return (
    <SurveyPage scrollView={scrollView} submitting={form.submitting} onSubmit={form.submit}>
      <SurveyPage.Question
        text={t('onboarding_feedback_screen.reason_question')}
        error={Form.getError(form.reasonResult)}
      >
        {reasons.map((value) => (
          <ReasonBox
            key={value}
            value={value}
            text={t(`onboarding_feedback_screen.reason.${value}`)}
            selected={reason === value}
            onPress={(chosen) => form.updateReason(chosen)}
          />
        ))}
      </SurveyPage.Question>
      <SurveyPage.Question text={t('onboarding_feedback_screen.explanation_question')}>
        <TextField
          multiline
          accessibilityLabel={t('onboarding_feedback_screen.explanation_question')}
          placeholder={t('onboarding_feedback_screen.explanation_question_placeholder')}
          value={explanation}
          onChangeText={form.updateExplanation}
          style={[styles.comment, { borderColor }]}
        />
      </SurveyPage.Question>
    </SurveyPage>
  );
}

const styles = StyleSheet.create({
  comment: { minHeight: 80, borderWidth: 1, borderRadius: 8, padding: Spacing.s3 },
});
