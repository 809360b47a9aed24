/*
 * Wraps the generated survey mutation so that components can use it as a hook.
 */
import { AnswerSurveyMutation } from '#/features/getting_started/survey/SurveyOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';

export const AnswerSurveyNorkMutation = NorkMutation.Make({ Mutation: AnswerSurveyMutation });
