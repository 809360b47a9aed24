import type { FullJobSite, Schedule } from '#/graphql/fragments/schedules.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  COMPANY_MANAGEMENT_SCREEN: NoParams;
  COMPANY_MANAGEMENT_PAYROLL_SETUP_SCREEN: NoParams;
  COMPANY_MANAGEMENT_NEW_PAY_PERIOD_SCREEN: NoParams;
  COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN: { payPeriod: { id: string; name: string } };
  COMPANY_MANAGEMENT_SCHEDULES_SCREEN: NoParams;
  COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN: NoParams;
  COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN: { scheduleId: string };
  COMPANY_MANAGEMENT_JOB_SITES_SCREEN: NoParams;
  NEW_JOB_SITE_SCREEN: { schedule?: Schedule };
  EDIT_JOB_SITE_SCREEN: { jobSite: FullJobSite };
  COMPANY_MANAGEMENT_GROUPS_SCREEN: NoParams;
  COMPANY_MANAGEMENT_ACCESS_MANAGEMENT_SCREEN: NoParams;
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const companyRoutes: RouteTable<Params> = {
  COMPANY_MANAGEMENT_SCREEN: {
    stacks: ['everyTab'],
    title: 'company_management_screen.title',
    header: 'without line',
    options: { headerTitle: '' },
  },
  COMPANY_MANAGEMENT_PAYROLL_SETUP_SCREEN: {
    stacks: ['everyTab'],
    header: 'without line',
    ground: 'systemGroupedBackground',
  },
  COMPANY_MANAGEMENT_NEW_PAY_PERIOD_SCREEN: {
    stacks: ['app'],
    title: 'company_management_new_pay_period_screen.title',
  },
  COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN: {
    stacks: ['app'],
    keyParam: 'payPeriod',
    title: 'company_management_edit_pay_period_screen.title',
  },
  COMPANY_MANAGEMENT_SCHEDULES_SCREEN: {
    stacks: ['everyTab'],
    header: 'without line',
  },
  COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN: {
    stacks: ['app'],
    title: 'company_management_new_schedule_screen.title',
  },
  COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN: {
    stacks: ['app'],
    keyParam: 'scheduleId',
    title: 'company_management_edit_schedule_screen.title',
  },
  COMPANY_MANAGEMENT_JOB_SITES_SCREEN: {
    stacks: ['everyTab'],
    header: 'without line',
  },
  NEW_JOB_SITE_SCREEN: {
    stacks: ['app'],
    title: 'new_job_site_screen.title',
  },
  EDIT_JOB_SITE_SCREEN: {
    stacks: ['app'],
    keyParam: 'jobSite',
    title: 'edit_job_site_screen.title',
  },
  COMPANY_MANAGEMENT_GROUPS_SCREEN: {
    stacks: ['everyTab'],
    header: 'without line',
  },
  COMPANY_MANAGEMENT_ACCESS_MANAGEMENT_SCREEN: {
    stacks: ['everyTab'],
    header: 'without line',
  },
};
