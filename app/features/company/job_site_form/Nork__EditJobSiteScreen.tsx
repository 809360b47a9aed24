import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { useUpdateJobSite } from '#/features/company/JobSiteOperations';
import { JobSiteForm } from '#/features/company/job_site_form/JobSiteForm';
import { JobSiteInputs } from '#/features/company/job_site_form/JobSiteInputs';
import { Nork__JobSiteFormView } from '#/features/company/job_site_form/Nork__JobSiteFormView';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__EditJobSiteScreen() {
  const { jobSite } = useRouteParams<'EDIT_JOB_SITE_SCREEN'>();
  const [update] = useUpdateJobSite();
  const form = useClosingForm(JobSiteForm, JobSiteInputs.fromJobSite(jobSite), (output, close) =>
    update({
      variables: { input: JobSiteInputs.toUpdate(output, jobSite) },
      onCompleted: closeWhenSaved('updated', t('job_site'), close),
    }),
  );
  return <Nork__JobSiteFormView form={form} />;
}
