/*
 * Wraps the generated documents into the query and mutation objects that the scheduler's hooks
 * use. The connection wrappers also decide when a further page is requested and with which
 * variables. For a week, one request pages leave and availability together: it goes out while
 * either has more, and carries both end cursors.
 */
import {
  CalendarEventsQuery,
  CopyShiftsMutation,
  DestroySchedulePhotoMutation,
  ExportScheduleMutation,
  PublishShiftsMutation,
  ScheduleQuery,
  WeekScheduleQuery,
} from '#/features/team_schedule/SchedulingOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/**
 * The plain query documents are passed on beside their wrappers; the mutations leave here only
 * wrapped.
 */
export { CalendarEventsQuery, ScheduleQuery, WeekScheduleQuery };

/** What a week shows beside its shifts: `items1` is leave, `items2` availability, `items3` photos. */
export const WeekScheduleNorkQuery = NorkQuery.MakeConnection3({
  Query: WeekScheduleQuery,
  // The order of these getters fixes the order of the first arguments of `makeFetchMoreVariables`,
  // so they must be changed together.
  getQueryResult1: (data) => data?.leaveRequests,
  getQueryResult2: (data) => data?.availabilities,
  getQueryResult3: (data) => data?.schedulePhotos,
  // The photos have no cursor, so another request would bring no more of them.
  makeFetchMoreVariables: (leaves, availabilities, _photos, variables) =>
    leaves?.hasNextPage || availabilities?.hasNextPage
      ? {
          ...variables,
          leaveAfter: leaves?.endCursor ?? undefined,
          availabilityAfter: availabilities?.endCursor ?? undefined,
        }
      : undefined,
});

export const ScheduleNorkQuery = NorkQuery.Make({ Query: ScheduleQuery });
export const CalendarEventsNorkQuery = NorkQuery.MakeConnection({
  Query: CalendarEventsQuery,
  // Undefined means no further request, so the first answer has to hold all the events of the
  // period.
  makeFetchMoreVariables: () => undefined,
});

export const PublishShiftsNorkMutation = NorkMutation.Make({ Mutation: PublishShiftsMutation });
export const DestroySchedulePhotoNorkMutation = NorkMutation.Make({ Mutation: DestroySchedulePhotoMutation });
export const CopyShiftsNorkMutation = NorkMutation.Make({ Mutation: CopyShiftsMutation });
export const ExportScheduleNorkMutation = NorkMutation.Make({ Mutation: ExportScheduleMutation });
