/*
 * Checks the first survey page: a rate must be picked and at least one needed feature chosen,
 * otherwise the matching translated message becomes that question's error.
 */
import { Form } from '#/form/engine/Form';
import { t } from '#/i18n/I18n';

export type Rate = 'bad' | 'OK' | 'good';

type Input = { rate: Rate | undefined; neededFeatures: readonly string[] };

export const OnboardingSurveyFirstStepForm = Form.Make<Input>()({
  rate: ({ rate }) =>
    Form.Validation.Option.nonNone(rate, undefined, t('onboarding_feedback_screen.rate_question_error')),
  neededFeatures: ({ neededFeatures }) =>
    Form.Validation.Array.nonEmpty(
      neededFeatures,
      undefined,
      t('onboarding_feedback_screen.needed_features_question_error'),
    ),
});
