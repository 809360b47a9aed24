/*
 * Builds the form for a Person from shared checks; the phone check follows the spread, so it takes
 * precedence.
 */
import type { Person } from '#/core/store/SessionSlice';
import { personChecks } from '#/features/sign_up/personChecks';
import { Form } from '#/form/engine/Form';
import { PhoneField } from '#/form/fields/PhoneField';

export const AccountForm = Form.Make<Person>()({
  ...personChecks,
  phone: ({ phone }) => PhoneField.validate(phone),
});
