import { useCreateJobSite } from '#/features/company/JobSiteOperations';
import { JobSiteForm } from '#/features/company/job_site_form/JobSiteForm';
import { JobSiteInputs } from '#/features/company/job_site_form/JobSiteInputs';
import { Nork__JobSiteFormView } from '#/features/company/job_site_form/Nork__JobSiteFormView';
import { useCloseWhenSaved } from '#/features/company/useCloseWhenSaved';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__NewJobSiteScreen() {
  const { schedule } = useRouteParams<'NEW_JOB_SITE_SCREEN'>();
  const [create] = useCreateJobSite();
  const close = useCloseWhenSaved('created', t('job_site'));
  const form = JobSiteForm.useForm(
    {
      name: '',
      address: '',
      geoLat: undefined,
      geoLong: undefined,
      note: '',
      schedules: schedule ? [schedule] : [],
    },
    (output, { notifyOnSuccess }) =>
      create({ variables: { input: JobSiteInputs.toCreate(output) }, onCompleted: close(notifyOnSuccess) }),
  );
  return <Nork__JobSiteFormView form={form} />;
}
