/** The signed-out screens. */
export const AuthRoutes = {
  welcomeScreen: 'WELCOME_SCREEN',
  signInScreen: 'SIGN_IN_SCREEN',
  signInVerificationScreen: 'SIGN_IN_VERIFICATION_SCREEN',
  selectWorkspaceScreen: 'SELECT_WORKSPACE_SCREEN',
  notInvitedScreen: 'NOT_INVITED_SCREEN',
  alreadyJoinedScreen: 'ALREADY_JOINED_SCREEN',
  signUpWelcomeScreen: 'SIGN_UP_WELCOME_SCREEN',
  signUpBusinessOwnerInfoScreen: 'SIGN_UP_BUSINESS_OWNER_INFO_SCREEN',
  signUpBusinessWorkspaceInfoScreen: 'SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN',
  signUpBusinessWorkspaceIndustryScreen: 'SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN',
  signUpEmployeeJoinCodeScreen: 'SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN',
  signUpEmployeeSelectMissingInfoUserScreen: 'SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN',
  signUpEmployeeNewAccountScreen: 'SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN',
  signUpEmployeeCongratsScreen: 'SIGN_UP_EMPLOYEE_CONGRATS_SCREEN',
} as const;

/** What opens over everything: stacks of their own, forms, pickers and filters. */
export const AppStackRoutes = {
  // Stacks of their own
  mainStack: 'MAIN_STACK',
  userMenuStack: 'USER_MENU_STACK',
  tradeShiftStack: 'TRADE_SHIFT_STACK',
  getStartedStepsStack: 'GET_STARTED_STEPS_STACK',
  timeClockInit: 'TIME_CLOCK_INIT',

  // Pickers
  scheduleSelectScreen: 'SCHEDULE_SELECT_SCREEN',
  schedulesSelectScreen: 'SCHEDULES_SELECT_SCREEN',
  jobSiteSelectScreen: 'JOB_SITE_SELECT_SCREEN',
  employeeSelectScreen: 'EMPLOYEE_SELECT_SCREEN',
  employeesSelectScreen: 'EMPLOYEES_SELECT_SCREEN',
  employeeWithSettingSelectScreen: 'EMPLOYEE_WITH_SETTING_SELECT_SCREEN',
  contactsSelectScreen: 'CONTACTS_SELECT_SCREEN',
  leaveRequestApproverSelectScreen: 'LR_APPROVER_SELECT_SCREEN',
  leaveCategorySelectScreen: 'LEAVE_CATEGORY_SELECT_SCREEN',
  groupSelectScreen: 'GROUP_SELECT_SCREEN',
  groupsSelectScreen: 'GROUPS_SELECT_SCREEN',

  // Forms
  newJobSiteScreen: 'NEW_JOB_SITE_SCREEN',
  editJobSiteScreen: 'EDIT_JOB_SITE_SCREEN',
  companyManagementEditGroupScreen: 'COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN',
  companyManagementEditScheduleScreen: 'COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN',
  companyManagementEditPayPeriodScreen: 'COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN',
  companyManagementNewGroupScreen: 'COMPANY_MANAGEMENT_NEW_GROUP_SCREEN',
  companyManagementNewScheduleScreen: 'COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN',
  companyManagementNewPayPeriodScreen: 'COMPANY_MANAGEMENT_NEW_PAY_PERIOD_SCREEN',
  editLeaveScreen: 'EDIT_LEAVE_SCREEN',
  resubmitLeaveScreen: 'RESUBMIT_LEAVE_SCREEN',
  resubmitTimesheetScreen: 'RESUBMIT_TIMESHEET_SCREEN',
  editMessageChannelScreen: 'EDIT_MESSAGE_CHANNEL_SCREEN',
  editShiftScreen: 'EDIT_SHIFT_SCREEN',
  reassignShiftScreen: 'REASSIGN_SHIFT_SCREEN',
  editTimesheetScreen: 'EDIT_TIMESHEET_SCREEN',
  editUserProfileScreen: 'EDIT_USER_PROFILE_SCREEN',
  newLeaveScreen: 'NEW_LEAVE_SCREEN',
  newMessageChannelScreen: 'NEW_MESSAGE_CHANNEL_SCREEN',
  inviteToChannelScreen: 'INVITE_TO_CHANNEL_SCREEN',
  newShiftScreen: 'NEW_SHIFT_SCREEN',
  newTimesheetScreen: 'NEW_TIMESHEET_SCREEN',
  newTodoScreen: 'NEW_TODO_SCREEN',
  newMemberScreen: 'NEW_MEMBER_SCREEN',
  newTimeCardScreen: 'NEW_TIMECARD_SCREEN',
  newMessageBoardScreen: 'NEW_MESSAGE_BOARD_SCREEN',
  editMessageBoardScreen: 'EDIT_MESSAGE_BOARD_SCREEN',
  newMessageBoardPostScreen: 'NEW_MESSAGE_BOARD_POST_SCREEN',
  editMessageBoardPostScreen: 'EDIT_MESSAGE_BOARD_POST_SCREEN',

  // Filters
  leavesFilterScreen: 'LEAVES_FILTER_SCREEN',
  dashboardFilterScreen: 'DASHBOARD_FILTER_SCREEN',
  timesheetsFilterScreen: 'TIMESHEETS_FILTER_SCREEN',
  schedulingShiftsFilterScreen: 'SCHEDULING_SHIFTS_FILTER_SCREEN',

  // The rest
  selectChannelScreen: 'SELECT_CHANNEL_SCREEN',
  requestNotificationScreen: 'REQUEST_NOTIFICATION_SCREEN',
  finishTimeCardScreen: 'FINISH_TIME_CARD_SCREEN',
  webViewScreen: 'WEB_VIEW_SCREEN',
  videoScreen: 'VIDEO_SCREEN',
  checkInScreen: 'CHECK_IN_SCREEN',
  onboardingSurveyScreen: 'ONBOARDING_SURVEY_SCREEN',
  copyShiftsScreen: 'COPY_SHIFTS_SCREEN',

  // Names that no navigator holds
  editUserEmploymentDetailsScreen: 'EDIT_USER_EMPLOYMENT_DETAILS_SCREEN',
  newAnnouncementInit: 'NEW_ANNOUNCEMENT_INIT',
} as const;

