import type { ApolloCache, NormalizedCacheObject, Reference } from '@apollo/client';
import {
  CreateJobSiteMutation,
  DestroyJobSiteMutation,
  FullJobSitesQuery,
  UpdateJobSiteMutation,
} from '#/features/company/JobSiteOperations.generated';
import { StoredSchedules } from '#/features/company/StoredSchedules';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/** The job sites with their pay rates and schedules. The picker's query leaves those out. */
export const FullJobSitesNorkQuery = NorkQuery.MakeConnection({ Query: FullJobSitesQuery });

export const CreateJobSiteNorkMutation = NorkMutation.Make({ Mutation: CreateJobSiteMutation });
export const UpdateJobSiteNorkMutation = NorkMutation.Make({ Mutation: UpdateJobSiteMutation });
export const DestroyJobSiteNorkMutation = NorkMutation.Make({ Mutation: DestroyJobSiteMutation });

export const useCreateJobSite = CreateJobSiteNorkMutation.use;

export const useUpdateJobSite = () => UpdateJobSiteNorkMutation.use({ update: StoredSchedules.refresh });

/** As on the server, schedules and shifts stay, without the job site. Those of the past go on naming it. */
function unlink(cache: ApolloCache, jobSiteId: string): void {
  for (const [id, record] of Object.entries(cache.extract() as NormalizedCacheObject)) {
    if (Date.parse(String(record?.endTime)) <= Date.now()) continue;
    for (const field of ['defaultJobSite', 'jobSite']) {
      if ((record?.[field] as Reference | null | undefined)?.__ref === `JobSite:${jobSiteId}`)
        cache.modify({ id, fields: { [field]: () => null } });
    }
  }
}

export const useDestroyJobSite = () =>
  DestroyJobSiteNorkMutation.use({
    update(cache, data) {
      const jobSite = data.destroyJobSite?.result;
      if (!jobSite) return;
      unlink(cache, jobSite.id);
      StoredSchedules.refresh(cache);
    },
  });
