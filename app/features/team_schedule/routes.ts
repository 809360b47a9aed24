import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type Params = {
  SHIFTS_SCHEDULE_SCREEN: NoParams;
  TEAM_SHIFTS_SCREEN: NoParams;
  SCHEDULING_SHIFTS_FILTER_SCREEN: NoParams;
  COPY_SHIFTS_SCREEN: { toWeek: string };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const teamScheduleRoutes: RouteTable<Params> = {
  SHIFTS_SCHEDULE_SCREEN: {
    stacks: ['scheduleTab'],
    options: ScreenOptions.leftTitle(4),
  },
  TEAM_SHIFTS_SCREEN: {
    stacks: ['main'],
  },
  SCHEDULING_SHIFTS_FILTER_SCREEN: {
    stacks: ['app'],
    title: 'filter',
  },
  COPY_SHIFTS_SCREEN: {
    stacks: ['app'],
    title: 'shifts_schedule_screen.empty.copy_shifts',
  },
};
