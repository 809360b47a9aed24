/*
 * Describes timesheets to the record cache: which queries list them, how each filter field is
 * tested against a record, and how lists are sorted, latest start first. A record that is created
 * or removed also affects the lookup by reference object, while a mere update does not.
 */
import { RecordKind } from '#/graphql/cache/RecordKind';
import type { FullTimesheet } from '#/graphql/fragments/timesheets.generated';
import type { TimesheetFilter } from '#/graphql/schema.generated';

/**
 * Maps the type name of a reference object to the filter's value for it.
 */
const sources: Record<string, string> = {
  LeaveRequest: 'LEAVE_REQUEST',
  Shift: 'SHIFT',
  TimeCard: 'TIME_CARD',
};

export const timesheetRecords = RecordKind.make<FullTimesheet, TimesheetFilter>({
  type: 'Timesheet',
  pages: ['timesheet'],
  list: 'timesheets',
  hasNotifications: true,
  inputs: ['timesheetId'],
  filter: {
    timesheetStates: RecordKind.among('state'),
    employeeIds: RecordKind.id('employee'),
    creatorIds: RecordKind.id('creator'),
    approverIds: RecordKind.untold('state'),
    scheduleIds: RecordKind.id('schedule'),
    groupIds: RecordKind.id('group'),
    referenceObjectTypes: {
      reads: ['referenceObject'],
      // An empty choice lets everything through. With ['SHIFT'] a timesheet made from a Shift
      // passes; one without a reference object, or with a type not in sources, counts as 'NONE'
      // and passes only if that was chosen.
      passes: (wanted, { referenceObject }) =>
        wanted.length === 0 ||
        (wanted as readonly string[]).includes(sources[referenceObject?.__typename ?? ''] ?? 'NONE'),
    },
    ...RecordKind.period('from', 'to'),
  },
  sortedBy: { field: 'from', descending: true },
  // The pages of its shift and its time card show it too.
  affects: (after, before) => (after && before ? [] : ['timesheetByReferenceObject']),
});
