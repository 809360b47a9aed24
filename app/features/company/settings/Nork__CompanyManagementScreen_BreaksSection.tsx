/*
 * Shows one switch in a titled section, for the automatic deduction of unpaid breaks;
 * SettingRows.Switch gets the workspace and the setting's name.
 */
import { type SectionProps, SettingRows } from '#/features/company/settings/SettingRows';
import { t } from '#/i18n/I18n';

export function Nork__CompanyManagementScreen_BreaksSection({ workspace }: SectionProps) {
  return (
    <SettingRows.Section title={t('company_management_screen.breaks.title')}>
      <SettingRows.Switch workspace={workspace} setting="autoDeductUnpaidBreaks" />
    </SettingRows.Section>
  );
}
