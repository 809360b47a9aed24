import { SharedUtils } from '#/core/SharedUtils';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { inSentence, t } from '#/i18n/I18n';

/** The address of a schedule's default job site, or "Default job site not added". */
export function scheduleAddress({ defaultJobSite }: Pick<Schedule, 'defaultJobSite'>): string {
  if (defaultJobSite) return defaultJobSite.address;
  const jobSite = inSentence(t('company_management_new_schedule_screen.default_job_site'));
  return `${SharedUtils.StringEx.capitalize(jobSite)} ${inSentence(t('not_set'))}`;
}
