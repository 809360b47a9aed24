/*
 * Shows the shared schedule form with nothing filled in and creates a schedule from its input. The
 * form passes a close callback to the save handler, which goes on to closeWhenSaved for when the
 * mutation completes.
 */
import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { useCreateSchedule } from '#/features/company/ScheduleOperations';
import { Nork__ScheduleFormView } from '#/features/company/schedule_form/Nork__ScheduleFormView';
import { ScheduleForm } from '#/features/company/schedule_form/ScheduleForm';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';

export function Nork__NewScheduleScreen() {
  const [create] = useCreateSchedule();
  const form = useClosingForm(
    ScheduleForm,
    { name: '', users: [] },
    ({ name, users, defaultJobSite }, close) => {
      // The mutation takes members by id, so the rest of each user is dropped.
      const schedulesUsers = users.map(({ id }) => ({ userId: id }));
      // Without a job site the id is undefined and JSON leaves it out. Nothing is stored yet, so
      // no 'NULL' is needed as in editing.
      return create({
        variables: { input: { name, schedulesUsers, defaultJobSiteId: defaultJobSite?.id } },
        onCompleted: closeWhenSaved('created', t('schedule'), close),
      });
    },
  );
  return <Nork__ScheduleFormView form={form} />;
}
