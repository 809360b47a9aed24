/*
 * Reads one shift through the shared cached-record hook, handing it the shift query and the
 * `FullShift` fragment as one constant description.
 */
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import { FullShift } from '#/graphql/fragments/shifts.generated';
import { type CachedRecordOptions, useCachedRecord } from '#/graphql/useCachedRecord';

const shift = {
  query: ShiftNorkQuery,
  fragment: FullShift,
  fragmentName: 'FullShift',
  __typename: 'Shift',
};

export const useShift = (id: string | undefined, options?: CachedRecordOptions) =>
  useCachedRecord(shift, id, options);
