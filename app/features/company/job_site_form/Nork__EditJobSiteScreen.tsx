/*
 * Edits an existing job site in the shared form view. The route's job site is the starting point,
 * `JobSiteInputs` translates it in both directions, and a successful save closes the screen.
 */
import { closeWhenSaved } from '#/features/company/closeWhenSaved';
import { FullJobSitesNorkQuery, useUpdateJobSite } from '#/features/company/JobSiteOperations';
import { JobSiteForm } from '#/features/company/job_site_form/JobSiteForm';
import { JobSiteInputs } from '#/features/company/job_site_form/JobSiteInputs';
import { Nork__JobSiteFormView } from '#/features/company/job_site_form/Nork__JobSiteFormView';
import { useEditForm } from '#/form/engine/useEditForm';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { FullJobSite } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/** There is no query for one job site, and nobody has as many. */
const all = { first: 1000 };

export function Nork__EditJobSiteScreen() {
  const stored = useNewestRecord(FullJobSite, useRouteParams<'EDIT_JOB_SITE_SCREEN'>().jobSite);
  const [update] = useUpdateJobSite();
  // The groups in `together` are fields that describe one thing: an address is wrong beside
  // another place's coordinates, and a network needs both its name and its BSSID.
  const form = useEditForm(JobSiteForm, stored, {
    toInput: JobSiteInputs.fromJobSite,
    toSent: JobSiteInputs.toUpdate,
    together: [
      ['address', 'geoLat', 'geoLong'],
      ['wifiSsid', 'wifiBssid'],
    ],
    // Picks the job site out of the whole list by its id, and gives undefined if it isn't there.
    readNewest: (read) =>
      read(
        FullJobSitesNorkQuery.Query,
        all,
        ({ jobSites }) => jobSites?.edges?.find((edge) => edge?.node?.id === stored.id)?.node,
      ),
    save: (changes, close) =>
      update({
        variables: { input: { jobSiteId: stored.id, ...changes } },
        onCompleted: closeWhenSaved('updated', t('job_site'), close),
      }),
  });
  return <Nork__JobSiteFormView form={form} />;
}
