import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { Nork__PayPeriodFormView } from '#/features/company/pay_periods/Nork__PayPeriodFormView';
import { PayPeriodForm } from '#/features/company/pay_periods/PayPeriodForm';
import { PayPeriodOperations } from '#/features/company/pay_periods/PayPeriodOperations';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__EditPayPeriodScreen() {
  const { payPeriod } = useRouteParams<'COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN'>();
  const { id, name, period, endDate, isDefault } = payPeriod;
  const [update] = PayPeriodOperations.useUpdatePayPeriod();
  const form = useClosingForm(
    PayPeriodForm,
    { name, period, payEndDate: PayPeriodForm.endDateOf(period, endDate), isDefault, users: [] },
    (output, close) =>
      update({
        variables: { input: { id, ...PayPeriodForm.toInput(output) } },
        onCompleted: closeWhenSaved(
          'updated',
          t('company_management_new_pay_period_screen.pay_period'),
          close,
        ),
      }),
  );
  return <Nork__PayPeriodFormView form={form} isEdit />;
}
