/*
 * Shows either the export form or a maintenance notice, depending on the route's `format`. The
 * form starts with the workspace's current month, and submitting it sends the range and the
 * optional filters to the server. When the mutation completes, a message page takes this screen's
 * place.
 */
import { endOfMonth, startOfMonth } from 'date-fns';
import { useEffect, useState } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { wholeDays } from '#/core/time/wholeDays';
import { ExportForm } from '#/features/schedule_views/export/ExportForm';
import { StatusRow } from '#/features/schedule_views/export/StatusRow';
import { ExportScheduleNorkMutation } from '#/features/team_schedule/SchedulingOperations';
import { Form } from '#/form/engine/Form';
import { Nork__Form_GroupSelect } from '#/form/pickers/Nork__Form_GroupSelect';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { ShiftState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { postHog } from '#/platform/postHog';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

type Input = {
  fromTime: Date;
  toTime: Date;
  /**
   * This and the two fields below narrow the export. Left undefined, they are sent as undefined
   * and the form shows them as all schedules, positions or statuses.
   */
  schedule?: Schedule;
  group?: Group;
  shiftStates?: readonly ShiftState[];
};

const ShiftScheduleExportForm = Form.Make<Input>()({
  fromTime: undefined,
  toTime: undefined,
  schedule: undefined,
  group: undefined,
  shiftStates: undefined,
});

function FormContent() {
  // The answer may come after the user has moved on, and `replace` would then act on another
  // screen, so the navigation goes through this.
  const whileInFront = useWhileInFront();
  const [exportSchedule] = ExportScheduleNorkMutation.use();
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  // With a `today` of 14 March the range starts as 1 to 31 March. `wholeDays` turns the two picked
  // dates into the bounds that are sent, and `slice` copies the read-only states into a mutable
  // array for the mutation's input.
  const form = ShiftScheduleExportForm.useForm(
    { fromTime: startOfMonth(today), toTime: endOfMonth(today) },
    ({ fromTime, toTime, schedule, group, shiftStates }, { notifyOnSuccess }) =>
      exportSchedule({
        variables: {
          input: {
            ...wholeDays(fromTime, toTime),
            scheduleId: schedule?.id,
            groupId: group?.id,
            shiftStates: shiftStates?.slice(),
            format: 'SPREADSHEET',
          },
        },
        // The form is told of the success first, while it is still mounted. The message then
        // replaces the form rather than covering it, so going back doesn't lead to a form that was
        // already sent.
        onCompleted() {
          notifyOnSuccess();
          whileInFront(() => navigate.replace('SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN'));
        },
      }),
  );
  return (
    <ExportForm form={form} buttonText={t('shift_schedule_export_screen.export')}>
      <Nork__Form_GroupSelect
        allowNone
        allowCreate={false}
        showRecommended={false}
        noneLabel={t('all_positions')}
        value={form.input.group}
        onSelect={form.updateGroup}
        disabled={form.submitting}
      />
      <StatusRow value={form.input.shiftStates} onChange={form.updateShiftStates} />
    </ExportForm>
  );
}

function UnderMaintenance() {
  // The client from the first render is kept, so the effect's dependency never changes and later
  // renders don't send the event again.
  const [client] = useState(postHog.useClient());
  useEffect(() => postHog.capture(client, AnalyticEvents.exportScheduleToImage), [client]);
  return (
    <GridLayout.Row style={{ paddingTop: Spacing.s4 }}>
      <Nork__UI_Text.Body style={{ flex: 1 }}>
        {t('shift_schedule_export_screen.export_to_image.under_maintenance')}
      </Nork__UI_Text.Body>
    </GridLayout.Row>
  );
}

/** Asks the server to e-mail a spreadsheet of shifts. */
export function Nork__ShiftScheduleExportToFileScreen() {
  // The two formats are separate components, so the form's hooks don't run for an image and the
  // maintenance event isn't sent for a spreadsheet.
  const { format } = useRouteParams<'SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN'>();
  return format === 'IMAGE' ? <UnderMaintenance /> : <FormContent />;
}
