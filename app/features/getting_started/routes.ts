/*
 * Registers the get-started screens: the stacks each belongs to, the component it shows and the
 * parameters it takes. Params is the one source for names and parameters; it types the table and
 * is merged into the RouteParams that the rest of the app navigates by. The parameters of the
 * schedule screens grow from the step's id to the shift data and then the assignee, until the
 * success screen takes a Shift in place of both.
 */
import { TransitionPresets } from '@react-navigation/stack';
import { Nork__GetStartedSteps_BookDemoScreen } from '#/features/getting_started/book_demo/Nork__GetStartedSteps_BookDemoScreen';
import { Nork__GetStartedStepsScreen } from '#/features/getting_started/checklist/Nork__GetStartedStepsScreen';
import { Nork__GetStartedSteps_BuildYourFirstScheduleAssigneeScreen } from '#/features/getting_started/first_shift/Nork__GetStartedSteps_BuildYourFirstScheduleAssigneeScreen';
import { Nork__GetStartedSteps_BuildYourFirstSchedulePublishScreen } from '#/features/getting_started/first_shift/Nork__GetStartedSteps_BuildYourFirstSchedulePublishScreen';
import { Nork__GetStartedSteps_BuildYourFirstScheduleScreen } from '#/features/getting_started/first_shift/Nork__GetStartedSteps_BuildYourFirstScheduleScreen';
import { Nork__GetStartedSteps_BuildYourFirstScheduleSuccessScreen } from '#/features/getting_started/first_shift/Nork__GetStartedSteps_BuildYourFirstScheduleSuccessScreen';
import { LeaveStepButton } from '#/features/getting_started/LeaveStepButton';
import { Nork__OnboardingSurveyScreen } from '#/features/getting_started/survey/Nork__OnboardingSurveyScreen';
import { Nork__AddYourTeamScreen } from '#/features/getting_started/team/Nork__AddYourTeamScreen';
import { Nork__GetStartedSteps_AddYourTeamScreen } from '#/features/getting_started/team/Nork__GetStartedSteps_AddYourTeamScreen';
import { Nork__GetStartedSteps_ShareJoinCodeScreen } from '#/features/getting_started/team/Nork__GetStartedSteps_ShareJoinCodeScreen';
import { Nork__ProductTour_Screen } from '#/features/getting_started/tours/Nork__ProductTour_Screen';
import { Nork__SignUp_Business_CongratsScreen } from '#/features/getting_started/welcome_note/Nork__SignUp_Business_CongratsScreen';
import { Nork__GetStartedSteps_AddAddressScreen } from '#/features/getting_started/workspace_details/Nork__GetStartedSteps_AddAddressScreen';
import { Nork__GetStartedSteps_AddPositionsScreen } from '#/features/getting_started/workspace_details/Nork__GetStartedSteps_AddPositionsScreen';
import { Nork__GetStartedSteps_AddWorkTimeScreen } from '#/features/getting_started/workspace_details/Nork__GetStartedSteps_AddWorkTimeScreen';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

/**
 * useStep reads this id by the type of ADD_POSITIONS_SCREEN, whichever step's screen it runs in,
 * and hands it on when it opens the next one. The routes that use the hook must therefore keep
 * this shape in common.
 */
type OfStep = { getStartedStepId: string };
type ShiftData = {
  /** Moments in ISO 8601, shown on the workspace's clock. */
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
  /**
   * From here the shift travels as plain data in the parameters; the success screen instead gets
   * the Shift of the GraphQL fragment.
   */
  BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN: OfStep & { shiftData: ShiftData };
  BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN: OfStep & { shiftData: ShiftData; assignee: User };
  BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN: OfStep & { shift: Shift };
  BOOK_DEMO_SCREEN: NoParams;
  ADD_YOUR_TEAM_SCREEN: NoParams;
  /**
   * The title may be left out, so the screen has to cope with undefined.
   */
  PRODUCT_TOUR_MODAL_SCREEN: { name: string; title?: string };
  ONBOARDING_SURVEY_SCREEN: NoParams;
};

