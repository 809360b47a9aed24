import { useState } from 'react';
import { buildSchedulesUsersInput } from '#/features/company/buildSchedulesUsersInput';
import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { useUpdateSchedule } from '#/features/company/ScheduleOperations';
import { Nork__ScheduleFormView } from '#/features/company/schedule_form/Nork__ScheduleFormView';
import { ScheduleForm } from '#/features/company/schedule_form/ScheduleForm';
import { ScheduleNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { useClosingForm } from '#/form/engine/useClosingForm';
import type { FullSchedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { QueryView } from '#/ui/status/QueryView';

function Content({ schedule }: { schedule: FullSchedule }) {
  // Members are compared with those that the form began with: whoever has joined since must not count as removed.
  const [stored] = useState(schedule);
  const [update] = useUpdateSchedule();
  const form = useClosingForm(
    ScheduleForm,
    {
      scheduleId: stored.id,
      name: stored.name,
      users: stored.schedulesUsers.map(({ user }) => user),
      defaultJobSite: stored.defaultJobSite ?? undefined,
    },
    ({ name, users, defaultJobSite }, close) =>
      update({
        variables: {
          input: {
            scheduleId: stored.id,
            name,
            schedulesUsers: buildSchedulesUsersInput(stored, users),
            defaultJobSiteId: defaultJobSite?.id ?? 'NULL',
          },
        },
        onCompleted: closeWhenSaved('updated', t('schedule'), close),
      }),
  );
  return <Nork__ScheduleFormView form={form} />;
}

export function Nork__EditScheduleScreen() {
  const { scheduleId } = useRouteParams<'COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN'>();
  const query = ScheduleNorkQuery.use({ id: scheduleId });
  return (
    <QueryView query={query} showsBar={false} empty={<Nork__UI_ErrorScreen.Unexpected />}>
      {(schedule) => <Content schedule={schedule} />}
    </QueryView>
  );
}
