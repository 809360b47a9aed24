import { RecordKind } from '#/graphql/cache/RecordKind';

/** Only the server knows the occurrences of a series, so the features reload the lists after a change. */
export const availabilityRecords = RecordKind.make({
  type: 'Availability',
  pages: ['availability'],
  list: 'availabilities',
  inputs: ['availabilityId'],
});
