import { TransitionPresets } from '@react-navigation/stack';
import { LeaveStepButton } from '#/features/getting_started/LeaveStepButton';
import { Nork__OnboardingSurveyScreen } from '#/features/getting_started/survey/Nork__OnboardingSurveyScreen';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type OfStep = { getStartedStepId: string };
type ShiftData = {
  startTime: string;
  endTime: string;
  breakDuration: number;
  position?: Group;
  jobSite?: JobSite;
};

type Params = {
  NEW_BUSSINESS_CONGRATS_SCREEN: NoParams;
  NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN: NoParams;
  ADD_POSITIONS_SCREEN: OfStep;
  ADD_ADDRESS_SCREEN: OfStep;
  ADD_WORK_TIME_SCREEN: OfStep;
  ADD_YOUR_FIRST_MEMBERS_SCREEN: OfStep;
  SHARE_MEMBERS_JOIN_CODE_SCREEN: OfStep;
  BUILD_YOUR_FIRST_SCHEDULE_SCREEN: OfStep;
  BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN: OfStep & { shiftData: ShiftData };
  BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN: OfStep & { shiftData: ShiftData; assignee: User };
  BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN: OfStep & { shift: FullShift };
  BOOK_DEMO_SCREEN: NoParams;
  ADD_YOUR_TEAM_SCREEN: NoParams;
  PRODUCT_TOUR_MODAL_SCREEN: { name: string; title?: string };
  ONBOARDING_SURVEY_SCREEN: NoParams;
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

const canLeave = { headerLeft: LeaveStepButton };

export const gettingStartedRoutes: RouteTable<Params> = {
  NEW_BUSSINESS_CONGRATS_SCREEN: {
    stacks: ['main'],
    header: 'hidden',
  },
  NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN: {
    stacks: ['main'],
    header: 'hidden',
  },
  ADD_POSITIONS_SCREEN: {
    stacks: ['getStartedSteps'],
    options: canLeave,
  },
  ADD_ADDRESS_SCREEN: {
    stacks: ['getStartedSteps'],
    options: canLeave,
  },
  ADD_WORK_TIME_SCREEN: {
    stacks: ['getStartedSteps'],
    options: canLeave,
  },
  ADD_YOUR_FIRST_MEMBERS_SCREEN: {
    stacks: ['getStartedSteps'],
    options: canLeave,
  },
  SHARE_MEMBERS_JOIN_CODE_SCREEN: {
    stacks: ['getStartedSteps'],
    options: canLeave,
  },
  BUILD_YOUR_FIRST_SCHEDULE_SCREEN: {
    stacks: ['getStartedSteps'],
    options: canLeave,
  },
  BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN: {
    stacks: ['getStartedSteps'],
  },
  BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN: {
    stacks: ['getStartedSteps'],
  },
  BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN: {
    stacks: ['getStartedSteps'],
  },
  BOOK_DEMO_SCREEN: {
    stacks: ['getStartedSteps'],
    options: canLeave,
  },
  ADD_YOUR_TEAM_SCREEN: {
    stacks: ['main'],
    title: 'add_your_team_screen.title',
    options: ScreenOptions.unseenTitle,
  },
  PRODUCT_TOUR_MODAL_SCREEN: {
    stacks: ['main'],
    header: 'hidden',
    options: { presentation: 'modal' },
  },
  ONBOARDING_SURVEY_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__OnboardingSurveyScreen,
    header: 'hidden',
    options: TransitionPresets.ModalSlideFromBottomIOS,
  },
};
