/*
 * Lets the user pick how often people are paid, as a row that opens a list of three frequencies.
 * The labels come from getLabel, which the payroll setup list uses too, through the parts attached
 * to the component.
 */
import { ChoiceRow } from '#/features/company/ChoiceRow';
import { Nork__Form_SelectField } from '#/form/fields/Nork__Form_SelectField';
import type { Selectable } from '#/form/pickers/Selectable';
import type { PayFrequency } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

/**
 * Shared by both pay selects, each with its own value type. onSelect may receive undefined, so
 * callers have to handle an empty choice.
 */
export type PaySelectProps<Value> = {
  value?: Value;
  onSelect: (value: Value | undefined) => void;
  /** The options still open, but a choice is ignored. */
  disabled?: boolean;
  error?: string;
  allowNone?: boolean;
};

const payPeriodData: readonly PayFrequency[] = ['WEEKLY', 'BIWEEKLY', 'MONTHLY'];

/**
 * Biweekly is the fallback: whatever is neither 'WEEKLY' nor 'MONTHLY' gets its label. A further
 * frequency needs a branch here as well as an entry in payPeriodData.
 */
function getLabel(period: PayFrequency | undefined): string {
  if (period === undefined) return t('none');
  return t(period === 'WEEKLY' ? 'weekly' : period === 'MONTHLY' ? 'monthly' : 'biweekly');
}

const PayPeriodSelectable: Selectable<PayFrequency, PayFrequency> = {
  getLabel,
  getValue: (period) => period,
  getIsSelectable: () => true,
  compareValue: (one, other) => one === other,
};
const PayPeriodSelectField = Nork__Form_SelectField.Make(PayPeriodSelectable);

/** How often people are paid. */
function PayPeriodSelect({ onSelect, disabled, error, ...field }: PaySelectProps<PayFrequency>) {
  const title = t('company_management_new_pay_period_screen.pay_period');
  return (
    <PayPeriodSelectField.SingleSelect
      {...field}
      title={title}
      data={payPeriodData}
      onSelect={disabled ? undefined : onSelect}
      render={(open) => (
        <ChoiceRow label={title} value={getLabel(field.value)} error={error} onPress={open} />
      )}
    />
  );
}

export const Nork__Form_PayPeriodSelect = Object.assign(PayPeriodSelect, {
  payPeriodData,
  PayPeriodSelectable,
  PayPeriodSelectField,
});
