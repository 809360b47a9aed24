/*
 * Defines what the form for a new member holds and checks: a name and at least one schedule are
 * required, an e-mail address is optional.
 */
import { Form } from '#/form/engine/Form';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';

export type NewMemberInput = {
  name: string;
  email: string;
  schedules: readonly Schedule[];
  groups: readonly Group[];
  timezone: string;
};

export const NewMemberForm = Form.Make<NewMemberInput>()({
  name: ({ name }) => Form.Validation.String.nonEmpty(name, t('name')),
  // Blanks alone become '', meaning no address instead of a wrong one.
  email: ({ email }) =>
    email.trim() === '' ? Form.Validation.ok('') : Form.Validation.String.email(email, t('email')),
  schedules: ({ schedules }) => Form.Validation.Array.nonEmpty(schedules, t('schedule')),
  groups: undefined,
  timezone: undefined,
});
