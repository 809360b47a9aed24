import { FlashMessage } from '#/core/FlashMessage';
import { Nork__PayPeriodFormView } from '#/features/company/pay_periods/Nork__PayPeriodFormView';
import { PayPeriodForm } from '#/features/company/pay_periods/PayPeriodForm';
import { PayPeriodOperations } from '#/features/company/pay_periods/PayPeriodOperations';
import { t } from '#/i18n/I18n';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__EditPayPeriodScreen() {
  const { payPeriod } = useRouteParams<'COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN'>();
  const { id, name, period, endDate, isDefault } = payPeriod;
  const [update] = PayPeriodOperations.useUpdatePayPeriod();
  const leave = useLeaveGuard({ when: false, message: '' });
  const form = PayPeriodForm.useForm(
    { name, period, payEndDate: PayPeriodForm.endDateOf(period, endDate), isDefault, users: [] },
    (output, { notifyOnSuccess }) =>
      update({
        variables: { input: { id, ...PayPeriodForm.toInput(output) } },
        onCompleted() {
          notifyOnSuccess();
          FlashMessage.showSuccessMessage(
            'updated',
            1,
            t('company_management_new_pay_period_screen.pay_period'),
          );
          leave();
        },
      }),
  );
  return <Nork__PayPeriodFormView form={form} isEdit />;
}
