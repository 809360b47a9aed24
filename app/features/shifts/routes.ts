import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  SHIFT_DETAILS_SCREEN: { id: string };
  EMPLOYEE_SHIFTS_SCREEN: { employee: User; date?: string; schedule?: Schedule };
  MY_SHIFTS_SCREEN: NoParams;
  OPEN_SHIFTS_SCREEN: { date?: string; schedule?: Schedule };
  CLIENT_DETAILS_SCREEN: { clientId: string };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const shiftRoutes: RouteTable<Params> = {
  SHIFT_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'id',
  },
  EMPLOYEE_SHIFTS_SCREEN: {
    stacks: ['main'],
    keyParam: 'employee',
  },
  MY_SHIFTS_SCREEN: {
    stacks: ['main'],
  },
  OPEN_SHIFTS_SCREEN: {
    stacks: ['main'],
    title: 'open_shifts_screen.title',
  },
  CLIENT_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'clientId',
    title: 'client_details_screen.title',
  },
};
