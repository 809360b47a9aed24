import type { FullRole } from '#/graphql/fragments/abilities.generated';
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { FullMessageBoard, FullMessageBoardPost } from '#/graphql/fragments/boards.generated';
import type { ChannelMember, ChatChannel } from '#/graphql/fragments/chat.generated';
import type { FullGroup } from '#/graphql/fragments/groups.generated';
import type { FullJobSite, Schedule } from '#/graphql/fragments/schedules.generated';
import type { FullShift, Shift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import type { User, Whoami } from '#/graphql/fragments/users.generated';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import type { Wire } from '#/graphql/GraphQLRecords';
import type { ChecklistAssignmentFilter } from '#/graphql/schema.generated';
import type { RouteName } from '#/navigation/api/Routes';

/** The title of the place one comes from, for where the platform shows one beside the back arrow. */
type BackTitle = { headerBackTitle?: string };
type OfRecord = BackTitle & { id: string };
type GetStartedStep = { getStartedStepId: string };
type Filter = { filterType?: string };
type Tabs = { tabIndex?: number };

/**
 * What screens are opened with: records in the form in which the server sends them, moments as ISO 8601 texts. A
 * screen that isn't named here takes whatever it is given.
 */
export type RouteParams = {
  // Signed out
  SIGN_IN_SCREEN: { method?: 'email' | 'phone_number'; value?: string };
  SELECT_WORKSPACE_SCREEN: { whoami?: Wire<Whoami>; workspaces?: readonly Wire<Workspace>[] };
  NOT_INVITED_SCREEN: { authMethod?: 'EMAIL' | 'PHONE_NUMBER'; authValue?: string };
  ALREADY_JOINED_SCREEN: { email?: string };

  // Over the tabs
  SHIFT_DETAILS_SCREEN: OfRecord;
  TIMECARD_DETAILS_SCREEN: OfRecord;
  SHIFT_OFFER_DETAILS_SCREEN: OfRecord;
  SHIFT_SWAP_DETAILS_SCREEN: OfRecord;
  TIMESHEET_DETAILS_SCREEN: OfRecord;
  LEAVE_DETAILS_SCREEN: OfRecord;
  AVAILABILITY_DETAILS_SCREEN: OfRecord & { title?: string; color?: string };
  EMPLOYEE_SCREEN: { employeeId: string; employee?: Wire<User>; transitionId?: string };
  EMPLOYEE_SHIFTS_SCREEN: BackTitle & { employee: Wire<User>; date?: string; schedule?: Wire<Schedule> };
  SHIFTS_DATE_DETAILS_SCREEN: BackTitle & {
    date: string;
    schedule?: Wire<Schedule>;
    sectionKeys?: readonly string[];
  };
  SHIFTS_WEEK_DETAILS_SCREEN: BackTitle & { states?: readonly string[] };
  OPEN_SHIFTS_SCREEN: BackTitle & { date?: string; schedule?: Wire<Schedule> };
  MESSAGES_SCREEN: BackTitle & { channelMember: Wire<ChannelMember> };
  DIRECT_MESSAGES_SCREEN: BackTitle & { recipient: Wire<User>; channelMember?: Wire<ChannelMember> };
  MESSAGE_CHANNEL_DETAILS_SCREEN: BackTitle & { channelId: string; channelMemberId: string };
  MESSAGE_BOARD_SCREEN: BackTitle & { messageBoardId: string; messageBoardName: string };
  MESSAGE_BOARD_POST_DETAIL_SCREEN: BackTitle & {
    messageBoardPostId: string;
    messageBoard?: Wire<FullMessageBoard>;
  };
  DOCUMENT_PREVIEW_SCREEN: BackTitle & { documentId: string };
  DOCUMENT_DETAILS_SCREEN: BackTitle & { documentId: string };
  CLIENT_DETAILS_SCREEN: BackTitle & { clientId: string };
  TODAY_TASKS_SCREEN: BackTitle & { filter?: ChecklistAssignmentFilter; title?: string };
  SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN: BackTitle & { format?: string };
  SHIFT_SCHEDULE_ICAL_URL_SCREEN: BackTitle & { smso?: boolean };
  COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN: BackTitle & { role: Wire<FullRole> };
  COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN: BackTitle & { group: Wire<FullGroup> };
  MY_AVAILABILITY_SCREEN: BackTitle & { employee?: Wire<User> };
  PRODUCT_TOUR_MODAL_SCREEN: { name: string; title: string };
  MAIN_BOTTOM_TAB: { initialRouteName?: RouteName };

  // Inside any tab
  TIMESHEETS_SCREEN: Tabs;
  MY_TIMESHEETS_SCREEN: Tabs;
  LEAVES_SCREEN: Tabs;
  MY_LEAVES_SCREEN: Tabs;
  PEOPLE_SCREEN: { state?: string };

  // Stacks that open on a screen of the caller's choice
  TRADE_SHIFT_STACK: { screen: 'CANNOT_WORK_SCREEN'; params: { shiftId: string } };
  GET_STARTED_STEPS_STACK: { screen: RouteName; params?: GetStartedStep };

  // Forms
  NEW_SHIFT_SCREEN: { date?: string; employee?: Wire<User> };
  EDIT_SHIFT_SCREEN: { id: string };
  REASSIGN_SHIFT_SCREEN: { id: string };
  COPY_SHIFTS_SCREEN: { toWeek: string };
  NEW_TIMESHEET_SCREEN: { forCurrentUser?: boolean; newTimesheetFromScreenName?: RouteName };
  EDIT_TIMESHEET_SCREEN: { id: string; forCurrentUser?: boolean };
  RESUBMIT_TIMESHEET_SCREEN: { id: string };
  NEW_LEAVE_SCREEN: { forCurrentUser?: boolean; newLeaveFromScreenName?: RouteName };
  EDIT_LEAVE_SCREEN: { id: string; forCurrentUser?: boolean };
  RESUBMIT_LEAVE_SCREEN: { id: string };
  ADD_AVAILABILITY_SCREEN: { date?: string; user?: Wire<User> };
  EDIT_AVAILABILITY_SCREEN: { availability: Wire<Availability> };
  NEW_MEMBER_SCREEN: { selectedSchedule?: Wire<Schedule>; updatedUser?: Wire<User> };
  EDIT_USER_PROFILE_SCREEN: { employeeId: string; employeeName: string; fromAddingNew?: boolean };
  NEW_JOB_SITE_SCREEN: { schedule?: Wire<Schedule> };
  EDIT_JOB_SITE_SCREEN: { jobSite: Wire<FullJobSite> };
  COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN: { scheduleId: string };
  COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN: { group: Wire<FullGroup> };
  EDIT_MESSAGE_CHANNEL_SCREEN: { channel: Wire<ChatChannel> };
  INVITE_TO_CHANNEL_SCREEN: { channelId: string; title?: string };
  SELECT_CHANNEL_SCREEN: { title?: string };
  EDIT_MESSAGE_BOARD_SCREEN: { messageBoard?: Wire<FullMessageBoard> };
  NEW_MESSAGE_BOARD_POST_SCREEN: { messageBoard: Wire<FullMessageBoard> };
  EDIT_MESSAGE_BOARD_POST_SCREEN: {
    messageBoard?: Wire<FullMessageBoard>;
    messageBoardPost?: Wire<FullMessageBoardPost>;
  };
  CONTACTS_SELECT_SCREEN: { fromGetStartedSteps?: boolean };

  // Filters
  LEAVES_FILTER_SCREEN: Filter;
  TIMESHEETS_FILTER_SCREEN: Filter;
  DASHBOARD_FILTER_SCREEN: Filter;

  // The time clock
  FINISH_TIME_CARD_SCREEN: { id: string };
  CHECK_IN_SCREEN: {
    timeCard: Wire<FullTimeCard>;
    shift?: Wire<FullShift>;
    finish?: boolean;
    destroyTimeCardOnDismiss?: boolean;
  };

  // Giving a shift away
  CANNOT_WORK_SCREEN: { shiftId: string };
  OFFER_SHIFT_SCREEN: { shift: Wire<FullShift> };
  OFFER_SHIFT_CONFIRMATION_SCREEN: { shift: Wire<FullShift>; receivers: readonly Wire<User>[] };
  SWAP_SHIFT_SCREEN: { shift: Wire<FullShift> };
  SWAP_SHIFT_CONFIRMATION_SCREEN: { shift: Wire<FullShift>; targetShifts: readonly Wire<Shift>[] };

  // Pages
  WEB_VIEW_SCREEN: { title?: string; uri: string; viewProductGuideStepId?: string };
  VIDEO_SCREEN: { uri: string };

  /** One of its parts. */
  GALLERY_SCREEN: { part?: string };
};

/** What a screen of this name is opened with. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : object;

/** The arguments after the name: none are needed where every parameter may be left out. */
export type ParamsArgument<Name extends RouteName> =
  object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
