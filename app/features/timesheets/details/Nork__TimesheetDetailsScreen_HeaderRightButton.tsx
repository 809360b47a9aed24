/*
 * Builds the menu of the less usual actions on a timesheet. Each change is prepared by `useChange`
 * and becomes an item if `useTimesheetActions` permits it; otherwise its place in the list holds
 * false. Editing is the exception, as it opens a screen instead of running a change.
 */
import { DetailsActions } from '#/features/approvals/DetailsActions';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import { useTimesheetActions } from '#/features/timesheets/useTimesheetActions';
import type { Timesheet } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

const { useChange, menuItem, editItem } = DetailsActions;

export function Nork__TimesheetDetailsScreen_HeaderRightButton({ timesheet }: { timesheet: Timesheet }) {
  const { id, employee } = timesheet;
  const input = { timesheetId: id };
  const can = useTimesheetActions(timesheet);
  // The edit screen is told whether people edit their own hours or someone else's.
  const forCurrentUser = CurrentUserHooks.useCurrentUser().id === employee.id;

  // Withdrawing is the one change here that passes no question; rounding, rejecting and deleting
  // each pass theirs. The hooks run without regard to permission, since hooks must not be
  // conditional.
  const withdraw = useChange('withdraw', timesheet, TimesheetHooks.useWithdrawTimesheet(), input);
  const round = useChange('round', timesheet, TimesheetHooks.useRoundTimesheet(), input, {
    question: 'timesheets_screen.round_confirmation',
  });
  const reject = useChange('reject', timesheet, TimesheetHooks.useRejectTimesheet(), input, {
    question: 'timesheets_screen.reject_confirmation',
  });
  const destroy = useChange('destroy', timesheet, TimesheetHooks.useDestroyTimesheet(), input, {
    question: 'timesheet_details_screen.delete_confirmation',
  });
  const edit = () => navigate('EDIT_TIMESHEET_SCREEN', { id, forCurrentUser });

  return (
    <MoreMenu
      items={[
        can('withdraw') && menuItem(withdraw, 'timesheet_details_screen.withdraw_menu_item'),
        can('round') && menuItem(round, 'timesheet_details_screen.round_menu_item'),
        can('update') && editItem('timesheet_details_screen.edit_menu_item', edit),
        can('reject') && menuItem(reject, 'timesheet_details_screen.reject_menu_item'),
        can('destroy') && menuItem(destroy, 'timesheet_details_screen.delete_menu_item'),
      ]}
    />
  );
}
