/*
 * Lists the set-up screens as samples, nearly all opened as somebody who has just signed up and
 * with the id of the step they belong to.
 */
import type { SampleScreen } from '#server/sample/screens';

type Data = Parameters<NonNullable<SampleScreen['prepare']>>[0];

const as = 'justSignedUp';
/**
 * Returns a function, because the id can only be looked up once the sample's database is at hand.
 */
const step =
  (name: 'WORKSPACE_DETAILS' | 'ADD_YOUR_TEAM') =>
  ({ db, idOf }: Data) => ({ getStartedStepId: idOf(db.WorkspaceGetStartedStep.find({ name })) });

export const screens: SampleScreen[] = [
  { route: 'NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN', as, viewedTour: 'app' },
  { route: 'ADD_POSITIONS_SCREEN', as, params: step('WORKSPACE_DETAILS') },
  { route: 'ADD_ADDRESS_SCREEN', as, params: step('WORKSPACE_DETAILS') },
  { route: 'ADD_WORK_TIME_SCREEN', as, params: step('WORKSPACE_DETAILS') },
  {
    route: 'ADD_YOUR_FIRST_MEMBERS_SCREEN',
    as,
    params: step('ADD_YOUR_TEAM'),
    steps: [{ type: 'Ada Okafor', into: 'name' }],
  },
  { route: 'SHARE_MEMBERS_JOIN_CODE_SCREEN', as, params: step('ADD_YOUR_TEAM') },
  { route: 'ADD_YOUR_TEAM_SCREEN', as: 'owner' },
];
