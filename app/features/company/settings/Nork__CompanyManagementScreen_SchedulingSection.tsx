/*
 * Shows the switch for private scheduling and the duration after a shift's end at which employees
 * are clocked out automatically, repeating that duration in the description.
 */
import { Duration } from '#/core/time/Duration';
import { type SectionProps, SettingRows } from '#/features/company/settings/SettingRows';
import { t } from '#/i18n/I18n';

export function Nork__CompanyManagementScreen_SchedulingSection({ workspace }: SectionProps) {
  // Taken from the stored settings, so the description follows a change once the updated workspace
  // is passed in.
  const minutes = workspace.settings.autoClockOutAfterShiftEndTimeDuration;
  // The minutes go in whole, 90 as 90 and not as 1 and 30; the last argument is true for zero
  // alone.
  const duration = Duration.durationToFullString(0, 0, minutes, 0, 'hm', minutes === 0);
  return (
    <SettingRows.Section title={t('company_management_screen.scheduling.title')}>
      <SettingRows.Switch workspace={workspace} setting="privateScheduling" />
      <SettingRows.Duration
        workspace={workspace}
        setting="autoClockOutAfterShiftEndTimeDuration"
        label={t('company_management_screen.scheduling.auto_clock_out_duration.title')}
        description={t('company_management_screen.scheduling.auto_clock_out_duration.description', {
          duration,
        })}
      />
    </SettingRows.Section>
  );
}
