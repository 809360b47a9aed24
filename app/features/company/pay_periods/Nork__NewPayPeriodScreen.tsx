/*
 * Collects the details of a new pay calendar and creates it. The form's output goes through
 * toInput into the mutation, and closeWhenSaved handles the completion.
 */
import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { Nork__PayPeriodFormView } from '#/features/company/pay_periods/Nork__PayPeriodFormView';
import { PayPeriodForm } from '#/features/company/pay_periods/PayPeriodForm';
import { PayPeriodOperations } from '#/features/company/pay_periods/PayPeriodOperations';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';

export function Nork__NewPayPeriodScreen() {
  const [create] = PayPeriodOperations.useCreatePayPeriod();
  // Period and end date must start out agreeing: both are monthly here, and the default day 0
  // stands for the last of the month.
  const form = useClosingForm(
    PayPeriodForm,
    {
      name: '',
      period: 'MONTHLY',
      payEndDate: PayPeriodForm.endDateOf('MONTHLY'),
      isDefault: false,
      users: [],
    },
    (output, close) =>
      create({
        variables: { input: PayPeriodForm.toInput(output) },
        onCompleted: closeWhenSaved(
          'created',
          t('company_management_new_pay_period_screen.pay_period'),
          close,
        ),
      }),
  );
  return <Nork__PayPeriodFormView form={form} isEdit={false} />;
}
