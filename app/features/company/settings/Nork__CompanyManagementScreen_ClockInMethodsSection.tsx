import { type SectionProps, SettingRows } from '#/features/company/settings/SettingRows';
import { t } from '#/i18n/I18n';

/** How employees have to prove where they are when they clock in. */
export function Nork__CompanyManagementScreen_ClockInMethodsSection({ workspace }: SectionProps) {
  return (
    <SettingRows.Section title={t('company_management_screen.clock_in_methods.title')}>
      <SettingRows.Switch workspace={workspace} setting="facialClockIn" />
      <SettingRows.Switch workspace={workspace} setting="locationClockIn" />
      <SettingRows.Switch workspace={workspace} setting="wifiClockIn" />
    </SettingRows.Section>
  );
}