/**
 * The values here are also the names that USER_MENU_STACK accepts as its `screen` in RouteParams,
 * so a name added here can at once be asked for as that stack's opening screen. 'LANGUAGE_SCREEN'
 * is accepted, while 'AVAILABILITY_DETAILS_SCREEN' is not, since it stands in MainRoutes. The
 * stack may also be opened without a `screen`. `as const` keeps each value a literal type; without
 * it they would widen to string, and RouteName with them, so a misspelt name would compile. This
 * object has to stand before MainRoutes, which reads myAvailabilityScreen from it while the module
 * loads.
 */
export const UserMenuRoutes = {
  languageScreen: 'LANGUAGE_SCREEN',
  darkModeScreen: 'DARKMODE_SCREEN',
  deleteAccountScreen: 'DELETE_ACCOUNT_SCREEN',
  profileScreen: 'PROFILE_SCREEN',
  myAvailabilityScreen: 'MY_AVAILABILITY_SCREEN',
  addAvailabilityScreen: 'ADD_AVAILABILITY_SCREEN',
  editAvailabilityScreen: 'EDIT_AVAILABILITY_SCREEN',
  notificationSettingScreen: 'NOTIFICATION_SETTING_SCREEN',
  reminderSettingScreen: 'REMINDER_SETTING_SCREEN',
  privacySettingScreen: 'PRIVACY_SETTING_SCREEN',
} as const;

