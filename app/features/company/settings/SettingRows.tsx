/*
 * Builds the rows and sections from which the company settings are put together. A row gets the
 * whole workspace and the name of one setting, reads its value from there and sends an update
 * holding just the workspace's id and that setting. Switches send their change directly, while
 * durations go through `QuickChanges`, which supplies the number on show.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { WorkspaceOperations } from '#/features/company/WorkspaceOperations';
import { Nork__NotificationSettingScreen_Switch } from '#/features/user_settings/Nork__NotificationSettingScreen_Switch';
import { Nork__Form_DurationInput } from '#/form/time/Nork__Form_DurationInput';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import { QuickChanges } from '#/graphql/QuickChanges';
import type { UpdateWorkspaceSettingsInput } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

export type SectionProps = { workspace: Workspace };

type Settings = Workspace['settings'];

/** The settings of one type that can be both read and changed. */
type SettingOf<Value> = {
  /**
   * A key whose value is of another type becomes `never`, and the lookup after the braces turns
   * the rest into a union. A number setting is thus left out of `SettingOf<boolean>`.
   */
  [Key in keyof Settings & keyof UpdateWorkspaceSettingsInput]: Settings[Key] extends Value ? Key : never;
}[keyof Settings & keyof UpdateWorkspaceSettingsInput];

/** Where each switch has its title and its description. */
const switchTexts = {
  facialClockIn: 'clock_in_methods.facial_recognition',
  locationClockIn: 'clock_in_methods.locations',
  wifiClockIn: 'clock_in_methods.wifi_network',
  privateScheduling: 'scheduling.private_scheduling',
  autoDeductUnpaidBreaks: 'breaks.auto_deduct_unpaid_breaks',
  timesheetAutoRound: 'timesheets.auto_round',
  timesheetRoundStartTimeToScheduledTimeIfEarlier: 'timesheets.round_start_time_to_scheduled_time_if_earlier',
  timesheetRoundEndTimeToScheduledTimeIfAfter: 'timesheets.round_end_time_to_scheduled_time_if_after',
  timesheetRoundEndTimeToScheduledTimeIfEarlier: 'timesheets.round_end_time_to_scheduled_time_if_earlier',
  timesheetRoundBreakToScheduledBreakIfShorter: 'timesheets.round_break_to_scheduled_break_if_shorter',
} as const satisfies Partial<Record<SettingOf<boolean>, string>>;

/**
 * One key picks the texts, reads the value and names the input field. For `wifiClockIn` the title
 * is at `company_management_screen.clock_in_methods.wifi_network.title`, and turning it on sends
 * `wifiClockIn: true`. A new switch needs its entry in `switchTexts` first.
 */
function Switch({ workspace, setting }: SectionProps & { setting: keyof typeof switchTexts }) {
  const [update, loading] = WorkspaceOperations.useUpdateWorkspaceSettings();
  return (
    <Nork__NotificationSettingScreen_Switch
      label={t(`company_management_screen.${switchTexts[setting]}.title`)}
      description={t(`company_management_screen.${switchTexts[setting]}.description`)}
      value={workspace.settings[setting]}
      disabled={loading}
      onChange={(isOn, ...outcomes) =>
        update({ input: { workspaceId: workspace.id, [setting]: isOn } }, ...outcomes)
      }
    />
  );
}

type DurationProps = SectionProps & { setting: SettingOf<number>; label: string; description?: string };

function Duration({ workspace, setting, ...row }: DurationProps) {
  const [update] = WorkspaceOperations.useUpdateWorkspaceSettings();
  // The row shows `minutes`, not the workspace's setting, so the comparison below is with what the
  // user sees.
  const [minutes, change] = QuickChanges.useValue(workspace.settings[setting], (wanted) =>
    update({ input: { workspaceId: workspace.id, [setting]: wanted } }),
  );
  return (
    <Nork__Form_DurationInput.DurationRowInput
      {...row}
      duration={minutes}
      onDurationCommit={(typed = 0) => {
        // A commit without a value counts as 0, and an unchanged one saves nothing. With 30 on
        // show, 30 is ignored, 45 is saved, and a cleared field saves 0.
        if (typed !== minutes) change(typed);
      }}
    />
  );
}

/**
 * The note stands below the table section, not as a row inside it.
 */
function Section({ title, note, children }: { title: string; note?: string; children: ReactNode }) {
  return (
    <>
      <Nork__UI_TableView.Section headerText={title} showHeaderSeparator={false} showFooterSeparator={false}>
        {children}
      </Nork__UI_TableView.Section>
      {note !== undefined && (
        <Nork__UI_Text.Footnote color="secondaryLabel" style={styles.note}>
          {note}
        </Nork__UI_Text.Footnote>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginHorizontal: GridMetrics.marginSize, marginVertical: Spacing.s4 },
});

/** What the sections of the company settings are made of. Each row saves its own setting. */
export const SettingRows = { Section, Switch, Duration };
