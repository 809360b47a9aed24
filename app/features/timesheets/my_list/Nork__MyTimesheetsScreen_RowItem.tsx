/*
 * Draws one of the person's own timesheets, headed by its day since the employee is known, in a
 * row that swipes to reveal what its owner may do with it.
 */
import { memo } from 'react';
import { DateFormat } from '#/core/time/DateFormat';
import { ZonedTime } from '#/core/time/ZonedTime';
import { SwipeRow } from '#/features/approvals/SwipeRow';
import { Nork__MyTimesheetsScreen_SwipeButtons } from '#/features/timesheets/Nork__MyTimesheetsScreen_SwipeButtons';
import { TimesheetRowBody } from '#/features/timesheets/TimesheetRowBody';
import { useTimesheetActions } from '#/features/timesheets/useTimesheetActions';
import type { Timesheet } from '#/graphql/fragments/timesheets.generated';
import { t } from '#/i18n/I18n';

/**
 * Sets the order of the buttons; a rejected one that may be deleted and resubmitted shows Delete
 * before Resubmit.
 */
const actions = ['destroy', 'update', 'submit', 'withdraw', 'resubmit'] as const;

function RowItem({ timesheet, inActiveTab }: { timesheet: Timesheet; inActiveTab: boolean }) {
  const can = useTimesheetActions(timesheet);
  // The day is taken in the timesheet's own zone and not the phone's: a start at 16:00 UTC on 5
  // January 2026 reads "Tue, 06 Jan" for Asia/Tokyo.
  const { from, timezone, state } = timesheet;
  return (
    <SwipeRow
      record={timesheet}
      buttons={Nork__MyTimesheetsScreen_SwipeButtons}
      actions={actions.filter(can)}
      inActiveTab={inActiveTab}
    >
      <TimesheetRowBody
        timesheet={timesheet}
        title={DateFormat.format(ZonedTime.utcToZonedTime(from, timezone), 'iii, dd MMM')}
        stateText={state === 'SUBMITTED' ? t('awaiting_approval') : undefined}
      />
    </SwipeRow>
  );
}

export const Nork__MyTimesheetsScreen_RowItem = memo(RowItem);
