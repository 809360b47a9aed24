/*
 * Translates a stored job site into the form's input, and that input into what creating and
 * updating send.
 */
import type { JobSiteFormInput } from '#/features/company/job_site_form/JobSiteForm';
import type { FullJobSite } from '#/graphql/fragments/schedules.generated';

/**
 * The form takes whole rates only, so a stored 12.75 becomes 12.
 */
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

/**
 * A note of blanks is left out, but a rate of 0 is sent.
 */
const toCreate = <Input extends JobSiteFormInput>({ note, payRate, schedules, ...place }: Input) => ({
  ...place,
  scheduleIds: schedules.map(({ id }) => id),
  note: note.trim() || undefined,
  payRate: payRate === undefined ? undefined : { rate: payRate },
});

/** What is left out keeps its stored value, and "NULL" clears it. */
function toUpdate(input: JobSiteFormInput) {
  // The defaults fill in for undefined only: an emptied note leaves `toCreate` as undefined and is
  // sent as "NULL".
  const { wifiSsid = 'NULL', wifiBssid = 'NULL', note = 'NULL', ...fields } = toCreate(input);
  return { ...fields, wifiSsid, wifiBssid, note };
}

export const JobSiteInputs = { fromJobSite, toCreate, toUpdate };
