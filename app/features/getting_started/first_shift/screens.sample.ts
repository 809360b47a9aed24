/*
 * Describes sample states of the screens for building a first schedule: the route, the user who
 * sees it, and parameters taken from the sample database.
 */
import { FullShift, JobSite, User } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

/**
 * prepare is optional, so undefined is removed before the type of its argument can be read.
 */
type Data = Parameters<NonNullable<SampleScreen['prepare']>>[0];

const ofStep = ({ db, idOf }: Data) => ({
  getStartedStepId: idOf(db.WorkspaceGetStartedStep.find({ name: 'BUILD_YOUR_FIRST_SCHEDULE' })),
});

export const screens: SampleScreen[] = [
  {
    route: 'BUILD_YOUR_FIRST_SCHEDULE_SCREEN',
    as: 'newOwner',
    params: ofStep,
    // Changes every workspace of the user, whichever of them the screen opens in.
    prepare({ company, me }) {
      for (const workspace of company.workspacesOf(me))
        company.db.Workspace.update(workspace, { industry: 'CLEANING' });
    },
  },
  {
    route: 'BUILD_YOUR_FIRST_SCHEDULE_SCREEN',
    as: 'newOwner',
    state: 'assignee',
    params: ofStep,
    steps: ['next'],
    leadsTo: 'BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN',
  },
  {
    route: 'BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN',
    as: 'newOwner',
    // A function, because the ids and fragments exist only once there is a database to read them
    // from.
    params: (data) => ({
      ...ofStep(data),
      assignee: data.read(User, data.me),
      shiftData: {
        startTime: '2026-06-11T08:00:00.000Z',
        endTime: '2026-06-11T16:00:00.000Z',
        breakDuration: 0,
        jobSite: data.read(JobSite, data.db.JobSite.find({ name: 'Old Mill' })),
      },
    }),
  },
  {
    route: 'BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN',
    as: 'owner',
    // The shift must have an assignee, as the page shows the first name.
    params: (data) => ({
      ...ofStep(data),
      shift: data.read(FullShift, data.db.Shift.find({ assigneeId: data.person('employee').id })),
    }),
  },
];
