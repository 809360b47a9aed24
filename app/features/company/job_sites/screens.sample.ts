/*
 * Supplies sample routes for the job site screens, opened as an owner; the edit route reads its
 * record from the sample database.
 */
import { FullJobSite } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'COMPANY_MANAGEMENT_JOB_SITES_SCREEN', as: 'owner' },
  { route: 'NEW_JOB_SITE_SCREEN', as: 'owner' },
  {
    route: 'EDIT_JOB_SITE_SCREEN',
    as: 'owner',
    params: ({ db, read }) => ({
      jobSite: read(FullJobSite, db.JobSite.find({ name: 'Harbour Street Restaurant' })),
    }),
  },
];
