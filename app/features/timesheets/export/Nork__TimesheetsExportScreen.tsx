/*
 * Collects a period, a schedule and employees, and sends them as one export request. The shared
 * `ExportForm` draws the form, and this screen adds the note and the choice of employees. On
 * success the form is notified, the message screen takes its place and the survey is offered.
 */
import { endOfMonth, startOfMonth } from 'date-fns';
import { StyleSheet } from 'react-native';
import { ExportForm } from '#/features/schedule_views/export/ExportForm';
import { ExportTimesheetNorkMutation } from '#/features/timesheets/export/ExportTimesheetOperations';
import { type TimesheetsExport, toExportInput } from '#/features/timesheets/export/toExportInput';
import { Form } from '#/form/engine/Form';
import { Nork__Form_EmployeesSelect } from '#/form/pickers/Nork__Form_EmployeesSelect';
import type { Schedule } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { useSurveyOffer } from '#/session/useSurveyOffer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * The keys set out the form's fields. `useForm` below gives starting values to all but the
 * schedule, which stays unset until one is picked.
 */
const TimesheetsExportForm = Form.Make<TimesheetsExport>()({
  fromTime: undefined,
  toTime: undefined,
  schedule: undefined,
  users: undefined,
});

/**
 * Names the chosen schedule, or shows the general note while there is none.
 */
function Note({ schedule }: { schedule?: Schedule }) {
  return (
    <GridLayout.Row style={styles.note}>
      <Nork__UI_Icon.InformationIcon width={16} height={16} fill="secondaryLabel" stroke="none" />
      <Nork__UI_Text.Caption1 color="secondaryLabel" style={NorkStyles.flex}>
        {schedule
          ? t('timesheets_export_screen.schedule_selected_note', { scheduleName: schedule.name })
          : t('timesheets_export_screen.no_schedule_selected_note')}
      </Nork__UI_Text.Caption1>
    </GridLayout.Row>
  );
}

/** Asks the server to e-mail a spreadsheet of approved timesheets. */
export function Nork__TimesheetsExportScreen() {
  const whileInFront = useWhileInFront();
  const offerSurvey = useSurveyOffer();
  const [exportTimesheet] = ExportTimesheetNorkMutation.use();
  // The workspace's day decides which month is offered, not the device's.
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  // Starts with the whole current month: for 8 March, from the beginning of 1 March to the last
  // millisecond of 31 March. The empty list of users is shown as all employees, not as nobody.
  const form = TimesheetsExportForm.useForm(
    { fromTime: startOfMonth(today), toTime: endOfMonth(today), users: [] },
    (output, { notifyOnSuccess }) =>
      exportTimesheet({
        variables: { input: toExportInput(output) },
        // Nothing here runs before the server has answered, so a request that fails leaves the
        // form in place.
        onCompleted() {
          notifyOnSuccess();
          // Only the move to the next screen depends on `whileInFront`; the notice to the form and
          // the survey offer do not. The message replaces the form instead of being stacked on it.
          whileInFront(() => navigate.replace('TIMESHEETS_EXPORT_MESSAGE_SCREEN'));
          offerSurvey();
        },
      }),
  );
  // Read from the form's current input, so the note and the employees' field follow the schedule
  // as soon as it changes.
  const { schedule, users } = form.input;
  return (
    <ExportForm
      form={form}
      scheduleKind="payroll"
      note={<Note schedule={schedule} />}
      buttonText={t('timesheets_export_screen.export')}
      buttonStyle={styles.button}
    >
      <Nork__Form_EmployeesSelect
        type_="payroll"
        schedule={schedule}
        value={users}
        onSelect={form.updateUsers}
        renderEmptyValue={() => (
          <Nork__UI_Text.Body color="secondaryLabel">{t('all_employees')}</Nork__UI_Text.Body>
        )}
      />
    </ExportForm>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 56, gap: Spacing.s2 },
  button: { alignSelf: 'center', minWidth: 150, marginTop: 54 },
});
