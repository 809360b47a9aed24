/*
 * Ties the routes of shifts and clients to their screens, stacks and titles. One `Params` type
 * serves both the table below and the app-wide `RouteParams`, so the routes and what they take are
 * written down once.
 */
import { Nork__ClientDetailsScreen } from '#/features/shifts/client/Nork__ClientDetailsScreen';
import { Nork__ShiftDetailsScreen } from '#/features/shifts/details/Nork__ShiftDetailsScreen';
import { Nork__EmployeeShiftsScreen } from '#/features/shifts/employee/Nork__EmployeeShiftsScreen';
import { Nork__MyScheduleScreen } from '#/features/shifts/my_schedule/Nork__MyScheduleScreen';
import { Nork__OpenShiftsScreen } from '#/features/shifts/open_shifts/Nork__OpenShiftsScreen';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  SHIFT_DETAILS_SCREEN: { id: string };
  EMPLOYEE_SHIFTS_SCREEN: { employee: User; date?: string; schedule?: Schedule };
  MY_SHIFTS_SCREEN: NoParams;
  /**
   * Both are optional: without a date the screen shows the current week, and without a schedule it
   * keeps to the person's own.
   */
  OPEN_SHIFTS_SCREEN: { date?: string; schedule?: Schedule };
  CLIENT_DETAILS_SCREEN: { clientId: string };
};

/**
 * Declaration merging adds these routes to the shared interface. The module path has to be the one
 * that the interface is declared under, or the routes would not end up there.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const shiftRoutes: RouteTable<Params> = {
  SHIFT_DETAILS_SCREEN: {
    stacks: ['main'],
    // Wrapped in a function, so that the import is read when the screen is needed and not while
    // modules that import each other are still loading.
    screen: () => Nork__ShiftDetailsScreen,
    keyParam: 'id',
  },
  EMPLOYEE_SHIFTS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__EmployeeShiftsScreen,
    keyParam: 'employee',
  },
  MY_SHIFTS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__MyScheduleScreen,
    title: 'my_shifts',
  },
  OPEN_SHIFTS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__OpenShiftsScreen,
    title: 'open_shifts_screen.title',
  },
  CLIENT_DETAILS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ClientDetailsScreen,
    keyParam: 'clientId',
    title: 'client_details_screen.title',
  },
};
