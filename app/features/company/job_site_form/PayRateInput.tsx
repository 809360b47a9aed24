/*
 * A number row for the hourly pay rate, with its label, its unit and a maximum length of nine.
 */
import { NumberRowInput } from '#/form/fields/NumberRowInput';
import { t } from '#/i18n/I18n';

type Props = { value: number; onChange: (value: number) => void };

export function PayRateInput(props: Props) {
  return (
    <NumberRowInput
      {...props}
      label={t('new_job_site_screen.pay_rate')}
      unit={t('new_job_site_screen.pay_rate_unit')}
      maxLength={9}
    />
  );
}
