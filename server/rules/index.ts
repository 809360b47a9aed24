import type { Rules } from '#server/core/rules';
import { availabilityRules } from './availability';
import { boardRules } from './boards';
import { calendarFeedRules } from './calendarFeed';
import { channelRules } from './channels';
import { chatRules } from './chat';
import { checklistRules } from './checklists';
import { commentRules } from './comments';
import { dashboardRules } from './dashboard';
import { documentRules } from './documents';
import { gettingStartedRules } from './getting_started';
import { groupRules } from './groups';
import { joiningRules } from './joining';
import { leaveRules } from './leave';
import { payPeriodRules } from './pay_periods';
import { punchRules } from './punches';
import { reminderRules } from './reminders';
import { scheduleRules } from './schedules';
import { schedulingRules } from './scheduling';
import { sessionRules } from './session';
import { shiftRequestRules } from './shift_requests';
import { shiftRules } from './shifts';
import { snapshotRules } from './snapshots';
import { timeCardRules } from './time_cards';
import { timesheetRules } from './timesheets';
import { uploadRules } from './uploads';
import { userRules } from './users';
import { workspaceRules } from './workspace';

/** All domains. Where two define the same thing, the server doesn't start. */
export const allRules: Rules[] = [
  sessionRules,
  uploadRules,
  userRules,
  workspaceRules,
  joiningRules,
  gettingStartedRules,
  scheduleRules,
  groupRules,
  payPeriodRules,
  punchRules,
  channelRules,
  chatRules,
  boardRules,
  documentRules,
  commentRules,
  checklistRules,
  snapshotRules,
  reminderRules,
  availabilityRules,
  calendarFeedRules,
  dashboardRules,
  leaveRules,
  schedulingRules,
  shiftRequestRules,
  shiftRules,
  timeCardRules,
  timesheetRules,
];
