import { JobSitesQuery, type JobSitesQueryVariables } from '#/form/pickers/JobSitesQueries.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export { JobSitesQuery };

export const JobSitesNorkableQuery = {
  Query: JobSitesQuery,
  getQueryResult: (data: JobSitesQuery | undefined) => data?.jobSites,
  makeFetchMoreVariables: NorkQuery.nextPage<JobSitesQueryVariables>,
};

/** The places of work. Without variables, all that the person may see. */
export const JobSitesNorkQuery = NorkQuery.MakeConnection(JobSitesNorkableQuery);