/**
 * Declaration merging adds these routes to the app-wide interface, so a new entry in Params is
 * known there too without being repeated. An interface can extend a type alias only while that is
 * an object type with known members, so Params can't become a union.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

/**
 * Shared by the screens that show LeaveStepButton in the header. The assignee and publish screens
 * go without it and keep the header's usual left side.
 */
const canLeave = { headerLeft: LeaveStepButton };

export const gettingStartedRoutes: RouteTable<Params> = {
  NEW_BUSSINESS_CONGRATS_SCREEN: {
    stacks: ['main'],
    // Screens are given as functions, so the imported component is read when the function is
    // called and not while this module loads. A direct reference could still be undefined if a
    // screen's module imported this one in turn.
    screen: () => Nork__SignUp_Business_CongratsScreen,
    header: 'hidden',
  },
  NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__GetStartedStepsScreen,
    header: 'hidden',
  },
  ADD_POSITIONS_SCREEN: {
    stacks: ['getStartedSteps'],
    // Step screens stand in a stack apart from the checklist's. The finish of useStep leaves them
    // with a single navigate to MAIN_STACK rather than going back screen by screen.
    screen: () => Nork__GetStartedSteps_AddPositionsScreen,
    options: canLeave,
  },
  ADD_ADDRESS_SCREEN: {
    stacks: ['getStartedSteps'],
    screen: () => Nork__GetStartedSteps_AddAddressScreen,
    options: canLeave,
  },
  ADD_WORK_TIME_SCREEN: {
    stacks: ['getStartedSteps'],
    screen: () => Nork__GetStartedSteps_AddWorkTimeScreen,
    options: canLeave,
  },
  ADD_YOUR_FIRST_MEMBERS_SCREEN: {
    stacks: ['getStartedSteps'],
    screen: () => Nork__GetStartedSteps_AddYourTeamScreen,
    options: canLeave,
  },
  SHARE_MEMBERS_JOIN_CODE_SCREEN: {
    stacks: ['getStartedSteps'],
    screen: () => Nork__GetStartedSteps_ShareJoinCodeScreen,
    options: canLeave,
  },
  BUILD_YOUR_FIRST_SCHEDULE_SCREEN: {
    stacks: ['getStartedSteps'],
    screen: () => Nork__GetStartedSteps_BuildYourFirstScheduleScreen,
    options: canLeave,
  },
  BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN: {
    stacks: ['getStartedSteps'],
    screen: () => Nork__GetStartedSteps_BuildYourFirstScheduleAssigneeScreen,
  },
  BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN: {
    stacks: ['getStartedSteps'],
    screen: () => Nork__GetStartedSteps_BuildYourFirstSchedulePublishScreen,
  },
  BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN: {
    stacks: ['getStartedSteps'],
    // The hidden header leaves no place for LeaveStepButton, so canLeave would have no effect
    // here.
    screen: () => Nork__GetStartedSteps_BuildYourFirstScheduleSuccessScreen,
    header: 'hidden',
  },
  BOOK_DEMO_SCREEN: {
    stacks: ['getStartedSteps'],
    // This route has the leave button but no getStartedStepId, so LeaveStepButton can't count on
    // finding that parameter.
    screen: () => Nork__GetStartedSteps_BookDemoScreen,
    options: canLeave,
  },
  ADD_YOUR_TEAM_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__AddYourTeamScreen,
    title: 'add_your_team_screen.title',
    options: ScreenOptions.unseenTitle,
  },
  PRODUCT_TOUR_MODAL_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ProductTour_Screen,
    header: 'hidden',
    options: { presentation: 'modal' },
  },
  ONBOARDING_SURVEY_SCREEN: {
    stacks: ['app'],
    // The preset names the transition itself, a slide up from the bottom whatever the platform,
    // whereas presentation 'modal' above leaves the choice of animation to the navigator.
    screen: () => Nork__OnboardingSurveyScreen,
    header: 'hidden',
    options: TransitionPresets.ModalSlideFromBottomIOS,
  },
};
