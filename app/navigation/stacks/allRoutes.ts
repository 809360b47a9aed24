/*
 * Joins the features' route tables, and those of the pickers, the shell and the developer's
 * screens, into the one table from which `StackOfScreens` picks the entries that name its stack. A
 * new table has to be added to this array for its screens to be found. A name may occur in one
 * table only, as `joinTables` throws on a second. The developer's table is empty in builds without
 * the gallery and then adds nothing.
 */
import { availabilityRoutes } from '#/features/availability/routes';
import { companyRoutes } from '#/features/company/routes';
import { documentRoutes } from '#/features/documents/routes';
import { gettingStartedRoutes } from '#/features/getting_started/routes';
import { homeRoutes } from '#/features/home/routes';
import { leaveRequestRoutes } from '#/features/leave_requests/routes';
import { messageBoardRoutes } from '#/features/message_boards/routes';
import { messagingRoutes } from '#/features/messaging/routes';
import { peopleRoutes } from '#/features/people/routes';
import { scheduleViewRoutes } from '#/features/schedule_views/routes';
import { shiftEditingRoutes } from '#/features/shift_editing/routes';
import { shiftRequestRoutes } from '#/features/shift_requests/routes';
import { shiftRoutes } from '#/features/shifts/routes';
import { signInRoutes } from '#/features/sign_in/routes';
import { signUpRoutes } from '#/features/sign_up/routes';
import { teamScheduleRoutes } from '#/features/team_schedule/routes';
import { timeClockRoutes } from '#/features/time_clock/routes';
import { timesheetRoutes } from '#/features/timesheets/routes';
import { userSettingsRoutes } from '#/features/user_settings/routes';
import { pickerRoutes } from '#/form/pickers/routes';
import { followRecords } from '#/graphql/followRecords';
import { allRecords } from '#/navigation/stacks/allRecords';
import { blankRoutes } from '#/navigation/stacks/blankRoutes';
import { developerScreens } from '#/navigation/stacks/developerScreens';
import { joinTables } from '#/navigation/stacks/joinTables';
import { shellRoutes } from '#/shell/routes';

/** Every screen of the application. Each stack takes its own from here. */
export const allRoutes = joinTables([
  teamScheduleRoutes,
  shiftRoutes,
  shiftEditingRoutes,
  timeClockRoutes,
  timesheetRoutes,
  leaveRequestRoutes,
  availabilityRoutes,
  shiftRequestRoutes,
  messagingRoutes,
  peopleRoutes,
  companyRoutes,
  homeRoutes,
  scheduleViewRoutes,
  messageBoardRoutes,
  documentRoutes,
  signUpRoutes,
  gettingStartedRoutes,
  userSettingsRoutes,
  signInRoutes,
  shellRoutes,
  pickerRoutes,
  blankRoutes,
  developerScreens,
]);

// Runs once, when this module is first loaded, so whatever imports the routes also has the records
// followed. Moved elsewhere, it would depend on something else importing that module.
followRecords(allRecords);
