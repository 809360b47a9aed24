/**
 * What the server keeps. One table a type, named as the type in the schema. Another record is kept as its id
 * (`assigneeId` answers the field `assignee`, `groupIds` the field `groups`), a time as text in UTC.
 *
 * A domain adds its own records from its own file:
 *
 *     declare module '#server/records' {
 *       interface Tables { JobSite: JobSite }
 *     }
 */
export interface Row {
  id: string;
  /** Null for what belongs to no workspace, such as people. */
  workspaceId: string | null;
  createdAt: string;
  updatedAt: string;
}

export interface Tables {
  User: User;
  Workspace: Workspace;
  Membership: Membership;
  Role: Role;
  RolesUser: RolesUser;
  ScheduleUser: ScheduleUser;
  LoginSession: LoginSession;
  WrongCode: WrongCode;
  Session: Session;
  UserDevice: UserDevice;
  Message: Message;
  StoredFile: StoredFile;
  PendingUpload: PendingUpload;
  Schedule: Schedule;
  JobSite: JobSite;
  Shift: Shift;
  TimeCard: TimeCard;
  TimeCardPunch: TimeCardPunch;
  TimeCardPunchAttachment: TimeCardPunchAttachment;
}

/**
 * An account. Whoever is added to a workspace gets a new one, also where their address is known elsewhere: an address
 * that somebody merely typed proves nothing. Their role in the workspace is in their `Membership`.
 */
export interface User extends Row {
  name: string;
  firstName: string;
  lastName: string | null;
  email: string | null;
  /** Signs in until a code to the new address was used: with a slip in that, nobody could come back. */
  formerEmail?: string | null;
  /** In E.164 form. */
  phoneNumber: string | null;
  /** From then on the address and the number are theirs alone to change. */
  hasSignedIn: boolean;
  avatarUrl: string | null;
  birthday: string | null;
  language: string;
  timezone: string;
  settings: { _24HourTime: boolean; personalizedData: PersonalizedDataItem[] };
}

export interface PersonalizedDataItem {
  key: string;
  value: unknown;
  createdAt: string;
  updatedAt: string;
}

/** A person in a workspace. */
export interface Membership extends Row {
  userId: string;
  /** PENDING and REJECTED: somebody who asked to join. */
  state: 'ACTIVE' | 'DEACTIVATED' | 'PENDING' | 'REJECTED';
  /** Somebody who came with the sample data. */
  sampleUser: boolean;
  /** The shifts that came with them. Their other shifts were made by somebody, and stay. */
  sampleShiftIds?: string[];
  kioskPinCode: string | null;
  settings: MembershipSetting;
}

export interface MembershipSetting {
  id: string;
  typicalWorkDuration: number | null;
  maxDurationPerWeek: number | null;
  emailSchedulePosted: boolean;
  emailShiftReminder: boolean;
  emailShiftOfferRequest: boolean;
  emailShiftSwapRequest: boolean;
  emailSummary: boolean;
  emailManageAvailabilityRequest: boolean;
  emailManageLeaveRequest: boolean;
  emailManageTimesheet: boolean;
  emailManageShiftOfferRequest: boolean;
  emailManageShiftSwapRequest: boolean;
}

export interface Workspace extends Row {
  name: string;
  timezone: string;
  /** Until it was corrected. Phones that haven't learnt that yet still plan by it. */
  formerTimezone?: string;
  size: string;
  industry: string;
  logoUrl: string | null;
  metadata: Record<string, unknown> | null;
  settings: WorkspaceSetting;
}

export interface WorkspaceSetting {
  weekStartsOn: number;
  typicalWorkDuration: number;
  disabledFeatures: string[];
  facialClockIn: boolean;
  locationClockIn: boolean;
  locationClockInRadius: number;
  locationClockInPreventIfExceeded: boolean;
  wifiClockIn: boolean;
  preventFinishShiftsWhenHavingIncompleteTasks: boolean;
  birthdayReminder: boolean;
  workAniversaryReminder: boolean;
  autoApproveTimeoffRequest: boolean;
  autoDeductUnpaidBreaks: boolean;
  hasSampleData: boolean;
  hadDemo: boolean;
  shiftStartTimeOffset: number;
  shiftEndTimeOffset: number;
  privateScheduling: boolean;
  autoClockOutAfterShiftEndTimeDuration: number;
  mobileAttendance: boolean;
  unscheduledShifts: boolean;
  employeeAvailability: 'ENABLED' | 'APPROVAL_REQUIRED' | 'DISABLED';
  timesheetAutoRound: boolean;
  timesheetRoundStartTimeToScheduledTimeIfEarlier: boolean;
  timesheetRoundStartTimeType: 'NONE' | 'CLOSER' | 'EARLIER' | 'LATER';
  timesheetRoundStartTimeIncrement: number;
  timesheetRoundEndTimeToScheduledTimeIfAfter: boolean;
  timesheetRoundEndTimeToScheduledTimeIfEarlier: boolean;
  timesheetRoundEndTimeType: 'NONE' | 'CLOSER' | 'EARLIER' | 'LATER';
  timesheetRoundEndTimeIncrement: number;
  timesheetRoundBreakToScheduledBreakIfShorter: boolean;
  timesheetRoundBreakType: 'NONE' | 'CLOSER' | 'LONGER' | 'SHORTER';
  timesheetRoundBreakIncrement: number;
}

