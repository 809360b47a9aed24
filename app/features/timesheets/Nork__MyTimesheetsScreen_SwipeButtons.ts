/*
 * Defines the swipe button for each action on a timesheet row. `change` pairs a mutation hook with
 * a function that makes its input from the row's timesheet, while `open` only navigates to a
 * screen that does the rest. Deleting, rejecting, rounding and approving also name a question;
 * submitting and withdrawing don't.
 */
import { SwipeActions } from '#/features/approvals/SwipeActions';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import type { Timesheet } from '#/graphql/fragments/timesheets.generated';
import { navigate } from '#/navigation/api/navigate';

const { change, open } = SwipeActions;

/**
 * Input for the mutations that take one timesheet. Approving takes a list of ids, so it builds its
 * own input below.
 */
const byId = ({ id }: Timesheet) => ({ timesheetId: id });

/** The buttons of the rows of both lists, by the policy's action. */
export const Nork__MyTimesheetsScreen_SwipeButtons = {
  destroy: change('destroy', TimesheetHooks.useDestroyTimesheet, byId, {
    question: 'timesheet_details_screen.delete_confirmation',
  }),
  update: open('update', ({ id }: Timesheet, forCurrentUser) =>
    navigate('EDIT_TIMESHEET_SCREEN', { id, forCurrentUser }),
  ),
  submit: change('submit', TimesheetHooks.useSubmitDraftTimesheet, byId),
  withdraw: change('withdraw', TimesheetHooks.useWithdrawTimesheet, byId),
  resubmit: open('resubmit', ({ id }: Timesheet) => navigate('RESUBMIT_TIMESHEET_SCREEN', { id })),
  reject: change('reject', TimesheetHooks.useRejectTimesheet, byId, {
    question: 'timesheets_screen.reject_confirmation',
  }),
  round: change('round', TimesheetHooks.useRoundTimesheet, byId, {
    question: 'timesheets_screen.round_confirmation',
  }),
  approve: change(
    'approve',
    TimesheetHooks.useApproveTimesheets,
    ({ id }: Timesheet) => ({ timesheetIds: [id] }),
    {
      question: 'timesheets_screen.approve_confirmation',
    },
  ),
};
