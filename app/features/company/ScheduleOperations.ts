import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import {
  CreateScheduleMutation,
  DestroyScheduleMutation,
  SchedulesQuery,
  UpdateScheduleMutation,
} from '#/features/company/ScheduleOperations.generated';
import { StoredSchedules } from '#/features/company/StoredSchedules';
import { ShiftRequestLists } from '#/features/shift_requests/ShiftRequestLists';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import { CachedList } from '#/graphql/cache/CachedList';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';
import type { ScheduleFilter } from '#/graphql/schema.generated';

/** The schedules with their members. The one of `SharedOperations` leaves the members out. */
export const SchedulesNorkQuery = NorkQuery.MakeConnection({ Query: SchedulesQuery });

export const CreateScheduleNorkMutation = NorkMutation.Make({ Mutation: CreateScheduleMutation });
export const UpdateScheduleNorkMutation = NorkMutation.Make({ Mutation: UpdateScheduleMutation });
export const DestroyScheduleNorkMutation = NorkMutation.Make({ Mutation: DestroyScheduleMutation });

/** The scheduler and the pickers ask for all schedules with an empty filter, the settings with none. */
const isUnfiltered = ({ filter }: { filter?: ScheduleFilter }) => !filter?.scheduleIds && !filter?.userIds;

/** A schedule's members, and the schedules that may use its default job site, change along with it. */
function reloadRelatedLists(client: ApolloClient): void {
  type Arguments = { filter?: ScheduleFilter };
  void CachedList.reload<Arguments>(client, 'users', ({ filter }) => Boolean(filter?.scheduleIds));
  void CachedList.reload<Arguments>(client, 'schedules', ({ filter }) => Boolean(filter?.userIds));
  void CachedList.reload(client, 'jobSites');
}

export function useCreateSchedule() {
  const client = useApolloClient();
  return CreateScheduleNorkMutation.use({
    update(cache, data) {
      const schedule = data.createSchedule?.result;
      if (!schedule) return;
      CachedList.all(cache, 'schedules', isUnfiltered).add(schedule, 'end');
      reloadRelatedLists(client);
    },
  });
}

/** The shifts that somebody was still to work in a schedule are nobody's once they have left it. */
export function useUpdateSchedule() {
  const client = useApolloClient();
  const reloadShifts = ShiftLists.useReload();
  const reloadRequests = ShiftRequestLists.useReload();
  return UpdateScheduleNorkMutation.use({
    update(cache, _, { input }) {
      StoredSchedules.refresh(cache);
      reloadRelatedLists(client);
      if (!input.schedulesUsers?.some(({ _destroy }) => _destroy)) return;
      void reloadShifts();
      reloadRequests();
    },
  });
}

export function useDeleteSchedule() {
  const client = useApolloClient();
  return DestroyScheduleNorkMutation.use({
    update(cache, data) {
      const schedule = data.destroySchedule?.result;
      if (!schedule) return;
      CachedList.all(cache, 'schedules').remove(schedule.id);
      StoredSchedules.forget(schedule.id);
      reloadRelatedLists(client);
      // Its coming shifts are gone too.
      for (const list of ['shifts', 'timeCards']) void CachedList.reload(client, list);
    },
  });
}
