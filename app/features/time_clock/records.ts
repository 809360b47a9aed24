import { RecordKind } from '#/graphql/cache/RecordKind';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';

export const timeCardRecords = RecordKind.make<FullTimeCard, object>({
  type: 'TimeCard',
  pages: ['timeCard'],
  list: 'timeCards',
  inputs: ['timeCardId'],
  reads: ['state'],
  // The answer to a finish is only its punch. The figures and the timesheet have to be asked for.
  affects: (after) =>
    after?.state === 'FINISHED' ? ['shift', 'timeCard', 'timesheetByReferenceObject'] : [],
});
