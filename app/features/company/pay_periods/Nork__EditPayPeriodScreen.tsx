/*
 * Edits the pay calendar handed over in the route params. Its newest record is turned into form
 * input, changed in the shared form view, and sent back as an update under the same id, after
 * which closeWhenSaved deals with the closing.
 */
import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { Nork__PayPeriodFormView } from '#/features/company/pay_periods/Nork__PayPeriodFormView';
import { PayPeriodForm } from '#/features/company/pay_periods/PayPeriodForm';
import { PayPeriodOperations } from '#/features/company/pay_periods/PayPeriodOperations';
import { PayPeriod, PayPeriodsQuery } from '#/features/company/pay_periods/PayPeriodOperations.generated';
import { useEditForm } from '#/form/engine/useEditForm';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__EditPayPeriodScreen() {
  const { payPeriod } = useRouteParams<'COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN'>();
  const { id } = payPeriod;
  const [update] = PayPeriodOperations.useUpdatePayPeriod();
  const form = useEditForm(PayPeriodForm, useNewestRecord(PayPeriod, payPeriod), {
    // The record holds a bare day number, so endDateOf adds the kind: 'MONTHLY' with 15 becomes {
    // kind: 'MONTHLY', day: 15 }. Users start empty because the field holds people to add, not
    // those already in the calendar.
    toInput: ({ name, period, endDate, isDefault }) => ({
      name,
      period,
      payEndDate: PayPeriodForm.endDateOf(period, endDate),
      isDefault,
      users: [],
    }),
    // What day an end date means depends on the period.
    together: [['period', 'payEndDate']],
    // Finds this calendar by id in the full list; the result is undefined if the list no longer
    // has it.
    readNewest: (read) =>
      read(PayPeriodsQuery, {}, ({ payPeriods }) => payPeriods.find((one) => one.id === id)),
    save: (_, close, { input }) =>
      update({
        variables: { input: { id, ...PayPeriodForm.toInput(input) } },
        onCompleted: closeWhenSaved(
          'updated',
          t('company_management_new_pay_period_screen.pay_period'),
          close,
        ),
      }),
  });
  return <Nork__PayPeriodFormView form={form} isEdit />;
}