/** The tabs, the screens inside them and the screens over them. */
export const MainRoutes = {
  // Over the tabs
  newBusinessCongratesScreen: 'NEW_BUSSINESS_CONGRATS_SCREEN',
  newBusinessUpdateWorkspaceScreen: 'NEW_BUSSINESS_UPDATE_WORKSPACE_SCREEN',
  newWorkspaceGetStartedStepsScreen: 'NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN',
  newBusinessPurposeAndPayrollScreen: 'NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN',
  newBusinessStartTimeAndReferrerScreen: 'NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN',
  mainBottomTab: 'MAIN_BOTTOM_TAB',
  myShiftsScreen: 'MY_SHIFTS_SCREEN',
  teamShiftsScreen: 'TEAM_SHIFTS_SCREEN',
  shiftDetailsScreen: 'SHIFT_DETAILS_SCREEN',
  timeCardDetailsScreen: 'TIMECARD_DETAILS_SCREEN',
  shiftOfferDetailsScreen: 'SHIFT_OFFER_DETAILS_SCREEN',
  shiftSwapDetailsScreen: 'SHIFT_SWAP_DETAILS_SCREEN',
  todoDetailsScreen: 'TODO_DETAILS_SCREEN',
  messagesScreen: 'MESSAGES_SCREEN',
  messageChannelDetailsScreen: 'MESSAGE_CHANNEL_DETAILS_SCREEN',
  directMessagesScreen: 'DIRECT_MESSAGES_SCREEN',
  messageBoardScreen: 'MESSAGE_BOARD_SCREEN',
  messageBoardPostDetailScreen: 'MESSAGE_BOARD_POST_DETAIL_SCREEN',
  employeeShiftsScreen: 'EMPLOYEE_SHIFTS_SCREEN',
  shiftsDateDetailsScreen: 'SHIFTS_DATE_DETAILS_SCREEN',
  shiftsWeekDetailsScreen: 'SHIFTS_WEEK_DETAILS_SCREEN',
  timesheetDetailsScreen: 'TIMESHEET_DETAILS_SCREEN',
  timesheetsExportScreen: 'TIMESHEETS_EXPORT_SCREEN',
  timesheetsExportMessageScreen: 'TIMESHEETS_EXPORT_MESSAGE_SCREEN',
  leaveDetailsScreen: 'LEAVE_DETAILS_SCREEN',
  openShiftsScreen: 'OPEN_SHIFTS_SCREEN',
  companyManagementEditAccessRoleScreen: 'COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN',
  addYourTeamScreen: 'ADD_YOUR_TEAM_SCREEN',
  shareJoinCodeScreen: 'SHARE_JOIN_CODE_SCREEN',
  productTourModalScreen: 'PRODUCT_TOUR_MODAL_SCREEN',
  companyManagementGroupDetailsScreen: 'COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN',
  shiftScheduleExportScreen: 'SHIFT_SCHEDULE_EXPORT_SCREEN',
  shiftScheduleExportToFileScreen: 'SHIFT_SCHEDULE_EXPORT_TO_FILE_SCREEN',
  shiftScheduleIcalUrlScreen: 'SHIFT_SCHEDULE_ICAL_URL_SCREEN',
  shiftScheduleExportMessageScreen: 'SHIFT_SCHEDULE_EXPORT_MESSAGE_SCREEN',
  todayTasksScreen: 'TODAY_TASKS_SCREEN',
  documentPreviewScreen: 'DOCUMENT_PREVIEW_SCREEN',
  documentDetailsScreen: 'DOCUMENT_DETAILS_SCREEN',
  clientDetailsScreen: 'CLIENT_DETAILS_SCREEN',

  // Over the tabs, and over everything
  employeeScreen: 'EMPLOYEE_SCREEN',

  // Over the tabs, and in the user menu
  availabilityDetailsScreen: 'AVAILABILITY_DETAILS_SCREEN',

  // The tabs
  homeTab: 'HOME_TAB',
  scheduleTab: 'SCHEDULE_TAB',
  inboxTab: 'INBOX_TAB',
  notificationTab: 'NOTIFICATION_TAB',

  // The first screen of each tab
  homeScreen: 'HOME_SCREEN',
  shiftsScheduleScreen: 'SHIFTS_SCHEDULE_SCREEN',
  inboxScreen: 'INBOX_SCREEN',
  notificationScreen: 'NOTIFICATION_SCREEN',

  // Inside any tab
  peopleScreen: 'PEOPLE_SCREEN',
  peopleSearchScreen: 'PEOPLE_SEARCH_SCREEN',
  shiftsHomeScreen: 'SHIFTS_HOME_SCREEN',
  companyManagementScreen: 'COMPANY_MANAGEMENT_SCREEN',
  companyManagementSchedulesScreen: 'COMPANY_MANAGEMENT_SCHEDULES_SCREEN',
  companyManagementPayrollSetupScreen: 'COMPANY_MANAGEMENT_PAYROLL_SETUP_SCREEN',
  companyManagementGroupsScreen: 'COMPANY_MANAGEMENT_GROUPS_SCREEN',
  companyManagementJobSitesScreen: 'COMPANY_MANAGEMENT_JOB_SITES_SCREEN',
  timesheetsScreen: 'TIMESHEETS_SCREEN',
  myTimesheetsScreen: 'MY_TIMESHEETS_SCREEN',
  companyManagementAccessManagementScreen: 'COMPANY_MANAGEMENT_ACCESS_MANAGEMENT_SCREEN',
  companyDashboardScreen: 'COMPANY_DASHBOARD_SCREEN',
  leavesScreen: 'LEAVES_SCREEN',
  myLeavesScreen: 'MY_LEAVES_SCREEN',
  announcementsScreen: 'ANNOUNCEMENTS_SCREEN',
  announcementDetailsScreen: 'ANNOUNCEMENT_DETAILS_SCREEN',
  aboutScreen: 'ABOUT_SCREEN',
  shiftRequestsScreen: 'SHIFT_REQUESTS_SCREEN',
  myShiftRequestsScreen: 'MY_SHIFT_REQUESTS_SCREEN',
  taskListsScreen: 'TASK_LISTS_SCREEN',

  // Over everything
  checkInScreen: 'CHECK_IN_SCREEN',

  // Without a screen yet
  timeClockSurveyScreen: 'TIME_CLOCK_SURVEY_SCREEN',

  // Names that no navigator holds
  timeClockScreen: 'TIME_CLOCK_SCREEN',
  clockOutScreen: 'CLOCK_OUT_SCREEN',
  timeClockDetailsScreen: 'TIME_CLOCK_DETAILS_SCREEN',
  newAnnouncementScreen: 'NEW_ANNOUNCEMENT_SCREEN',
  newAnnouncementPreviewScreen: 'NEW_ANNOUNCEMENT_PREVIEW_SCREEN',

  myAvailabilityScreen: UserMenuRoutes.myAvailabilityScreen,
} as const;

