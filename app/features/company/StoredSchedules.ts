import type { ApolloCache } from '@apollo/client';
import isEqual from 'fast-deep-equal';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { Schedule } from '#/graphql/fragments/schedules.generated';

type Named = { id: string; name: string };

/** What becomes of a copy. Nothing, for a schedule that is gone. */
type Change = <Copy extends Named>(copy: Copy) => Copy | undefined;

/** A filter keeps its other choices. One that chose nothing else gives way to its screen's default. */
function changeFilter<Filter extends { schedules?: Named[] }>(
  filter: Filter | undefined,
  set: (filter: Filter | undefined) => AppAction,
  change: Change,
): void {
  if (!filter?.schedules) return;
  const schedules = filter.schedules.flatMap((copy) => change(copy) ?? []);
  if (isEqual(schedules, filter.schedules)) return;
  // An empty list would match nothing.
  const next = { ...filter, schedules: schedules.length > 0 ? schedules : undefined };
  AppStoreSetup.store.dispatch(set(Object.values(next).some(Boolean) ? next : undefined));
}

function changeFilters(change: Change): void {
  const { leaves, timesheets, dashboard } = AppStoreSetup.getAppState();
  const { Leaves, Timesheets, Dashboard } = AppAction;
  changeFilter(leaves.allFilter, Leaves.SetAllFilter, change);
  changeFilter(leaves.pendingFilter, Leaves.SetPendingFilter, change);
  changeFilter(timesheets.allFilter, Timesheets.SetAllFilter, change);
  changeFilter(timesheets.pendingFilter, Timesheets.SetPendingFilter, change);
  changeFilter(dashboard.overviewDashboardFilter, Dashboard.SetOverviewDashboardFilter, change);
}

const selectedId = () => AppStoreSetup.getAppState().scheduling.selectedSchedule?.id;
const select = (schedule: Schedule | undefined) =>
  AppStoreSetup.store.dispatch(AppAction.Scheduling.SetSelectedSchedule(schedule));

function refresh(cache: ApolloCache): void {
  const read = (id: string) => CacheRecords.readFragment(cache, Schedule, id);
  const id = selectedId();
  const schedule = id && read(id);
  if (schedule) select(schedule);
  changeFilters((copy) => ({ ...copy, name: read(copy.id)?.name ?? copy.name }));
}

function forget(id: string): void {
  if (selectedId() === id) select(undefined);
  changeFilters((copy) => (copy.id === id ? undefined : copy));
}

/**
 * The store holds copies of schedules: in the filters of timesheets, leave and the dashboard, and that of the week
 * grid, from which new shifts start. The grid itself only looks after its copy while it is in front.
 */
export const StoredSchedules = { refresh, forget };
