/*
 * Draws the schedule form from a single handle that holds the input, the check of the name, the
 * updaters and submit. Each row shows a value of form.input and reports a change through its
 * updater, which renders the view again with the new input. The map follows the chosen job site
 * and is left out when there is none.
 */
import { Nork__ScheduleFormView_Map } from '#/features/company/schedule_form/Nork__ScheduleFormView_Map';
import type { ScheduleFormHandle } from '#/features/company/schedule_form/ScheduleForm';
import { Form } from '#/form/engine/Form';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_EmployeesSelect } from '#/form/pickers/Nork__Form_EmployeesSelect';
import { Nork__Form_JobSiteSelect } from '#/form/pickers/Nork__Form_JobSiteSelect';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/**
 * The handle is the one prop, so the screen that made the form decides what saving does.
 */
type Props = { form: ScheduleFormHandle };

/**
 * The picker's choice goes straight to updateUsers, so it has to deliver whole users and not ids.
 */
function Nork__ScheduleFormView_EmployeesSelect({ form }: Props) {
  return <Nork__Form_EmployeesSelect value={form.input.users} type_="all" onSelect={form.updateUsers} />;
}

/** The rows of a schedule and the header's Save, the same for adding and for editing. */
export function Nork__ScheduleFormView({ form }: Props) {
  // scheduleId is undefined for a new schedule, and then the name field takes the focus at once.
  // An existing schedule opens without focus on it.
  const { scheduleId, name, defaultJobSite } = form.input;
  // While a save runs, the button shows it and the name and job site rows are locked.
  const { submitting } = form;
  // Set again on each render, so the button has the current submit and loading state.
  useHeader({ right: <Nork__UI_Button.SaveButton onPress={form.submit} loading={submitting} /> });
  // One element serves as the line in several places; this works because a React element is an
  // immutable description.
  const line = <Nork__UI_SeparatorLine marginLeft={0} />;
  return (
    <>
      <KeyboardScrollView>
        <TextInput
          placeholder={t('company_management_new_schedule_screen.name_placeholder')}
          style={Nork__UI_Text.Internal.Styles.headline}
          autoFocus={scheduleId === undefined}
          editable={!submitting}
          value={name}
          onChangeText={form.updateName}
          onBlur={form.blurName}
          error={Form.getError(form.nameResult)}
        />
        {line}
        <Nork__Form_JobSiteSelect
          title={t('company_management_new_schedule_screen.default_job_site')}
          value={defaultJobSite}
          disabled={submitting}
          onSelect={form.updateDefaultJobSite}
        />
        {line}
        <Nork__ScheduleFormView_EmployeesSelect form={form} />
        {line}
        {defaultJobSite && (
          <Nork__ScheduleFormView_Map geoLat={defaultJobSite.geoLat} geoLong={defaultJobSite.geoLong} />
        )}
      </KeyboardScrollView>
      <Nork__UI_KeyboardAccessoryNavigation />
    </>
  );
}
