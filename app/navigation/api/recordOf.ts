import type { RouteName } from '#/navigation/api/Routes';

/** The parameter that says whose page a screen is. */
const recordParams: { readonly [Name in RouteName]?: string } = {
  SHIFT_DETAILS_SCREEN: 'id',
  TIMECARD_DETAILS_SCREEN: 'id',
  SHIFT_OFFER_DETAILS_SCREEN: 'id',
  SHIFT_SWAP_DETAILS_SCREEN: 'id',
  TIMESHEET_DETAILS_SCREEN: 'id',
  LEAVE_DETAILS_SCREEN: 'id',
  AVAILABILITY_DETAILS_SCREEN: 'id',
  EMPLOYEE_SCREEN: 'employeeId',
  EMPLOYEE_SHIFTS_SCREEN: 'employee',
  MY_AVAILABILITY_SCREEN: 'employee',
  PROFILE_SCREEN: 'employee',
  SHIFTS_DATE_DETAILS_SCREEN: 'date',
  MESSAGES_SCREEN: 'channelMember',
  DIRECT_MESSAGES_SCREEN: 'recipient',
  MESSAGE_CHANNEL_DETAILS_SCREEN: 'channelId',
  MESSAGE_BOARD_SCREEN: 'messageBoardId',
  MESSAGE_BOARD_POST_DETAIL_SCREEN: 'messageBoardPostId',
  DOCUMENT_PREVIEW_SCREEN: 'documentId',
  DOCUMENT_DETAILS_SCREEN: 'documentId',
  CLIENT_DETAILS_SCREEN: 'clientId',
  COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN: 'role',
  COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN: 'group',

  EDIT_SHIFT_SCREEN: 'id',
  REASSIGN_SHIFT_SCREEN: 'id',
  EDIT_TIMESHEET_SCREEN: 'id',
  RESUBMIT_TIMESHEET_SCREEN: 'id',
  EDIT_LEAVE_SCREEN: 'id',
  RESUBMIT_LEAVE_SCREEN: 'id',
  FINISH_TIME_CARD_SCREEN: 'id',
  CHECK_IN_SCREEN: 'timeCard',
  EDIT_AVAILABILITY_SCREEN: 'availability',
  EDIT_JOB_SITE_SCREEN: 'jobSite',
  EDIT_USER_PROFILE_SCREEN: 'employeeId',
  EDIT_MESSAGE_CHANNEL_SCREEN: 'channel',
  INVITE_TO_CHANNEL_SCREEN: 'channelId',
  EDIT_MESSAGE_BOARD_SCREEN: 'messageBoard',
  EDIT_MESSAGE_BOARD_POST_SCREEN: 'messageBoardPost',
  NEW_MESSAGE_BOARD_POST_SCREEN: 'messageBoard',
  COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN: 'scheduleId',
  COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN: 'group',
  COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN: 'payPeriod',

  CANNOT_WORK_SCREEN: 'shiftId',
  OFFER_SHIFT_SCREEN: 'shift',
  SWAP_SHIFT_SCREEN: 'shift',
  WEB_VIEW_SCREEN: 'uri',
  VIDEO_SCREEN: 'uri',
};

/** The id of what a screen shows. With another one it is another screen, though its route stays open. */
export function recordOf(name: string, params: object | undefined): string | undefined {
  const param = recordParams[name as RouteName];
  const value: unknown = param && params?.[param as keyof typeof params];
  if (typeof value === 'object' && value !== null && 'id' in value) return String(value.id);
  return typeof value === 'string' ? value : undefined;
}
