/*
 * Defines what both position forms collect and check: only the name has a rule, and it must not be
 * empty.
 */
import { Form } from '#/form/engine/Form';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

export type GroupInput = { name: string; color: string; users: readonly User[] };

export const GroupForm = Form.Make<GroupInput>()({
  name: ({ name }) => Form.Validation.String.nonEmpty(name, t('name')),
  color: undefined,
  users: undefined,
});
