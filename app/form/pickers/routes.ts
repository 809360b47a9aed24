/*
 * Ties each picker to the app's navigation. The parameter types are derived from `Pickers`, so a
 * picker's inputs are declared there once, and the same types then serve this table and the
 * app-wide `RouteParams`. At run time the table gives, for a route's name, the stack it belongs to
 * and its screen.
 */
import { Nork__EmployeeSelectScreen } from '#/form/pickers/Nork__EmployeeSelectScreen';
import { Nork__EmployeesSelectScreen } from '#/form/pickers/Nork__EmployeesSelectScreen';
import { Nork__EmployeeWithSettingSelectScreen } from '#/form/pickers/Nork__EmployeeWithSettingSelectScreen';
import { Nork__GroupSelectScreen } from '#/form/pickers/Nork__GroupSelectScreen';
import { Nork__GroupsSelectScreen } from '#/form/pickers/Nork__GroupsSelectScreen';
import { Nork__JobSiteSelectScreen } from '#/form/pickers/Nork__JobSiteSelectScreen';
import { Nork__LeaveCategorySelectScreen } from '#/form/pickers/Nork__LeaveCategorySelectScreen';
import { Nork__LRApproverSelectScreen } from '#/form/pickers/Nork__LRApproverSelectScreen';
import { Nork__ScheduleSelectScreen } from '#/form/pickers/Nork__ScheduleSelectScreen';
import { Nork__SchedulesSelectScreen } from '#/form/pickers/Nork__SchedulesSelectScreen';
import type { PickerName, Pickers } from '#/form/pickers/Pickers';
import type { RouteTable } from '#/navigation/api/RouteTable';

/**
 * Beside a picker's own inputs its route carries the two values of the round trip. `usePicker`
 * sets both on opening, and `usePickerScreen` reads them to find the form and to mark its reply
 * with the same id.
 */
type Params = {
  [Name in PickerName]: Pickers[Name]['inputs'] & { fromScreenName?: string; instanceId?: string };
};

/**
 * TypeScript merges this interface with the one in that module, so the pickers' names and
 * parameters are known there without a list kept by hand.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

/**
 * `screen` is a function, so the component is looked up when that is called and not while the
 * table is being built.
 */
export const pickerRoutes: RouteTable<Params> = {
  SCHEDULE_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__ScheduleSelectScreen,
  },
  SCHEDULES_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__SchedulesSelectScreen,
  },
  EMPLOYEE_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EmployeeSelectScreen,
  },
  EMPLOYEES_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EmployeesSelectScreen,
  },
  EMPLOYEE_WITH_SETTING_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EmployeeWithSettingSelectScreen,
  },
  LR_APPROVER_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__LRApproverSelectScreen,
  },
  JOB_SITE_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__JobSiteSelectScreen,
  },
  LEAVE_CATEGORY_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__LeaveCategorySelectScreen,
  },
  GROUP_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__GroupSelectScreen,
  },
  GROUPS_SELECT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__GroupsSelectScreen,
  },
};
