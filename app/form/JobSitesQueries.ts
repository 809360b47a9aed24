import { JobSitesQuery, type JobSitesQueryVariables } from '#/form/job_sites.generated';
import { NorkQuery, type PageState } from '#/graphql/NorkQuery';

export { JobSitesQuery };

export const JobSitesNorkableQuery = {
  Query: JobSitesQuery,
  getQueryResult: (data: JobSitesQuery | undefined) => data?.jobSites,
  makeFetchMoreVariables: (pageInfo: PageState, variables: JobSitesQueryVariables) =>
    pageInfo.hasNextPage ? { ...variables, after: pageInfo.endCursor ?? undefined } : undefined,
};

/** The places of work. Without variables, all that the person may see. */
export const JobSitesNorkQuery = NorkQuery.MakeConnection(JobSitesNorkableQuery);
