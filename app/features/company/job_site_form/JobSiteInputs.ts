import type { JobSiteFormInput } from '#/features/company/job_site_form/JobSiteForm';
import type { FullJobSite } from '#/graphql/fragments/schedules.generated';
import type { CreateJobSiteInput, UpdateJobSiteInput } from '#/graphql/schema.generated';

type Output = JobSiteFormInput & { geoLat: number; geoLong: number };

function fromJobSite(jobSite: FullJobSite): JobSiteFormInput {
  const { name, address, geoLat, geoLong, wifiSsid, wifiBssid, note, payRate, schedules } = jobSite;
  return {
    name,
    address,
    geoLat,
    geoLong,
    wifiSsid: wifiSsid ?? undefined,
    wifiBssid: wifiBssid ?? undefined,
    note: note ?? '',
    payRate: payRate ? Math.trunc(payRate.rate) : undefined,
    schedules,
  };
}

const toCreate = ({ note, payRate, schedules, ...place }: Output): CreateJobSiteInput => ({
  ...place,
  scheduleIds: schedules.map(({ id }) => id),
  note: note.trim() || undefined,
  payRate: payRate === undefined ? undefined : { rate: payRate },
});

/** What is left out keeps its stored value, and "NULL" clears it. */
function toUpdate(output: Output, stored: FullJobSite): UpdateJobSiteInput {
  const input = toCreate(output);
  return {
    ...input,
    jobSiteId: stored.id,
    wifiSsid: input.wifiSsid ?? 'NULL',
    wifiBssid: input.wifiBssid ?? 'NULL',
    note: input.note ?? 'NULL',
    // The form holds only the whole part of a stored rate.
    payRate: output.payRate === fromJobSite(stored).payRate ? undefined : input.payRate,
  };
}

export const JobSiteInputs = { fromJobSite, toCreate, toUpdate };
