/*
 * Declares the company screens: the params that each route takes and how it is presented. Params
 * types both sides, since it is merged into the app-wide RouteParams and also types the table of
 * routes, so a route is added in both places under the same name. Lists and overviews are
 * registered for every tab, while the screens that add or edit a record belong to the app stack.
 */
import { Nork__EditJobSiteScreen } from '#/features/company/job_site_form/Nork__EditJobSiteScreen';
import { Nork__NewJobSiteScreen } from '#/features/company/job_site_form/Nork__NewJobSiteScreen';
import { Nork__JobSitesScreen } from '#/features/company/job_sites/Nork__JobSitesScreen';
import { Nork__EditPayPeriodScreen } from '#/features/company/pay_periods/Nork__EditPayPeriodScreen';
import { Nork__NewPayPeriodScreen } from '#/features/company/pay_periods/Nork__NewPayPeriodScreen';
import { Nork__PayrollSetupScreen } from '#/features/company/pay_periods/Nork__PayrollSetupScreen';
import type { PayPeriod } from '#/features/company/pay_periods/PayPeriodOperations.generated';
import { Nork__EditScheduleScreen } from '#/features/company/schedule_form/Nork__EditScheduleScreen';
import { Nork__NewScheduleScreen } from '#/features/company/schedule_form/Nork__NewScheduleScreen';
import { Nork__SchedulesScreen } from '#/features/company/schedules/Nork__SchedulesScreen';
import { Nork__CompanyManagementScreen } from '#/features/company/settings/Nork__CompanyManagementScreen';
import type { FullJobSite, Schedule } from '#/graphql/fragments/schedules.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

/**
 * Each key has its entry in companyRoutes.
 */
type Params = {
  COMPANY_MANAGEMENT_SCREEN: NoParams;
  COMPANY_MANAGEMENT_PAYROLL_SETUP_SCREEN: NoParams;
  COMPANY_MANAGEMENT_NEW_PAY_PERIOD_SCREEN: NoParams;
  /**
   * Carries the whole record, so whoever navigates here must already have it.
   */
  COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN: { payPeriod: PayPeriod };
  COMPANY_MANAGEMENT_SCHEDULES_SCREEN: NoParams;
  COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN: NoParams;
  /**
   * Carries just the id. The screen queries the schedule by it, so a caller needs no full record.
   */
  COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN: { scheduleId: string };
  COMPANY_MANAGEMENT_JOB_SITES_SCREEN: NoParams;
  /**
   * The schedule is optional, so a job site can also be added on its own.
   */
  NEW_JOB_SITE_SCREEN: { schedule?: Schedule };
  EDIT_JOB_SITE_SCREEN: { jobSite: FullJobSite };
};

/**
 * Declaration merging adds these routes to the interface of the other module, so its importers see
 * them too. The interface can extend Params because that is an object type whose keys are known
 * statically.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const companyRoutes: RouteTable<Params> = {
  COMPANY_MANAGEMENT_SCREEN: {
    stacks: ['everyTab'],
    // The component is wrapped in a function, so the imported binding is read at the call and not
    // while this module loads. That matters where a screen's imports lead back to the routes.
    screen: () => Nork__CompanyManagementScreen,
    ground: 'systemGroupedBackground',
    title: 'company_management_screen.title',
    header: 'without line',
    options: { headerTitle: '' },
  },
  COMPANY_MANAGEMENT_PAYROLL_SETUP_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__PayrollSetupScreen,
    header: 'without line',
    ground: 'systemGroupedBackground',
  },
  COMPANY_MANAGEMENT_NEW_PAY_PERIOD_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewPayPeriodScreen,
    title: 'company_management_new_pay_period_screen.title',
  },
  COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN: {
    stacks: ['app'],
    // The routes that edit a record name their one param as keyParam; those that add a record have
    // none.
    screen: () => Nork__EditPayPeriodScreen,
    keyParam: 'payPeriod',
    title: 'company_management_edit_pay_period_screen.title',
  },
  COMPANY_MANAGEMENT_SCHEDULES_SCREEN: {
    stacks: ['everyTab'],
    // No title is set here, as the screen draws its own heading at the top of its list.
    screen: () => Nork__SchedulesScreen,
    header: 'without line',
  },
  COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewScheduleScreen,
    title: 'company_management_new_schedule_screen.title',
  },
  COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN: {
    stacks: ['app'],
    // The screen reads its param under this same route name, so renaming the route means changing
    // both.
    screen: () => Nork__EditScheduleScreen,
    keyParam: 'scheduleId',
    title: 'company_management_edit_schedule_screen.title',
  },
  COMPANY_MANAGEMENT_JOB_SITES_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__JobSitesScreen,
    header: 'without line',
  },
  NEW_JOB_SITE_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewJobSiteScreen,
    title: 'new_job_site_screen.title',
  },
  EDIT_JOB_SITE_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EditJobSiteScreen,
    keyParam: 'jobSite',
    title: 'edit_job_site_screen.title',
  },
};
