/*
 * Wraps the generated queries so that screens can call use with a filter and get the item, its
 * loading state and a refetch.
 */
import {
  DashboardOverviewQuery,
  LeaveReportQuery,
  TimesheetReportQuery,
} from '#/features/home/dashboard/DashboardOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export const DashboardOverviewNorkQuery = NorkQuery.Make({ Query: DashboardOverviewQuery });
export const TimesheetReportNorkQuery = NorkQuery.Make({ Query: TimesheetReportQuery });
export const LeaveReportNorkQuery = NorkQuery.Make({ Query: LeaveReportQuery });
