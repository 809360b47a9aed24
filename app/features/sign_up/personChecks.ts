import type { Person } from '#/core/store/SessionSlice';
import { Form } from '#/form/engine/Form';
import { PhoneField } from '#/form/fields/PhoneField';
import { t } from '#/i18n/I18n';

/** The checks that the forms of founders and employees share. Blanks alone are no name. */
export const personChecks = {
  name: ({ name }: { name: string }) => Form.Validation.String.nonEmpty(name.trim(), t('name')),
  email: ({ email }: Person) => Form.Validation.String.email(email, t('email')),
};

export const blankPerson = (): Person => ({
  name: '',
  email: '',
  phone: { countryCode: PhoneField.getDeviceCountry(), rawNumber: '' },
});
