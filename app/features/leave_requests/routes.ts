import type { RouteName } from '#/navigation/api/Routes';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  LEAVES_SCREEN: { tabIndex?: number };
  MY_LEAVES_SCREEN: { tabIndex?: number };
  LEAVES_FILTER_SCREEN: { filterType?: 'pending' | 'all' };
  LEAVE_DETAILS_SCREEN: { id: string };
  NEW_LEAVE_SCREEN: { forCurrentUser?: boolean; newLeaveFromScreenName?: RouteName };
  EDIT_LEAVE_SCREEN: { id: string; forCurrentUser?: boolean };
  RESUBMIT_LEAVE_SCREEN: { id: string };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const leaveRequestRoutes: RouteTable<Params> = {
  LEAVES_SCREEN: {
    stacks: ['everyTab'],
    title: 'leaves_screen.title',
  },
  MY_LEAVES_SCREEN: {
    stacks: ['everyTab'],
    title: 'shifts_home_screen.my_leaves',
  },
  LEAVES_FILTER_SCREEN: {
    stacks: ['app'],
  },
  LEAVE_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'id',
    title: 'leave_details_screen.title',
  },
  NEW_LEAVE_SCREEN: {
    stacks: ['app'],
    title: 'new_leave_screen.title',
  },
  EDIT_LEAVE_SCREEN: {
    stacks: ['app'],
    keyParam: 'id',
    title: 'edit_leave_screen.title',
  },
  RESUBMIT_LEAVE_SCREEN: {
    stacks: ['app'],
    keyParam: 'id',
    title: 'resubmit_leave_screen.title',
  },
};
