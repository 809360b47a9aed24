/*
 * Checks the length of a login code before it is sent. Whether it is the right code, only the
 * request can tell.
 */
import { Form } from '#/form/engine/Form';
import type { ValidationResult } from '#/form/engine/Validation';
import { t } from '#/i18n/I18n';

const { Validation } = Form;

const validLoginCodeLength = 4;

function loginCodeValidator(code: string): ValidationResult<string> {
  if (code.length === validLoginCodeLength) return Validation.ok(code);
  // '12' gets the message about the length, while an empty code is told that the field is
  // required.
  if (code !== '')
    return Validation.error(
      t('sign_in_verification_screen.code_length_error_message', { length: validLoginCodeLength }),
    );
  const fieldName = t('sign_in_verification_screen.code');
  return Validation.error(t('form.validations.string.nonEmpty.long', { fieldName }));
}

/**
 * The rule and the length go out with the form, so that others can share them.
 */
export const VerifyLoginCodeForm = {
  ...Form.Make<{ code: string }>()({ code: ({ code }) => loginCodeValidator(code) }),
  loginCodeValidator,
  validLoginCodeLength,
};
