/*
 * Defines the input, validation and conversions of the pay calendar form. endDateOf turns a stored
 * day number into a PayEndDate and toInput turns it back, so the kind exists within the form
 * alone.
 */
import { Form } from '#/form/engine/Form';
import type { User } from '#/graphql/fragments/users.generated';
import type { PayFrequency } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

/** A weekday, 0 being Sunday, or a day of the month, 0 being the last. */
export type PayEndDate = { kind: 'WEEKLY' | 'MONTHLY'; day: number };

export type PayPeriodInput = {
  name: string;
  period: PayFrequency;
  payEndDate: PayEndDate;
  isDefault: boolean;
  /** Who is to be added. */
  users: readonly User[];
};

/**
 * Only the name is validated; the other fields have no check.
 */
const definition = Form.Make<PayPeriodInput>()({
  name: ({ name }) => Form.Validation.String.nonEmpty(name, t('name')),
  period: undefined,
  payEndDate: undefined,
  isDefault: undefined,
  users: undefined,
});

/**
 * Biweekly shares the 'WEEKLY' kind, as it too ends on a weekday. Without a day, the result is
 * Sunday or the last of the month.
 */
const endDateOf = (period: PayFrequency, day = 0): PayEndDate => ({
  kind: period === 'MONTHLY' ? 'MONTHLY' : 'WEEKLY',
  day,
});

const toInput = ({ name, period, payEndDate, isDefault, users }: PayPeriodInput) => ({
  name,
  period,
  endDate: payEndDate.day,
  isDefault,
  userIds: users.map(({ id }) => id),
});

export const PayPeriodForm = { ...definition, endDateOf, toInput };

export type PayPeriodFormHandle = ReturnType<typeof PayPeriodForm.useForm>;
