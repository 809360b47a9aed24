import { useUpdateJobSite } from '#/features/company/JobSiteOperations';
import { JobSiteForm } from '#/features/company/job_site_form/JobSiteForm';
import { JobSiteInputs } from '#/features/company/job_site_form/JobSiteInputs';
import { Nork__JobSiteFormView } from '#/features/company/job_site_form/Nork__JobSiteFormView';
import { useCloseWhenSaved } from '#/features/company/useCloseWhenSaved';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__EditJobSiteScreen() {
  const { jobSite } = useRouteParams<'EDIT_JOB_SITE_SCREEN'>();
  const [update] = useUpdateJobSite();
  const close = useCloseWhenSaved('updated', t('job_site'));
  const form = JobSiteForm.useForm(JobSiteInputs.fromJobSite(jobSite), (output, { notifyOnSuccess }) =>
    update({
      variables: { input: JobSiteInputs.toUpdate(output, jobSite) },
      onCompleted: close(notifyOnSuccess),
    }),
  );
  return <Nork__JobSiteFormView form={form} />;
}
