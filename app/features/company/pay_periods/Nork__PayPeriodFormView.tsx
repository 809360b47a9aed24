/*
 * Lays out the pay calendar form that the new and edit screens share, with saving in the header
 * and a preview of the coming paydays at the bottom. The form handle owns the state: fields show
 * its input and report back through its update functions, so the preview follows each change at
 * once. While submitting, the name, both selects and the switch take no changes.
 */
import { Nork__Form_PayEndDateSelect } from '#/features/company/pay_periods/Nork__Form_PayEndDateSelect';
import { Nork__Form_PayPeriodSelect } from '#/features/company/pay_periods/Nork__Form_PayPeriodSelect';
import { Nork__PayPeriod_PaydaysPreview } from '#/features/company/pay_periods/Nork__PayPeriod_PaydaysPreview';
import {
  PayPeriodForm,
  type PayPeriodFormHandle,
  type PayPeriodInput,
} from '#/features/company/pay_periods/PayPeriodForm';
import { Form } from '#/form/engine/Form';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_EmployeesSelect } from '#/form/pickers/Nork__Form_EmployeesSelect';
import type { PayFrequency } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/**
 * The screens create the form and decide what submitting does; isEdit affects nothing here but the
 * note under the employees.
 */
type Props = { form: PayPeriodFormHandle; isEdit: boolean };

/** Another frequency begins with its first pay day. */
const withPeriod = (input: PayPeriodInput, period: PayFrequency): PayPeriodInput =>
  period === input.period ? input : { ...input, period, payEndDate: PayPeriodForm.endDateOf(period) };

/**
 * Shows the people to be added, a list that starts empty on both screens. The note's translation
 * key is built from isEdit, so both the 'edit' and the 'new' variant must exist.
 */
function Nork__PayPeriodFormView_EmployeesSelect({ form, isEdit }: Props) {
  return (
    <Nork__Form_EmployeesSelect
      type_="manager"
      value={form.input.users}
      onSelect={form.updateUsers}
      note={t(`company_management_${isEdit ? 'edit' : 'new'}_pay_period_screen.employee_note`)}
    />
  );
}

/**
 * Period and end date change together through withPeriod. Going from monthly on the 15th to weekly
 * resets the day to 0, a Sunday, since 15 is no weekday; picking the same period again keeps the
 * day. The preview depends on this, as it receives the bare day number and reads it according to
 * the period.
 */
export function Nork__PayPeriodFormView({ form, isEdit }: Props) {
  // Both selects may report undefined, which their handlers ignore, so the input keeps a period
  // and an end date. The date guard tests the object and not its day, so day 0 gets through.
  const { input } = form;
  const { submitting } = form;
  useHeader({ right: <Nork__UI_Button.SaveButton loading={submitting} onPress={form.submit} /> });
  return (
    <KeyboardScrollView>
      <TextInput
        autoFocus
        style={Nork__UI_Text.Internal.Styles.headline}
        placeholder={t('company_management_new_pay_period_screen.name_placeholder')}
        value={input.name}
        onChangeText={form.updateName}
        onBlur={form.blurName}
        editable={!submitting}
        error={Form.getError(form.nameResult)}
      />
      <Nork__UI_SeparatorLine />
      <Nork__Form_PayPeriodSelect
        value={input.period}
        onSelect={(period) => period && form.updatePeriod(withPeriod, period)}
        disabled={submitting}
      />
      <Nork__UI_SeparatorLine />
      <Nork__Form_PayEndDateSelect
        payPeriod={input.period}
        value={input.payEndDate}
        onSelect={(date) => date && form.updatePayEndDate(date)}
        disabled={submitting}
      />
      <Nork__UI_SeparatorLine />
      <Nork__PayPeriodFormView_EmployeesSelect form={form} isEdit={isEdit} />
      <Nork__UI_SeparatorLine />
      <Nork__Form_SwitchInput
        label={t('default')}
        value={input.isDefault}
        onValueChange={form.updateIsDefault}
        disabled={submitting}
      />
      <Nork__UI_SeparatorLine />
      <Nork__PayPeriod_PaydaysPreview period={input.period} endDateNumber={input.payEndDate.day} />
    </KeyboardScrollView>
  );
}
