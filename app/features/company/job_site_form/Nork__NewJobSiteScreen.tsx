/*
 * Adds a job site through the shared form view, starting from empty fields. A successful save
 * shows a message and closes the screen, while an answer without a record leaves it open.
 */
import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { useCreateJobSite } from '#/features/company/JobSiteOperations';
import { JobSiteForm } from '#/features/company/job_site_form/JobSiteForm';
import { JobSiteInputs } from '#/features/company/job_site_form/JobSiteInputs';
import { Nork__JobSiteFormView } from '#/features/company/job_site_form/Nork__JobSiteFormView';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__NewJobSiteScreen() {
  // Opened with a schedule, the form starts with just that one chosen. Without one the list is
  // empty, which stands for all schedules.
  const { schedule } = useRouteParams<'NEW_JOB_SITE_SCREEN'>();
  const [create] = useCreateJobSite();
  const form = useClosingForm(
    JobSiteForm,
    {
      name: '',
      address: '',
      geoLat: undefined,
      geoLong: undefined,
      note: '',
      schedules: schedule ? [schedule] : [],
    },
    (output, close) =>
      create({
        variables: { input: JobSiteInputs.toCreate(output) },
        onCompleted: closeWhenSaved('created', t('job_site'), close),
      }),
  );
  return <Nork__JobSiteFormView form={form} />;
}
