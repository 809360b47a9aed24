/*
 * Reads one time card by its id through the shared cached-record hook, which is told here which
 * query and which fragment belong to it.
 */
import { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { TimeCardOperations } from '#/graphql/offline/TimeCardOperations';
import { type CachedRecordOptions, useCachedRecord } from '#/graphql/useCachedRecord';

const timeCard = {
  query: TimeCardOperations.TimeCardNorkQuery,
  fragment: FullTimeCard,
  fragmentName: 'FullTimeCard',
  __typename: 'TimeCard',
};

export const useTimeCard = (id: string, options?: CachedRecordOptions) =>
  useCachedRecord(timeCard, id, options);
