/*
 * Supplies the dashboard's tabs and its filter page with the stored filter, the period that
 * applies without one, and the heading that describes a filter.
 */
import { endOfMonth, startOfMonth } from 'date-fns';
import { AppStore } from '#/core/store/AppStore';
import type { DashboardFilter } from '#/core/store/DashboardSlice';
import { wholeDays } from '#/core/time/wholeDays';
import { FilterTexts } from '#/features/approvals/FilterTexts';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

export type DashboardFilterType = 'overview' | 'myDashboard';

/**
 * Undefined means that no filter is set. Each tab has its own slot, so filtering one leaves the
 * other alone.
 */
const useStored = (type: DashboardFilterType) =>
  AppStore.useSelector(({ dashboard }) =>
    type === 'myDashboard' ? dashboard.myDashboardFilter : dashboard.overviewDashboardFilter,
  );

/** The period without a filter. */
function useThisMonth() {
  // The workspace's day decides, so around midnight at a month's end the device's own date
  // doesn't.
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  return wholeDays(startOfMonth(today), endOfMonth(today));
}

/**
 * Parts that are missing join as nothing, and the texts follow each other without a separator, so
 * each must bring its own spacing. Only the first schedule is named.
 */
function buildFilterDescription({ fromTime, toTime, schedules }: DashboardFilter): string {
  const texts = 'company_dashboard_screen.filter_message';
  return [
    t(`${texts}.default`),
    fromTime && t(`${texts}.with_from`, { fromTime: FilterTexts.dayText(fromTime) }),
    toTime && t(`${texts}.with_to`, { toTime: FilterTexts.dayText(toTime) }),
    schedules?.[0] && t(`${texts}.with_schedule_name`, { scheduleName: schedules[0].name }),
  ].join('');
}

export const DashboardFilters = { useStored, useThisMonth, buildFilterDescription };
