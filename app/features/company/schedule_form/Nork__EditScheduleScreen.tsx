/*
 * Edits the schedule whose id is in the route. StoredRecord hands the queried record to Content,
 * which fills the shared schedule form with it. A save sends the changes together with the
 * members, and closing is left to closeWhenSaved.
 */
import { buildSchedulesUsersInput } from '#/features/company/buildSchedulesUsersInput';
import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { useUpdateSchedule } from '#/features/company/ScheduleOperations';
import { Nork__ScheduleFormView } from '#/features/company/schedule_form/Nork__ScheduleFormView';
import { ScheduleForm } from '#/features/company/schedule_form/ScheduleForm';
import { ScheduleNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { Edits } from '#/form/engine/Edits';
import { StoredRecord } from '#/form/engine/StoredRecord';
import { useEditForm } from '#/form/engine/useEditForm';
import type { FullSchedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';

/**
 * A component of its own, because its hooks need a loaded schedule and cannot be called inside the
 * render callback below.
 */
function Content({ schedule }: { schedule: FullSchedule }) {
  const [update] = useUpdateSchedule();
  const form = useEditForm(ScheduleForm, schedule, {
    // Turns the record into form input: each membership becomes its plain user, and a null job
    // site becomes undefined, as the optional field has no null.
    toInput: ({ id, name, schedulesUsers, defaultJobSite }) => ({
      scheduleId: id,
      name,
      users: schedulesUsers.map(({ user }) => user),
      defaultJobSite: defaultJobSite ?? undefined,
    }),
    lists: { users: Edits.byId },
    // The same query and id as the screen's own.
    readNewest: (read) => read(ScheduleNorkQuery.Query, { id: schedule.id }, (data) => data.schedule),
    // A cleared job site goes out as 'NULL'. An undefined value would be dropped from the JSON,
    // and clearing would look like no change. Users are missing here because save adds them.
    toSent: ({ name, defaultJobSite }) => ({ name, defaultJobSiteId: defaultJobSite?.id ?? 'NULL' }),
    // The members are worked out from the stored record and the chosen users together, apart from
    // the other changes.
    save: (changes, close, { stored, input }) =>
      update({
        variables: {
          input: {
            scheduleId: stored.id,
            ...changes,
            schedulesUsers: buildSchedulesUsersInput(stored, input.users),
          },
        },
        onCompleted: closeWhenSaved('updated', t('schedule'), close),
      }),
  });
  return <Nork__ScheduleFormView form={form} />;
}

export function Nork__EditScheduleScreen() {
  const { scheduleId } = useRouteParams<'COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN'>();
  const query = ScheduleNorkQuery.use({ id: scheduleId });
  return (
    <StoredRecord query={query} empty={<Nork__UI_ErrorScreen.Unexpected />}>
      {(schedule) => <Content schedule={schedule} />}
    </StoredRecord>
  );
}
