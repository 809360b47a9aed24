/*
 * Declares the screens of the time clock: which params each one takes, which stacks it belongs to,
 * and how it is presented. Params is the single source for both sides, as it types the table below
 * and is also merged into the RouteParams of the whole app. A new screen therefore needs an entry
 * in Params and one in the table.
 */
import { Nork__CheckInScreen } from '#/features/time_clock/check_in/Nork__CheckInScreen';
import { Nork__TimeCardDetailScreen } from '#/features/time_clock/details/Nork__TimeCardDetailScreen';
import { Nork__FinishTimeCardScreen } from '#/features/time_clock/finish/Nork__FinishTimeCardScreen';
import { Nork__NewTimeCardScreen } from '#/features/time_clock/new/Nork__NewTimeCardScreen';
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

/**
 * Declaration merging: the names in Params join those that other features add to the same
 * interface, so a route name has to be unique across the app.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const timeClockRoutes: RouteTable<Params> = {
  CHECK_IN_SCREEN: {
    stacks: ['app'],
    // A function, so the imported component is read when the screen is asked for and not while
    // this table is built.
    screen: () => Nork__CheckInScreen,
    ground: 'systemBackground',
    keyParam: 'timeCard',
    header: 'hidden',
  },
  TIMECARD_DETAILS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__TimeCardDetailScreen,
    ground: 'systemBackground',
    keyParam: 'id',
  },
  FINISH_TIME_CARD_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__FinishTimeCardScreen,
    title: 'finish_shift_screen.title',
    ground: 'secondarySystemGroupedBackground',
    keyParam: 'id',
  },
  NEW_TIMECARD_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__NewTimeCardScreen,
    ground: 'systemBackground',
    title: 'home_menu.start_unscheduled_shift.title',
  },
};
