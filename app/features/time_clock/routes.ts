import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  CHECK_IN_SCREEN: {
    timeCard: FullTimeCard;
    shift?: FullShift;
    finish?: boolean;
    destroyTimeCardOnDismiss?: boolean;
  };
  TIMECARD_DETAILS_SCREEN: { id: string };
  FINISH_TIME_CARD_SCREEN: { id: string };
  NEW_TIMECARD_SCREEN: NoParams;
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const timeClockRoutes: RouteTable<Params> = {
  CHECK_IN_SCREEN: {
    stacks: ['app'],
    keyParam: 'timeCard',
    header: 'hidden',
  },
  TIMECARD_DETAILS_SCREEN: {
    stacks: ['main'],
    keyParam: 'id',
  },
  FINISH_TIME_CARD_SCREEN: {
    stacks: ['app'],
    keyParam: 'id',
  },
  NEW_TIMECARD_SCREEN: {
    stacks: ['app'],
    title: 'home_menu.start_unscheduled_shift.title',
  },
};
