import { useCreateSchedule } from '#/features/company/ScheduleOperations';
import { Nork__ScheduleFormView } from '#/features/company/schedule_form/Nork__ScheduleFormView';
import { ScheduleForm } from '#/features/company/schedule_form/ScheduleForm';
import { useCloseWhenSaved } from '#/features/company/useCloseWhenSaved';
import { t } from '#/i18n/I18n';

export function Nork__NewScheduleScreen() {
  const [create] = useCreateSchedule();
  const close = useCloseWhenSaved('created', t('schedule'));
  const form = ScheduleForm.useForm(
    { name: '', users: [] },
    ({ name, users, defaultJobSite }, { notifyOnSuccess }) => {
      const schedulesUsers = users.map(({ id }) => ({ userId: id }));
      return create({
        variables: { input: { name, schedulesUsers, defaultJobSiteId: defaultJobSite?.id } },
        onCompleted: close(notifyOnSuccess),
      });
    },
  );
  return <Nork__ScheduleFormView form={form} />;
}
