import { availabilityRecords } from '#/features/availability/records';
import { jobSiteRecords, scheduleRecords } from '#/features/company/records';
import { taskRecords } from '#/features/documents/records';
import { leaveRecords } from '#/features/leave_requests/records';
import { postRecords } from '#/features/message_boards/records';
import { commentRecords } from '#/features/messaging/records';
import { memberRecords, positionRecords } from '#/features/people/records';
import { shiftRequestRecords } from '#/features/shift_requests/records';
import { shiftRecords } from '#/features/shifts/records';
import { timeCardRecords } from '#/features/time_clock/records';
import { timesheetRecords } from '#/features/timesheets/records';

/** Every kind of record whose cached lists follow by themselves. */
export const allRecords = [
  shiftRecords,
  shiftRequestRecords,
  timesheetRecords,
  leaveRecords,
  availabilityRecords,
  memberRecords,
  positionRecords,
  scheduleRecords,
  jobSiteRecords,
  postRecords,
  commentRecords,
  taskRecords,
  timeCardRecords,
];
