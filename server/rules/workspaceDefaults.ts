import type { Database } from '#server/core';
import type { RoleCode, WorkspaceSetting } from '#server/records';

/** The rules of a workspace that has not chosen any. */
export const defaultWorkspaceSettings: WorkspaceSetting = {
  weekStartsOn: 1,
  typicalWorkDuration: 480,
  disabledFeatures: [],
  facialClockIn: false,
  locationClockIn: false,
  locationClockInRadius: 100,
  locationClockInPreventIfExceeded: false,
  wifiClockIn: false,
  preventFinishShiftsWhenHavingIncompleteTasks: false,
  birthdayReminder: false,
  workAniversaryReminder: false,
  autoApproveTimeoffRequest: false,
  autoDeductUnpaidBreaks: false,
  hasSampleData: false,
  hadDemo: false,
  shiftStartTimeOffset: 540,
  shiftEndTimeOffset: 1020,
  privateScheduling: false,
  autoClockOutAfterShiftEndTimeDuration: 720,
  mobileAttendance: true,
  unscheduledShifts: true,
  employeeAvailability: 'ENABLED',
  timesheetAutoRound: false,
  timesheetRoundStartTimeToScheduledTimeIfEarlier: false,
  timesheetRoundStartTimeType: 'NONE',
  timesheetRoundStartTimeIncrement: 5,
  timesheetRoundEndTimeToScheduledTimeIfAfter: false,
  timesheetRoundEndTimeToScheduledTimeIfEarlier: false,
  timesheetRoundEndTimeType: 'NONE',
  timesheetRoundEndTimeIncrement: 5,
  timesheetRoundBreakToScheduledBreakIfShorter: false,
  timesheetRoundBreakType: 'NONE',
  timesheetRoundBreakIncrement: 5,
};

const roles: [code: RoleCode, name: string, description: string][] = [
  ['OWNER', 'Owner', 'Full access to everything in the workspace, its settings and its people.'],
  ['SCHEDULE_MANAGER', 'Schedule Manager', 'Plans and publishes the shifts of the schedules they manage.'],
  ['PAYROLL_ADMIN', 'Payroll Admin', 'Approves, edits and exports the timesheets of the whole team.'],
  ['EMPLOYEE', 'Employee', 'Sees their schedule, clocks in and out, and asks for leave.'],
  ['CONTRACTOR', 'Contractor', 'Works single shifts and sees only what belongs to them.'],
];

/** Every workspace has the same access roles. */
export function addRoles(db: Database): void {
  for (const [code, name, description] of roles) db.Role.add({ code, name, description });
}
