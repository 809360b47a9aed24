/*
 * Lays out the rounding settings: the switch for automatic rounding, then a group each for start
 * time, end time and break. A group joins the switches that round to the schedule with a
 * RoundingPicker, whose "of" names the setting it edits.
 */
import { View } from 'react-native';
import { RoundingPicker } from '#/features/company/settings/RoundingPicker';
import { type SectionProps, SettingRows } from '#/features/company/settings/SettingRows';
import { t } from '#/i18n/I18n';

/** The rules by which the server rounds timesheets. They also hold for rounding on request, so all stay enabled. */
export function Nork__CompanyManagementScreen_TimesheetsSection({ workspace }: SectionProps) {
  // Each View makes one child of the section out of a picker and its switches, so they stay
  // together as a group. The end time has two switches, for ending after and before the scheduled
  // time.
  return (
    <SettingRows.Section
      title={t('timesheet_plural')}
      note={t('company_management_screen.timesheets.rounding_description')}
    >
      <SettingRows.Switch workspace={workspace} setting="timesheetAutoRound" />
      <View>
        <SettingRows.Switch workspace={workspace} setting="timesheetRoundStartTimeToScheduledTimeIfEarlier" />
        <RoundingPicker workspace={workspace} of="StartTime" />
      </View>
      <View>
        <SettingRows.Switch workspace={workspace} setting="timesheetRoundEndTimeToScheduledTimeIfAfter" />
        <SettingRows.Switch workspace={workspace} setting="timesheetRoundEndTimeToScheduledTimeIfEarlier" />
        <RoundingPicker workspace={workspace} of="EndTime" />
      </View>
      <View>
        <SettingRows.Switch workspace={workspace} setting="timesheetRoundBreakToScheduledBreakIfShorter" />
        <RoundingPicker workspace={workspace} of="Break" />
      </View>
    </SettingRows.Section>
  );
}
