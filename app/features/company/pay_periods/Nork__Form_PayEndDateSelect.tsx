/*
 * Lets the user pick the day on which a pay period ends, as a row that opens a list of choices.
 * The period selects the list: days of the month for 'MONTHLY', weekdays for the others. Options
 * and value are PayEndDate objects, labelled by getLabel and compared by content.
 */
import isEqual from 'fast-deep-equal';
import { SharedUtils } from '#/core/SharedUtils';
import { DateFormat } from '#/core/time/DateFormat';
import { ChoiceRow } from '#/features/company/ChoiceRow';
import type { PaySelectProps } from '#/features/company/pay_periods/Nork__Form_PayPeriodSelect';
import type { PayEndDate } from '#/features/company/pay_periods/PayPeriodForm';
import { Nork__Form_SelectField } from '#/form/fields/Nork__Form_SelectField';
import type { Selectable } from '#/form/pickers/Selectable';
import type { PayFrequency } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

/**
 * Days count from 0: a length of 7 gives 0 to 6, and a length of 29 gives 0 to 28.
 */
const days = (kind: PayEndDate['kind'], length: number) =>
  Array.from({ length }, (_, day) => ({ kind, day }));
const weeklyEndDates = days('WEEKLY', 7);
/** The last day, and those that every month has. */
const monthlyEndDates = days('MONTHLY', 29);

/**
 * Goes by the date's own kind, not by the period chosen in the form. Weekday 7 has no entry in the
 * list and reads as invalid; monthly day 0 reads as the last date, and 15 as an ordinal.
 */
function getLabel(date: PayEndDate | undefined): string {
  if (!date) return t('none');
  const { kind, day } = date;
  if (kind === 'WEEKLY') return weeklyEndDates[day] ? DateFormat.weekDayName(day) : t('invalid');
  return day === 0
    ? t('company_management_new_pay_period_screen.last_date_of_month')
    : SharedUtils.IntEx.ordinal(day);
}

/**
 * Values are compared by content because endDateOf builds a new object each time; with ===, the
 * current value would not match its option in the list.
 */
const PayEndDateSelectable: Selectable<PayEndDate, PayEndDate> = {
  getLabel,
  getValue: (date) => date,
  getIsSelectable: () => true,
  compareValue: isEqual,
};
const PayEndDateSelectField = Nork__Form_SelectField.Make(PayEndDateSelectable);

type Props = PaySelectProps<PayEndDate> & { payPeriod?: PayFrequency };

/** The day that ends each pay period. */
function PayEndDateSelect({ payPeriod, onSelect, disabled, error, ...field }: Props) {
  const title = t('company_management_new_pay_period_screen.pay_end_date');
  return (
    <PayEndDateSelectField.SingleSelect
      {...field}
      title={title}
      data={payPeriod === 'MONTHLY' ? monthlyEndDates : weeklyEndDates}
      onSelect={disabled ? undefined : onSelect}
      render={(open) => (
        <ChoiceRow label={title} value={getLabel(field.value)} error={error} onPress={open} />
      )}
    />
  );
}

export const Nork__Form_PayEndDateSelect = Object.assign(PayEndDateSelect, {
  weeklyEndDates,
  monthlyEndDates,
  PayEndDateSelectable,
  PayEndDateSelectField,
});