/**
 * Unlike the user menu's names, these are not all ways into their stack: RouteParams lets
 * TRADE_SHIFT_STACK open on 'CANNOT_WORK_SCREEN' alone, and has no form without a `screen`, so its
 * parameters can't be left out. The other names still become part of RouteName through Routes. A
 * name added here therefore needs its own entry in RouteParams before ParamsOf compiles, and needs
 * adding to the entry of TRADE_SHIFT_STACK only if the stack is to open on it. These names are
 * spread last into Routes, so a key used elsewhere too would take its value from here.
 */
export const TradeShiftRoutes = {
  cannotWorkScreen: 'CANNOT_WORK_SCREEN',
  offerShiftScreen: 'OFFER_SHIFT_SCREEN',
  swapShiftScreen: 'SWAP_SHIFT_SCREEN',
  offerShiftConfirmationScreen: 'OFFER_SHIFT_CONFIRMATION_SCREEN',
  swapShiftConfirmationScreen: 'SWAP_SHIFT_CONFIRMATION_SCREEN',
} as const;

/**
 * The long prefix keeps these keys apart once everything is spread into the one flat Routes
 * object, where a later group replaces an equal key of an earlier one. Here
 * getStartedStepsAddYourTeamScreen is 'ADD_YOUR_FIRST_MEMBERS_SCREEN', while addYourTeamScreen in
 * MainRoutes is 'ADD_YOUR_TEAM_SCREEN'. The values have to differ as well, because parameters are
 * looked up by value: two screens with one name would share one entry in RouteParams. A value
 * can't be worked out from its key, so go through the object. GET_STARTED_STEPS_STACK takes any of
 * these values as its `screen`, or none.
 */
export const GetStartedStepsRoutes = {
  getStartedStepsAddPositionsScreen: 'ADD_POSITIONS_SCREEN',
  getStartedStepsAddAddressScreen: 'ADD_ADDRESS_SCREEN',
  getStartedStepsAddWorkTimeScreen: 'ADD_WORK_TIME_SCREEN',
  getStartedStepsAddYourTeamScreen: 'ADD_YOUR_FIRST_MEMBERS_SCREEN',
  getStartedStepsShareJoinCodeScreen: 'SHARE_MEMBERS_JOIN_CODE_SCREEN',
  getStartedStepsBuildYourFirstScheduleScreen: 'BUILD_YOUR_FIRST_SCHEDULE_SCREEN',
  getStartedStepsBuildYourFirstScheduleAssigneeScreen: 'BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN',
  getStartedStepsBuildYourFirstSchedulePublishScreen: 'BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN',
  getStartedStepsBuildYourFirstScheduleSuccessScreen: 'BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN',
  getStartedStepsBookDemoScreen: 'BOOK_DEMO_SCREEN',
} as const;

/** Every place that can be navigated to. The names also go to the analytics service, so they never change. */
export const Routes = {
  ...AppStackRoutes,
  ...UserMenuRoutes,
  ...AuthRoutes,
  ...MainRoutes,
  ...GetStartedStepsRoutes,
  ...TradeShiftRoutes,
};

/**
 * The union of all the values in Routes, not of its keys: 'HOME_SCREEN' belongs to it,
 * 'homeScreen' does not. Names listed in two groups, such as 'CHECK_IN_SCREEN' and
 * 'MY_AVAILABILITY_SCREEN', count once. The literals survive the spreading because each group is
 * declared `as const`. The names written out below have no key in Routes, yet they are full
 * members: they need an entry in RouteParams like the others, and a RouteTable may hold them. A
 * RouteTable key outside this union gets the type never for its parameters, so a misspelt name in
 * a feature's table fails to compile.
 */
export type RouteName =
  | (typeof Routes)[keyof typeof Routes]
  // Only navigators name these.
  | 'GALLERY_SCREEN'
  | 'WORKSPACE_TAB'
  | 'WORKSPACE_SCREEN'
  | 'USER_MENU_SCREEN';
