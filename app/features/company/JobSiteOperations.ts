import type { ApolloCache, NormalizedCacheObject, Reference } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import {
  CreateJobSiteMutation,
  DestroyJobSiteMutation,
  FullJobSitesQuery,
  UpdateJobSiteMutation,
} from '#/features/company/JobSiteOperations.generated';
import { StoredSchedules } from '#/features/company/StoredSchedules';
import { CachedList } from '#/graphql/cache/CachedList';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';
import type { JobSiteFilter } from '#/graphql/schema.generated';

/** The job sites with their pay rates and schedules. The picker's query leaves those out. */
export const FullJobSitesNorkQuery = NorkQuery.MakeConnection({ Query: FullJobSitesQuery });

export const CreateJobSiteNorkMutation = NorkMutation.Make({ Mutation: CreateJobSiteMutation });
export const UpdateJobSiteNorkMutation = NorkMutation.Make({ Mutation: UpdateJobSiteMutation });
export const DestroyJobSiteNorkMutation = NorkMutation.Make({ Mutation: DestroyJobSiteMutation });

type ListArguments = { filter?: JobSiteFilter };

/** What matches a search is the server's to say. */
const isSearch = ({ filter }: ListArguments) => Boolean(filter?.keyword);
const isFiltered = (list: ListArguments) => isSearch(list) || Boolean(list.filter?.scheduleIds);

/** The new job site heads the list of all, and the lists of the schedules that may use it. */
export function useCreateJobSite() {
  const client = useApolloClient();
  return CreateJobSiteNorkMutation.use({
    update(cache, data, { input: { scheduleIds } }) {
      const jobSite = data.createJobSite?.result;
      if (!jobSite) return;
      const mayUse = (id: string) => scheduleIds.length === 0 || scheduleIds.includes(id);
      const holdsIt = (list: ListArguments) =>
        !isSearch(list) && (list.filter?.scheduleIds?.some(mayUse) ?? true);
      CachedList.all(cache, 'jobSites', holdsIt).add(jobSite);
      void CachedList.reload(client, 'jobSites', isSearch);
    },
  });
}

export function useUpdateJobSite() {
  const client = useApolloClient();
  return UpdateJobSiteNorkMutation.use({
    update(cache) {
      StoredSchedules.refresh(cache);
      void CachedList.reload(client, 'jobSites', isFiltered);
    },
  });
}

/** As on the server, schedules and shifts stay, without the job site. */
function unlink(cache: ApolloCache, jobSiteId: string): void {
  for (const [id, record] of Object.entries(cache.extract() as NormalizedCacheObject)) {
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
      CachedList.all(cache, 'jobSites').remove(jobSite.id);
      unlink(cache, jobSite.id);
      StoredSchedules.refresh(cache);
    },
  });