export type RoleCode = 'OWNER' | 'SCHEDULE_MANAGER' | 'PAYROLL_ADMIN' | 'CONTRACTOR' | 'EMPLOYEE';

export interface Role extends Row {
  name: string;
  code: RoleCode;
  description: string | null;
}

/** A role that a member holds; a schedule manager's names the schedules. */
export interface RolesUser extends Row {
  roleId: string;
  userId: string;
  managingSchedules: ManagingSchedule[] | null;
}

export interface ManagingSchedule {
  scheduleId: string;
  manageMembers: boolean;
  manageJobSites: boolean;
}

/** A member of a schedule. */
export interface ScheduleUser extends Row {
  scheduleId: string;
  userId: string;
  rank: number;
}

/** A sign-in that waits for its one-time code. */
export interface LoginSession extends Row {
  method: 'EMAIL' | 'PHONE_NUMBER';
  /** Where the code went. */
  address: string;
  code: string;
  expiresAt: string;
}

/** A wrong guess at somebody's one-time code. */
export interface WrongCode extends Row {
  userId: string;
}

/** A signed-in device. Only the digest of its token is kept. */
export interface Session extends Row {
  /** The accounts that had the address to which the code went. */
  userIds: string[];
  tokenDigest: string;
  expiredAt: string;
}

/** A device that gets the push messages of a person. */
export interface UserDevice extends Row {
  userId: string;
  token: string;
}

/** What would have left the server: see `context.send`. */
export interface Message extends Row {
  kind: 'code' | 'email' | 'push' | 'export';
  userId: string | null;
  /** An address, a phone number or a name. */
  to: string;
  subject: string;
  text: string;
  /** Where a push message leads, or where an export lies. */
  url: string | null;
}

export interface StoredFile extends Row {
  key: string;
  type: string;
  size: number;
}

/** A signed form that hasn't expired. */
export interface PendingUpload extends Row {
  key: string;
  signature: string;
  expiresAt: string;
}

export interface Schedule extends Row {
  name: string;
  default: boolean;
  defaultJobSiteId: string | null;
}

export interface JobSite extends Row {
  name: string;
  address: string;
  geoLat: number;
  geoLong: number;
  wifiSsid: string | null;
  wifiBssid: string | null;
  note: string | null;
  color: string | null;
}

export type ShiftState =
  | 'ABSENT'
  | 'ASSIGNED'
  | 'CONFIRMED'
  | 'DRAFT'
  | 'FINISHED'
  | 'LATE'
  | 'ON_BREAK'
  | 'ON_SHIFT'
  | 'OPENING'
  | 'PROCESSED'
  | 'READY'
  | 'REJECTED'
  | 'UNFINISHED';

export interface Shift extends Row {
  state: ShiftState;
  startTime: string;
  endTime: string;
  endType: 'BUSINESS_DECLINE' | 'CLOSE' | null;
  timezone: string;
  note: string | null;
  systemNote: string | null;
  breakDuration: number;
  color: string | null;
  requireClaimApproval: boolean;
  requesterId: string;
  assigneeId: string | null;
  groupId: string | null;
  scheduleId: string;
  jobSiteId: string | null;
  recurrenceId: string | null;
  clientId: string | null;
}

/** Its punches are the `TimeCardPunch` records with its id. */
export interface TimeCard extends Row {
  shiftId: string | null;
  state: 'READY' | 'CLOCKED_IN' | 'CLOCKED_OUT' | 'FINISHED';
  startTime: string | null;
  endTime: string | null;
  timezone: string;
  totalDuration: number;
  autoDeductedUnpaidBreakDuration: number;
  note: string | null;
  hasWarning: boolean;
  /** The employee. */
  creatorId: string;
  groupId: string | null;
  scheduleId: string | null;
  /** Somebody has corrected, decided about or deleted its timesheet. Punches that come later change no pay. */
  isSettled?: boolean;
  /** The times of its shift as somebody saw them when they clocked in: it may be moved, given away or deleted since. */
  planned?: Pick<Shift, 'startTime' | 'endTime'>;
  /** The times that it has had before that, each with when: a phone without a connection doesn't know the last ones. */
  plans?: (Pick<Shift, 'startTime' | 'endTime'> & { since: string })[];
  /** The planned times of further shifts, by id, which they work on this card without having clocked in to them. */
  alsoPlanned?: Record<string, Pick<Shift, 'startTime' | 'endTime'>>;
}

export interface TimeCardPunch extends Row {
  timeCardId: string;
  atTime: string;
  punchType: 'CLOCK_IN' | 'CLOCK_OUT' | 'FINISH';
  note: string | null;
  warnings: TimeCardPunchWarning[];
  /** Made by the server for somebody who forgot; gives way to the person's own punches. */
  automatic: boolean;
  /** What the phone said, where its clock had been put back: by this the punch and its photo are known when they come again. */
  sentTime?: string;
}

export interface TimeCardPunchWarning {
  type: 'EARLY_CLOCKED_IN' | 'EARLY_FINISHED' | 'LATE_CLOCKED_IN' | 'OFFSITE';
  /** Metres for OFFSITE, minutes for the others. */
  value: number;
}

/** Belongs to the punch of its time card and time. A photo may arrive before its punch. */
export interface TimeCardPunchAttachment extends Row {
  timeCardId: string;
  atTime: string;
  geoLat: number | null;
  geoLong: number | null;
  wifiSsid: string | null;
  wifiBssid: string | null;
  photoToken: string | null;
  photo: string | null;
}
