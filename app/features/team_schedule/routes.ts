/*
 * Registers the schedule's screens, giving for each route its stacks, its component and its title
 * or header options. `Params` both types the table and is merged into the app-wide `RouteParams`,
 * so a new route belongs in `Params` and in the table.
 */
import { Nork__ShiftsCopyScreen } from '#/features/team_schedule/copy/Nork__ShiftsCopyScreen';
import { Nork__ShiftsScheduleScreen_Filter } from '#/features/team_schedule/filter/Nork__ShiftsScheduleScreen_Filter';
import { Nork__EnhancedScheduleTab } from '#/features/team_schedule/Nork__EnhancedScheduleTab';
import { Nork__ScheduleScreen } from '#/features/team_schedule/Nork__ScheduleScreen';
import { Nork__TeamScheduleScreen } from '#/features/team_schedule/Nork__TeamScheduleScreen';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type Params = {
  SHIFTS_SCHEDULE_SCREEN: NoParams;
  TEAM_SHIFTS_SCREEN: NoParams;
  SCHEDULING_SHIFTS_FILTER_SCREEN: NoParams;
  /**
   * The week travels as a string; the empty week serializes it before it navigates here.
   */
  COPY_SHIFTS_SCREEN: { toWeek: string };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const teamScheduleRoutes: RouteTable<Params> = {
  SHIFTS_SCHEDULE_SCREEN: {
    stacks: ['scheduleTab'],
    // The import is read when this function is called, not while the table is built, so modules
    // that import each other can finish loading first.
    screen: () => Nork__ScheduleScreen,
    tabProvider: () => Nork__EnhancedScheduleTab,
    options: ScreenOptions.leftTitle(),
  },
  TEAM_SHIFTS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__TeamScheduleScreen,
    title: 'team_shifts',
  },
  SCHEDULING_SHIFTS_FILTER_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__ShiftsScheduleScreen_Filter,
    title: 'filter',
  },
  COPY_SHIFTS_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__ShiftsCopyScreen,
    title: 'shifts_schedule_screen.empty.copy_shifts',
  },
};
