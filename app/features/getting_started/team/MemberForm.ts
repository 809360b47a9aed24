/*
 * Validates a new member: the name must be more than spaces, while a blank email passes and
 * becomes an empty string.
 */
import { Form } from '#/form/engine/Form';
import { t } from '#/i18n/I18n';

type MemberInput = { name: string; email: string; groupIds: readonly string[] };

export const MemberForm = Form.Make<MemberInput>()({
  name: ({ name }) => Form.Validation.String.nonEmpty(name.trim(), t('name')),
  email: ({ email }) =>
    email.trim() === '' ? Form.Validation.ok('') : Form.Validation.String.email(email, t('email')),
  groupIds: undefined,
});
