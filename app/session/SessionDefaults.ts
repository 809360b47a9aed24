/*
 * Gives a complete person and workspace for when the session has none of its own. The settings are
 * one constant, which the workspace refers to rather than copies, so a change to that object would
 * show in both. They are checked with satisfies, which holds them to the workspace's type and
 * still keeps their own type for whoever reads a single setting.
 */
import type { Whoami } from '#/graphql/fragments/users.generated';
import type { Workspace } from '#/graphql/fragments/workspace.generated';

/** Stands in while nobody is signed in, so that screens always have somebody to draw. */
const defaultUser: Whoami = {
  __typename: 'Whoami',
  id: '',
  name: '',
  firstName: null,
  lastName: null,
  email: null,
  phoneNumber: null,
  avatarUrl: null,
  language: 'en',
  timezone: 'UTC',
  birthday: null,
  membershipSettings: null,
  settings: null,
  roles: [],
  createdAt: new Date(),
};

/** What a workspace goes by that has chosen nothing. The local server founds companies with the same. */
const defaultWorkspaceSetting = {
  __typename: 'WorkspaceSetting',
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
  hasSampleData: true,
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
} satisfies Workspace['settings'];

/**
 * The date of creation is the moment this module is loaded, here as in the default user, so it
 * differs from one start to the next and says nothing of a real workspace.
 */
const defaultWorkspace: Workspace = {
  __typename: 'Workspace',
  id: '',
  name: '',
  timezone: '',
  createdAt: new Date(),
  size: 'LESS_THAN_TEN',
  logoUrl: null,
  industry: 'OTHER',
  metadata: null,
  settings: defaultWorkspaceSetting,
};

/**
 * The settings are also given by themselves: SessionSwitch.leave takes weekStartsOn from them to
 * put the dates back when a person signs out.
 */
export const SessionDefaults = { defaultUser, defaultWorkspace, defaultWorkspaceSetting };
