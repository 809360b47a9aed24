/*
 * Defines what the job site form holds and how it is checked: name, address and both coordinates
 * are required, and the other fields have no check.
 */
import { Form } from '#/form/engine/Form';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';

export type JobSiteFormInput = {
  name: string;
  address: string;
  geoLat: number | undefined;
  geoLong: number | undefined;
  /** The network counts as set only with both. */
  wifiSsid?: string;
  wifiBssid?: string;
  note: string;
  /** A whole number for an hour. */
  payRate?: number;
  /** Empty for all schedules. */
  schedules: readonly Schedule[];
};

/**
 * Typing an address sets no coordinates. In a new form that leaves both undefined until a
 * suggestion is chosen, and this message is what the person then sees.
 */
const located = (degrees: number | undefined) =>
  Form.Validation.Option.nonNone(degrees, undefined, t('new_job_site_screen.geographic_error_message'));

export const JobSiteForm = Form.Make<JobSiteFormInput>()({
  name: ({ name }) => Form.Validation.String.nonEmpty(name, t('name')),
  address: ({ address }) => Form.Validation.String.nonEmpty(address, t('address')),
  geoLat: ({ geoLat }) => located(geoLat),
  geoLong: ({ geoLong }) => located(geoLong),
  wifiSsid: undefined,
  wifiBssid: undefined,
  note: undefined,
  payRate: undefined,
  schedules: undefined,
});

export type JobSiteFormHandle = ReturnType<typeof JobSiteForm.useForm>;
