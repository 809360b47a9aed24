/*
 * Holds what is typed for both methods side by side, and checks it by the method chosen.
 */
import { Form } from '#/form/engine/Form';
import { PhoneField, type PhoneNumber } from '#/form/fields/PhoneField';
import { t } from '#/i18n/I18n';

export type RequestLoginCodeInput = {
  method: 'EMAIL' | 'PHONE_NUMBER';
  email: string;
  phone: PhoneNumber;
};

const { Validation } = Form;

/** Only the field that shows is asked. */
export const RequestLoginCodeForm = Form.Make<RequestLoginCodeInput>()({
  method: undefined,
  // An address left half typed passes while the phone is in use; otherwise a hidden field would
  // stop the submit.
  email: ({ method, email }) =>
    method === 'EMAIL' ? Validation.String.email(email, t('email')) : Validation.ok(email),
  phone: ({ method, phone }) =>
    method === 'PHONE_NUMBER' ? PhoneField.validate(phone) : Validation.ok(phone),
});
