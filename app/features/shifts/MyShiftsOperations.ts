import {
  ConfirmShiftMutation,
  MyShiftsQuery,
  RejectShiftMutation,
} from '#/features/shifts/MyShiftsOperations.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery, type PageState } from '#/graphql/NorkQuery';

type Page = PageState | undefined;

/** The pagination of every query of these four lists: while one has a next page, each is asked from its own end. */
export function makeFetchMoreVariables<Variables>(
  shifts: Page,
  leaves: Page,
  availabilities: Page,
  photos: Page,
  variables: Variables,
): Variables | undefined {
  if (![shifts, leaves, availabilities, photos].some((page) => page?.hasNextPage)) return undefined;
  return {
    ...variables,
    shiftAfter: shifts?.endCursor ?? undefined,
    leaveAfter: leaves?.endCursor ?? undefined,
    availabilityAfter: availabilities?.endCursor ?? undefined,
    schedulePhotoAfter: photos?.endCursor ?? undefined,
  };
}

/** `items1` to `items4` are shifts, leave requests, availabilities and schedule photos. */
export const MyShiftsNorkQuery = NorkQuery.MakeConnection4({
  Query: MyShiftsQuery,
  getQueryResult1: (data) => data?.shifts,
  getQueryResult2: (data) => data?.leaveRequests,
  getQueryResult3: (data) => data?.availabilities,
  getQueryResult4: (data) => data?.schedulePhotos,
  makeFetchMoreVariables,
});

export const ConfirmShiftNorkMutation = NorkMutation.Make({ Mutation: ConfirmShiftMutation });
export const RejectShiftNorkMutation = NorkMutation.Make({ Mutation: RejectShiftMutation });
