import {
  CreateScheduleMutation,
  DestroyScheduleMutation,
  SchedulesQuery,
  UpdateScheduleMutation,
} from '#/features/company/ScheduleOperations.generated';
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

export const useCreateSchedule = () =>
  CreateScheduleNorkMutation.use({
    update(cache, data) {
      const schedule = data.createSchedule?.result;
      if (schedule) CachedList.all(cache, 'schedules', isUnfiltered).add(schedule, 'end');
    },
  });

export const useDeleteSchedule = () =>
  DestroyScheduleNorkMutation.use({
    update(cache, data) {
      const schedule = data.destroySchedule?.result;
      if (schedule) CachedList.all(cache, 'schedules').remove(schedule.id);
    },
  });
