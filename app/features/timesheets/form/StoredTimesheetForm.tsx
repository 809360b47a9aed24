/*
 * Loads a stored timesheet and saves changes to it, as an update or as a resubmission.
 * `StoredRecord` runs the query and passes the record to `LoadedForm`, whose form hook turns it
 * into input. On saving, the changed fields and the differing breaks go to the mutation that the
 * action selects.
 */
import { useState } from 'react';
import { useStoredApprovalForm } from '#/features/approvals/useStoredApprovalForm';
import { Nork__TimesheetFormView } from '#/features/timesheets/form/Nork__TimesheetFormView';
import { type BreakEntry, TimesheetForm } from '#/features/timesheets/form/TimesheetForm';
import { TimesheetInputs } from '#/features/timesheets/form/TimesheetInputs';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import { TimesheetNorkQuery } from '#/features/timesheets/TimesheetOperations';
import { StoredRecord } from '#/form/engine/StoredRecord';
import type { FullTimesheet } from '#/graphql/Fragments';

type Props = { action: 'update' | 'resubmit'; forCurrentUser: boolean };

/**
 * A break that was added since the form opened is known by its length: whoever adds another as long means the same one,
 * and so does a second attempt after a lost answer.
 */
function useBreakIdentity({ unpaidBreaks }: FullTimesheet) {
  // Fixed at the first render: a break that the server gets later has an id outside this set and
  // still counts as added.
  const [known] = useState(() => new Set<string | undefined>(unpaidBreaks.map(({ id }) => id)));
  return ({ id, duration }: BreakEntry, index: number, all: readonly BreakEntry[]) => {
    if (id && known.has(id)) return id;
    // Counting the earlier added breaks of the same length keeps equal ones apart. Added breaks of
    // 30, 45 and 30 become "30 0", "45 0" and "30 1".
    const alike = all.filter(
      (other, place) => place < index && other.duration === duration && !known.has(other.id),
    );
    return `${duration} ${alike.length}`;
  };
}

function LoadedForm({ timesheet, action, forCurrentUser }: Props & { timesheet: FullTimesheet }) {
  const identify = useBreakIdentity(timesheet);
  const [update] = TimesheetHooks.useUpdateTimesheet();
  const [resubmit] = TimesheetHooks.useResubmitTimesheet();
  // Both mutation hooks run on every render, as hooks must; only the choice between them depends
  // on the action.
  const save = action === 'update' ? update : resubmit;
  const form = useStoredApprovalForm(TimesheetForm, timesheet, {
    kind: 'timesheet',
    action,
    toInput: TimesheetInputs.ofTimesheet,
    toSent: (input) => TimesheetInputs.toSent(input, timesheet.timezone),
    lists: { breaks: identify },
    together: [['date', 'from', 'to_', 'to', 'timezone']],
    readNewest: (read) => read(TimesheetNorkQuery.Query, { id: timesheet.id }, (data) => data.timesheet),
    // Breaks are compared with the stored record given to this call, not with the one the form
    // opened with. `breaks` comes after the spread, so it wins over a field of that name in
    // `changes`.
    save(changes, { stored: { id: timesheetId, unpaidBreaks }, input }, outcome) {
      const breaks = TimesheetInputs.changedBreaks(input.breaks, unpaidBreaks);
      return save({ variables: { input: { timesheetId, ...changes, breaks } }, ...outcome });
    },
  });
  return <Nork__TimesheetFormView form={form} forCurrentUser={forCurrentUser} />;
}

/** All of the edit screen and of the resubmit screen. */
export function StoredTimesheetForm({ id, ...props }: Props & { id: string }) {
  return (
    <StoredRecord query={TimesheetNorkQuery.use({ id })}>
      {(timesheet) => <LoadedForm timesheet={timesheet} {...props} />}
    </StoredRecord>
  );
}
