import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { navigate } from '#/navigation/api/navigate';

/** Opens the form from a list, to which it returns. The team's list makes timesheets for other people. */
export function openNewTimesheet(list: 'team' | 'own', button: 'Menu' | 'Empty'): void {
  const isOwn = list === 'own';
  navigate(
    'NEW_TIMESHEET_SCREEN',
    isOwn
      ? { newTimesheetFromScreenName: 'MY_TIMESHEETS_SCREEN' }
      : { newTimesheetFromScreenName: 'TIMESHEETS_SCREEN', forCurrentUser: false },
  );
  const source = `from${isOwn ? 'My' : ''}TimesheetsScreen${button}`;
  Analytics.logEventWithParams(AnalyticEvents.openNewTimesheetScreen, { source });
}
