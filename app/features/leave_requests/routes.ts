/*
 * Declares the routes of the leave feature: the parameters that each one takes, and the screen,
 * stacks and title that belong to it. The parameter types are also merged into the app's global
 * route types, so that navigating and reading parameters are checked by route name.
 */
import { Nork__LeaveDetailsScreen } from '#/features/leave_requests/details/Nork__LeaveDetailsScreen';
import { Nork__LeavesFilterScreen } from '#/features/leave_requests/filter/Nork__LeavesFilterScreen';
import { Nork__EditLeaveScreen } from '#/features/leave_requests/form/Nork__EditLeaveScreen';
import { Nork__NewLeaveScreen } from '#/features/leave_requests/form/Nork__NewLeaveScreen';
import { Nork__ResubmitLeaveScreen } from '#/features/leave_requests/form/Nork__ResubmitLeaveScreen';
import { Nork__LeavesScreen } from '#/features/leave_requests/list/Nork__LeavesScreen';
import { Nork__MyLeavesScreen } from '#/features/leave_requests/my_list/Nork__MyLeavesScreen';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  LEAVES_SCREEN: { tabIndex?: number };
  MY_LEAVES_SCREEN: { tabIndex?: number };
  LEAVES_FILTER_SCREEN: { filterType?: 'pending' | 'all' };
  LEAVE_DETAILS_SCREEN: { id: string };
  /**
   * Both are optional: without forCurrentUser the form is for the user's own leave, and
   * newLeaveFromScreenName tells it which list it was opened from.
   */
  NEW_LEAVE_SCREEN: {
    forCurrentUser?: boolean;
    newLeaveFromScreenName?: 'LEAVES_SCREEN' | 'MY_LEAVES_SCREEN';
  };
  EDIT_LEAVE_SCREEN: { id: string; forCurrentUser?: boolean };
  RESUBMIT_LEAVE_SCREEN: { id: string };
};

declare module '#/navigation/api/RouteParams' {
  // Declaration merging adds these names to the shared interface, which is how
  // useRouteParams<'NEW_LEAVE_SCREEN'>() finds its type. A new route has to be added to Params as
  // well as to the table below.
  interface RouteParams extends Params {}
}

/**
 * The routes that require an id name it as their keyParam; the others have none.
 */
export const leaveRequestRoutes: RouteTable<Params> = {
  LEAVES_SCREEN: {
    stacks: ['everyTab'],
    // Given as a function, so the component is read only when it is called. The table can then be
    // built even if an import cycle has not finished loading the screen.
    screen: () => Nork__LeavesScreen,
    title: 'leaves_screen.title',
  },
  MY_LEAVES_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__MyLeavesScreen,
    title: 'shifts_home_screen.my_leaves',
  },
  LEAVES_FILTER_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__LeavesFilterScreen,
  },
  LEAVE_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'id',
    screen: () => Nork__LeaveDetailsScreen,
    ground: 'systemGroupedBackground',
    title: 'leave_details_screen.title',
  },
  NEW_LEAVE_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewLeaveScreen,
    title: 'new_leave_screen.title',
  },
  EDIT_LEAVE_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EditLeaveScreen,
    keyParam: 'id',
    title: 'edit_leave_screen.title',
  },
  RESUBMIT_LEAVE_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__ResubmitLeaveScreen,
    keyParam: 'id',
    title: 'resubmit_leave_screen.title',
  },
};
