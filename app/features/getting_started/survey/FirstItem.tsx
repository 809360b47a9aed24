/*
 * Shows the first survey page, with one rating out of three and any number of features, both held
 * in a form. A valid submit first hands the rating to the parent through setRate, then sends both
 * answers in one mutation. Only when that completes does goNext turn the page, so after a failed
 * request the person is still here and can submit the same input again.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DeviceHooks } from '#/core/DeviceHooks';
import {
  OnboardingSurveyFirstStepForm,
  type Rate,
} from '#/features/getting_started/survey/OnboardingSurveyFirstStepForm';
import { AnswerSurveyNorkMutation } from '#/features/getting_started/survey/SurveyOperations';
import { SurveyPage } from '#/features/getting_started/survey/SurveyPage';
import { Form } from '#/form/engine/Form';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { type Choice, ChoiceBox } from '#/ui/controls/ChoiceBox';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import type { ThemeColor } from '#/ui/theme/Theme';

const rates = [
  { icon: '☹\uFE0F', value: 'bad', text: 'rate_bad', color: 'pink' },
  { icon: '😐', value: 'OK', text: 'rate_ok', color: 'blue' },
  { icon: '😍', value: 'good', text: 'rate_great', color: 'green' },
] as const;

/**
 * Here value is the translation key as well, except for leave_request, whose label comes from the
 * onboarding_feedback_screen keys.
 */
const features = [
  { icon: '🌐', value: 'web_version' },
  { icon: '🗓', value: 'schedule' },
  { icon: '✉\uFE0F', value: 'inbox' },
  { icon: '📝', value: 'timesheet' },
  { icon: '🛫', value: 'leave_request' },
  { icon: '🕒', value: 'attendance_tracking' },
] as const;

type BoxProps<Value> = Choice<Value> & { icon: string; role: 'radio' | 'checkbox'; textColor?: ThemeColor };

function EmojiBox<Value>({ icon, textColor, ...props }: BoxProps<Value>) {
  return (
    <ChoiceBox {...props} columns={2}>
      <Nork__UI_Text.Body style={styles.emoji}>{icon}</Nork__UI_Text.Body>
      <Nork__UI_Text.Caption1 color={textColor} style={styles.label}>
        {props.text}
      </Nork__UI_Text.Caption1>
    </ChoiceBox>
  );
}

/** How the person likes the application, and what they miss. */
export function FirstItem({ goNext, setRate }: { goNext: () => void; setRate: (rate: Rate) => void }) {
  // Takes the first word of the name: ' First Last ' gives 'First'. Without trim, the leading
  // space would make the first word empty. An empty name stays an empty string.
  const [name = ''] = CurrentUserHooks.useCurrentUser().name.trim().split(' ');
  const [answerSurvey] = AnswerSurveyNorkMutation.use();
  // Both questions start unanswered, and submitting them like that shows an error under each
  // instead of sending anything.
  const form = OnboardingSurveyFirstStepForm.useForm(
    { rate: undefined, neededFeatures: [] },
    ({ rate, neededFeatures }, { notifyOnSuccess }) => {
      // Set before the request, so the parent already has the rating when goNext shows the second
      // page. If the request fails and the person picks another rate, the next submit overwrites
      // it.
      setRate(rate);
      // Answers are evaluated by these texts, so they are the same in every language.
      const answers = [
        { question: 'How has your experience with the Norvik app been so far?', answer: rate },
        {
          question: 'Which feature of the Norvik app you want to have or improve?',
          answer: neededFeatures.join(', '),
        },
      ];
      return answerSurvey({
        variables: { input: { answers } },
        onCompleted() {
          goNext();
          notifyOnSuccess();
          Analytics.logEvent(AnalyticEvents.submitSurvey);
        },
      });
    },
  );
  const toggleFeature = (feature: string) =>
    form.updateNeededFeatures((input, value) => {
      // A new feature goes to the end, so the joined answer follows the order of ticking. Pressing
      // schedule, inbox, schedule, schedule gives [schedule], [schedule, inbox], [inbox] and
      // [inbox, schedule]. Both branches build a new array and leave the old input untouched.
      const others = input.neededFeatures.filter((other) => other !== value);
      return { ...input, neededFeatures: input.neededFeatures.includes(value) ? others : [...others, value] };
    }, feature);

  // On a small phone this message lies below the edge.
  const featuresError = Form.getError(form.neededFeaturesResult);
  const [scrollView, scrollToEnd] = DeviceHooks.useScrollViewScrollToEnd();
  // Scrolls when the message appears, not at each render, so later choices don't pull the page
  // down again. This relies on scrollToEnd staying the same function between renders.
  useEffect(() => {
    if (featuresError) scrollToEnd();
  }, [featuresError, scrollToEnd]);

  return (
    <SurveyPage scrollView={scrollView} submitting={form.submitting} onSubmit={form.submit}>
      <Nork__UI_Text.SubHead color="secondaryLabel" style={NorkStyles.textCenter}>
        {t('onboarding_feedback_screen.subtitle', { name, amount: '$100' })}
      </Nork__UI_Text.SubHead>
      <SurveyPage.Question
        text={t('onboarding_feedback_screen.rate_question')}
        error={Form.getError(form.rateResult)}
      >
        {rates.map(({ icon, value, text, color }) => (
          <EmojiBox
            key={value}
            role="radio"
            icon={icon}
            value={value}
            text={t(`onboarding_feedback_screen.${text}`)}
            textColor={color}
            selected={form.input.rate === value}
            onPress={(rate) => form.updateRate(rate)}
          />
        ))}
      </SurveyPage.Question>
      <SurveyPage.Question
        text={t('onboarding_feedback_screen.needed_features_question')}
        error={featuresError}
      >
        {features.map(({ icon, value }) => (
          <EmojiBox
            key={value}
            role="checkbox"
            icon={icon}
            value={value}
            text={t(value === 'leave_request' ? 'onboarding_feedback_screen.leave_request' : value)}
            selected={form.input.neededFeatures.includes(value)}
            onPress={toggleFeature}
          />
        ))}
      </SurveyPage.Question>
    </SurveyPage>
  );
}

const styles = StyleSheet.create({
  emoji: { fontSize: 28, lineHeight: 36 },
  label: { maxWidth: '100%', ...NorkStyles.textBold, ...NorkStyles.textCenter },
});
