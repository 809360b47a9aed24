/*
 * Builds the general settings: time zone, typical work hours, common shift and first day of the
 * week. The time zone is saved as soon as it is chosen, through the workspace update, while the
 * first day of the week goes through the settings update and only after a confirmation. Both rows
 * show the stored value and cannot be opened while their own save is running.
 */
import timeZoneNames from '@vvo/tzdb/time-zones-names.json';
import { useMemo } from 'react';
import { View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { ChoiceRow } from '#/features/company/ChoiceRow';
import { CommonShiftTimePicker } from '#/features/company/settings/CommonShiftTimePicker';
import { type SectionProps, SettingRows } from '#/features/company/settings/SettingRows';
import { WorkspaceOperations } from '#/features/company/WorkspaceOperations';
import { Nork__Form_SelectField } from '#/form/fields/Nork__Form_SelectField';
import { t } from '#/i18n/I18n';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { NorkStyles } from '#/ui/theme/NorkStyles';

const { SingleSelect } = Nork__Form_SelectField.DefaultSelectField;

/**
 * The row shows the stored zone, so a new choice appears once the updated workspace is passed in.
 */
function TimeZoneRow({ workspace: { id: workspaceId, timezone: current } }: SectionProps) {
  const [update, loading] = WorkspaceOperations.useUpdateWorkspace();
  // The current zone is put first so that it can be chosen even if the list of names lacks it. The
  // Set then drops its second occurrence: with Africa/Accra stored, that name leads the list and
  // does not come again further down.
  const options = useMemo(
    () => [...new Set([current, ...timeZoneNames])].map((name) => ({ label: name, value: name })),
    [current],
  );
  const title = t('company_management_screen.general.timezone');
  return (
    <SingleSelect
      title={title}
      data={options}
      value={current}
      onSelect={(timezone) => update({ input: { workspaceId, timezone } })}
      render={(open) => <ChoiceRow label={title} value={current} onPress={loading ? undefined : open} />}
    />
  );
}

/** Another first day of the week builds all screens anew, this one too. */
function WeekStartRow({ workspace: { id: workspaceId, settings } }: SectionProps) {
  // Choosing a day opens this question, and without agreement nothing is sent.
  const confirm = DeviceHooks.useConfirmation();
  const [update, loading] = WorkspaceOperations.useUpdateWorkspaceSettings();
  const sunday = { label: t('datetime.day_names.full.sun'), value: 0 };
  const monday = { label: t('datetime.day_names.full.mon'), value: 1 };
  const title = t('company_management_screen.general.week_starts_on');
  // 0 is Sunday; any other stored value is labelled Monday, the one other choice.
  const { label } = settings.weekStartsOn === sunday.value ? sunday : monday;
  return (
    <>
      <SingleSelect
        title={title}
        data={[sunday, monday]}
        value={settings.weekStartsOn}
        onSelect={(weekStartsOn) =>
          confirm({
            message: t('company_management_screen.general.update_week_starts_on_confirmation'),
            confirmText: t('agree'),
            // While this runs, the row has no press handler and a modal layer shows a spinner. Its
            // onBack does nothing, so going back does not dismiss it before the answer is in.
            onConfirm: () => update({ input: { workspaceId, weekStartsOn } }),
          })
        }
        render={(open) => <ChoiceRow label={title} value={label} onPress={loading ? undefined : open} />}
      />
      <ModalLayer isShown={loading} animation="fade" onBack={() => {}}>
        <View style={[NorkStyles.flex, NorkStyles.center]}>
          <Nork__UI_LoadingSpinner size="large" />
        </View>
      </ModalLayer>
    </>
  );
}

/**
 * The note of this section is about the time zone, though it is given to the section as a whole.
 */
export function Nork__CompanyManagementScreen_GeneralSection({ workspace }: SectionProps) {
  return (
    <SettingRows.Section
      title={t('company_management_screen.general.title')}
      note={t('company_management_screen.general.timezone_description')}
    >
      <TimeZoneRow workspace={workspace} />
      <SettingRows.Duration
        workspace={workspace}
        setting="typicalWorkDuration"
        label={t('company_management_screen.general.typical_work_hours')}
      />
      <CommonShiftTimePicker workspace={workspace} />
      <WeekStartRow workspace={workspace} />
    </SettingRows.Section>
  );
}
