/*
 * Builds the list of things a person can start from the home and hands it to the floating menu.
 * The two forms go through one helper, which navigates and logs the event with the same flag. That
 * flag comes from the general policy, while the unscheduled shift depends on a workspace setting.
 */
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { type FloatingAction, FloatingMenu } from '#/features/home/FloatingMenu';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';

/**
 * Spread first into each icon, so the leave icon's own width and height win over these.
 */
const look = { width: 20, height: 20, fill: 'indigo', stroke: 'none' } as const;

/** Who can't do this for others gets a form for themselves. */
function openForm(route: 'NEW_TIMESHEET_SCREEN' | 'NEW_LEAVE_SCREEN', event: string, isEmployee: boolean) {
  // One flag serves both calls: whoever gets a form for themselves is also logged as an employee.
  navigate(route, { forCurrentUser: isEmployee });
  Analytics.logEventWithParams(event, { source: 'fromFloatingActionButton', isEmployee });
}

/** What can be started from the home. */
export function Nork__UI_FloatingActionButton() {
  const { settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const can = PolicyHooks.useNorkGeneralPolicy();
  const actions: FloatingAction[] = [
    {
      name: 'new_timesheet',
      icon: <Nork__UI_Icon.ClockApprove {...look} />,
      text: t('timesheets_screen.new_timesheet'),
      // The policy's answer is negated and asked per kind of record. Someone who manages only
      // leave gets true here, a timesheet of their own, and false for the leave form.
      onPress: () =>
        openForm('NEW_TIMESHEET_SCREEN', AnalyticEvents.openNewTimesheetScreen, !can('Timesheet_Manage')),
    },
    {
      name: 'new_leave_request',
      icon: <Nork__UI_Icon.CalendarLeaveIcon {...look} width={21} height={16} />,
      text: t('home_menu.new_leave_request.title'),
      onPress: () =>
        openForm('NEW_LEAVE_SCREEN', AnalyticEvents.openNewLeaveRequestScreen, !can('LeaveRequest_Manage')),
    },
  ];
  // Added last, so the two forms keep their places whether or not the workspace allows this.
  if (settings.unscheduledShifts) {
    actions.push({
      name: 'start_unscheduled_shift',
      icon: <Nork__UI_Icon.ClockOutlineIcon {...look} />,
      text: t('home_menu.start_unscheduled_shift.title'),
      // Carries no forCurrentUser, as this entry has no variant for others.
      onPress: () => navigate('NEW_TIMECARD_SCREEN'),
    });
  }
  return <FloatingMenu actions={actions} />;
}
