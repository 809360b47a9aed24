import { RecordKind } from '#/graphql/cache/RecordKind';
import type { FullJobSite, FullSchedule } from '#/graphql/fragments/schedules.generated';
import type { JobSiteFilter, ScheduleFilter } from '#/graphql/schema.generated';

export const scheduleRecords = RecordKind.make<FullSchedule, ScheduleFilter>({
  type: 'Schedule',
  pages: ['schedule'],
  list: 'schedules',
  inputs: ['scheduleId'],
  filter: {
    scheduleIds: { reads: ['id'], passes: (wanted, { id }) => wanted.includes(id) },
    userIds: RecordKind.untold('schedulesUsers'),
  },
  isLatestLast: true,
  reads: ['defaultJobSite'],
  affects: (after) =>
    after
      ? // Its members, and who may use its job site.
        ['users', 'jobSites']
      : // Its coming shifts are gone too, with what was asked about them.
        ['shifts', 'shiftRequests', 'timeCards', 'timesheets', 'leaveRequests', 'users', 'jobSites'],
});

export const jobSiteRecords = RecordKind.make<FullJobSite, JobSiteFilter>({
  type: 'JobSite',
  pages: [],
  list: 'jobSites',
  inputs: ['jobSiteId'],
  filter: {
    keyword: RecordKind.untold('name', 'address'),
    color: { reads: ['color'], passes: (wanted, { color }) => wanted === color },
    scheduleIds: {
      reads: ['schedules'],
      // One without schedules is open to all, or to some that the person may not see.
      passes: (wanted, { schedules }) =>
        wanted.length > 0 &&
        (schedules.length === 0 ? undefined : schedules.some(({ id }) => wanted.includes(id))),
    },
  },
});
