import type { ApolloCache } from '@apollo/client';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { Schedule } from '#/graphql/fragments/schedules.generated';

const selectedId = () => AppStoreSetup.getAppState().scheduling.selectedSchedule?.id;
const select = (schedule: Schedule | undefined) =>
  AppStoreSetup.store.dispatch(AppAction.Scheduling.SetSelectedSchedule(schedule));

function refresh(cache: ApolloCache): void {
  const id = selectedId();
  const schedule = id && CacheRecords.readFragment(cache, Schedule, id);
  if (schedule) select(schedule);
}

function forget(id: string): void {
  if (selectedId() === id) select(undefined);
}

/**
 * The store holds a copy of the week grid's schedule, from which new shifts start. The grid itself only looks after it
 * while it is in front.
 */
export const SelectedSchedule = { refresh, forget };
