import type { Group, JobSite, LeaveCategory, Schedule, User, UserWithSetting } from '#/graphql/Fragments';
import type { ScheduleKind } from '#/session/CurrentUserHooks';

type Common = { title?: string };
type OneOf<Item> = Common & { value?: Item; allowNone?: boolean };
type OfSchedules = { noneLabel?: string; employee?: User; scheduleIds?: readonly string[] };

/** What each picker is opened with, and what it answers: nothing when the person chose "none". */
export type Pickers = {
  EMPLOYEE_SELECT_SCREEN: {
    inputs: OneOf<User> & {
      excludedUserIds?: readonly string[];
      schedule?: Schedule;
      type_?: ScheduleKind;
      noneItemType?: 'all' | 'none';
    };
    answer: User | undefined;
  };
  EMPLOYEES_SELECT_SCREEN: {
    inputs: Common & {
      value?: readonly User[];
      note?: string;
      schedule?: Schedule;
      type_?: ScheduleKind;
    };
    answer: readonly User[];
  };
  EMPLOYEE_WITH_SETTING_SELECT_SCREEN: {
    inputs: OneOf<UserWithSetting> & { excludeCurrentUser?: boolean; type_?: ScheduleKind };
    answer: UserWithSetting | undefined;
  };
  JOB_SITE_SELECT_SCREEN: {
    inputs: OneOf<JobSite> & { noneLabel?: string; schedule?: Schedule };
    answer: JobSite | undefined;
  };
  SCHEDULE_SELECT_SCREEN: { inputs: OneOf<Schedule> & OfSchedules; answer: Schedule | undefined };
  SCHEDULES_SELECT_SCREEN: {
    inputs: Common & OfSchedules & { value?: readonly Schedule[]; allowNone?: boolean };
    answer: readonly Schedule[];
  };
  GROUP_SELECT_SCREEN: {
    inputs: OneOf<Group> & { userId?: string; showRecommended?: boolean; allowCreate?: boolean };
    answer: Group | undefined;
  };
  GROUPS_SELECT_SCREEN: {
    inputs: Common & { value?: readonly Group[]; userId?: string };
    /** Nothing when there was no list, and nobody began one. */
    answer: readonly Group[] | undefined;
  };
  LEAVE_CATEGORY_SELECT_SCREEN: { inputs: OneOf<LeaveCategory>; answer: LeaveCategory | undefined };
  LR_APPROVER_SELECT_SCREEN: {
    inputs: OneOf<User> & { excludeCurrentUser?: boolean };
    answer: User | undefined;
  };
};

export type PickerName = keyof Pickers;

/** The parameter in which each picker's answer comes back. */
export const answerParams: { readonly [Name in PickerName]: string } = {
  EMPLOYEE_SELECT_SCREEN: 'selectedEmployee',
  EMPLOYEES_SELECT_SCREEN: 'selectedEmployees',
  EMPLOYEE_WITH_SETTING_SELECT_SCREEN: 'selectedEmployee',
  JOB_SITE_SELECT_SCREEN: 'selectedJobSite',
  SCHEDULE_SELECT_SCREEN: 'selectedSchedule',
  SCHEDULES_SELECT_SCREEN: 'selectedSchedules',
  GROUP_SELECT_SCREEN: 'selectedGroup',
  GROUPS_SELECT_SCREEN: 'selectedGroups',
  LEAVE_CATEGORY_SELECT_SCREEN: 'selectedLeaveCategory',
  LR_APPROVER_SELECT_SCREEN: 'selectedApprover',
};

/** Who asked: the screen that holds the row, and the row on it. Comes back with the picker's own name. */
export type RoundTrip = { fromScreenName?: string; instanceId?: string; [answer: string]: unknown };
