import { useEffect, useRef } from 'react';
import type { TimesheetFormHandle } from '#/features/timesheets/form/TimesheetForm';
import { isAwaited } from '#/graphql/isAwaited';
import { GroupsNorkQuery, SchedulesNorkQuery } from '#/graphql/SharedOperations';
import { CurrentUserHooks, type ScheduleKind } from '#/session/CurrentUserHooks';

/** Runs when `key` has changed. While it is undefined there is nothing to go by. */
function useWhenChanged(key: string | undefined, run: () => void) {
  const seen = useRef<string>(undefined);
  useEffect(() => {
    if (key === undefined || key === seen.current) return;
    seen.current = key;
    run();
  });
}

/** Fills in the schedule, and the position of a new timesheet. Gives the query of the employee's schedules. */
export function useTimesheetDefaults(form: TimesheetFormHandle, kind: ScheduleKind) {
  const { timesheetId, employee, schedule } = form.input;
  const isNew = timesheetId === undefined;
  const userId = employee?.id;

  const scheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable()(kind);
  const schedules = SchedulesNorkQuery.use({
    filter: { userIds: userId ? [userId] : undefined, scheduleIds },
  });
  const ids = schedules.items.map(({ id }) => id);
  useWhenChanged(isAwaited(schedules) ? undefined : [userId, ...ids].join(), () => {
    // A new timesheet must not stay with a schedule of whoever was chosen before.
    if (schedule && (!isNew || ids.includes(schedule.id))) return;
    if (schedule || ids.length > 0) form.prefill({ schedule: schedules.items[0] });
  });

  const groups = GroupsNorkQuery.use({ filter: { userId } }, { skip: !isNew });
  const first = userId ? groups.item?.userGroups?.[0] : undefined;
  useWhenChanged(isNew && userId ? [userId, first?.id].join() : undefined, () =>
    form.prefill({ group: first }),
  );

  return schedules;
}
