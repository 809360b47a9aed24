/*
 * Requires a reason on the second survey page, while the free-text explanation has no validator of
 * its own.
 */
import { Form } from '#/form/engine/Form';
import { t } from '#/i18n/I18n';

export const OnboardingSurveySecondStepForm = Form.Make<{
  reason: string | undefined;
  explanation: string;
}>()({
  reason: ({ reason }) =>
    Form.Validation.Option.nonNone(reason, undefined, t('onboarding_feedback_screen.reason_question_error')),
  explanation: undefined,
});
