/*
 * Lists sample states of the survey screen: untouched, submitted with nothing chosen, and the
 * second page reached through a series of steps.
 */
import type { SampleScreen } from '#server/sample/screens';

const survey = { route: 'ONBOARDING_SURVEY_SCREEN', as: 'employee' } as const;

export const screens: SampleScreen[] = [
  survey,
  { ...survey, state: 'nothing chosen', steps: ['submit'] },
  {
    ...survey,
    state: 'second page',
    steps: [
      'onboarding_feedback_screen.rate_ok',
      'web_version',
      'submit',
      'onboarding_feedback_screen.reason.buggy',
    ],
  },
];
