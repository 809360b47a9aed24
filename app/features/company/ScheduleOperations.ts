/*
 * Builds the schedule query and mutations with their hooks, and keeps the stored schedules in step
 * after an update or a deletion.
 */
import {
  CreateScheduleMutation,
  DestroyScheduleMutation,
  SchedulesQuery,
  UpdateScheduleMutation,
} from '#/features/company/ScheduleOperations.generated';
import { StoredSchedules } from '#/features/company/StoredSchedules';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/** The schedules with their members. The one of `SharedOperations` leaves the members out. */
export const SchedulesNorkQuery = NorkQuery.MakeConnection({ Query: SchedulesQuery });

export const CreateScheduleNorkMutation = NorkMutation.Make({ Mutation: CreateScheduleMutation });
export const UpdateScheduleNorkMutation = NorkMutation.Make({ Mutation: UpdateScheduleMutation });
export const DestroyScheduleNorkMutation = NorkMutation.Make({ Mutation: DestroyScheduleMutation });

/**
 * Passed on as it is, without a cache update of its own.
 */
export const useCreateSchedule = CreateScheduleNorkMutation.use;

export const useUpdateSchedule = () => UpdateScheduleNorkMutation.use({ update: StoredSchedules.refresh });

export const useDeleteSchedule = () =>
  DestroyScheduleNorkMutation.use({
    // Without a result nothing is forgotten, so a deletion that didn't happen leaves the stored
    // schedules as they are. The cache argument goes unused, as forget is given only the id.
    update: (_, { destroySchedule }) =>
      destroySchedule?.result && StoredSchedules.forget(destroySchedule.result.id),
  });
