import { FlashMessage } from '#/core/FlashMessage';
import { Nork__PayPeriodFormView } from '#/features/company/pay_periods/Nork__PayPeriodFormView';
import { PayPeriodForm } from '#/features/company/pay_periods/PayPeriodForm';
import { PayPeriodOperations } from '#/features/company/pay_periods/PayPeriodOperations';
import { t } from '#/i18n/I18n';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';

export function Nork__NewPayPeriodScreen() {
  const [create] = PayPeriodOperations.useCreatePayPeriod();
  const leave = useLeaveGuard({ when: false, message: '' });
  const form = PayPeriodForm.useForm(
    {
      name: '',
      period: 'MONTHLY',
      payEndDate: PayPeriodForm.endDateOf('MONTHLY'),
      isDefault: false,
      users: [],
    },
    (output, { notifyOnSuccess }) =>
      create({
        variables: { input: PayPeriodForm.toInput(output) },
        onCompleted() {
          notifyOnSuccess();
          FlashMessage.showSuccessMessage(
            'created',
            1,
            t('company_management_new_pay_period_screen.pay_period'),
          );
          leave();
        },
      }),
  );
  return <Nork__PayPeriodFormView form={form} isEdit={false} />;
}
