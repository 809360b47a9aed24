/*
 * Declares the routes for listing, viewing and trading shifts, with the parameters of each.
 * `Params` is the single source: it is merged into the app's `RouteParams`, and it types the
 * table, so a route missing from either side fails to compile. The lists go into every tab and the
 * detail pages into the main stack, while the steps of a trade have a stack of their own.
 */
import { Nork__ShiftOfferDetailsScreen } from '#/features/shift_requests/details/Nork__ShiftOfferDetailsScreen';
import { Nork__ShiftSwapDetailsScreen } from '#/features/shift_requests/details/Nork__ShiftSwapDetailsScreen';
import { Nork__MyShiftRequestsScreen } from '#/features/shift_requests/list/Nork__MyShiftRequestsScreen';
import { Nork__ShiftRequestsScreen } from '#/features/shift_requests/list/Nork__ShiftRequestsScreen';
import { Nork__CannotWorkScreen } from '#/features/shift_requests/trade/Nork__CannotWorkScreen';
import { Nork__OfferShiftConfirmationScreen } from '#/features/shift_requests/trade/Nork__OfferShiftConfirmationScreen';
import { Nork__OfferShiftScreen } from '#/features/shift_requests/trade/Nork__OfferShiftScreen';
import { Nork__SwapShiftConfirmationScreen } from '#/features/shift_requests/trade/Nork__SwapShiftConfirmationScreen';
import { Nork__SwapShiftScreen } from '#/features/shift_requests/trade/Nork__SwapShiftScreen';
import type { FullShift, Shift } from '#/graphql/fragments/shifts.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { Theme } from '#/ui/theme/Theme';

/**
 * The detail pages take an id and load the trade themselves. The later steps of a trade are handed
 * the whole shift, and the confirmations also what was picked before.
 */
type Params = {
  SHIFT_REQUESTS_SCREEN: NoParams;
  MY_SHIFT_REQUESTS_SCREEN: NoParams;
  SHIFT_OFFER_DETAILS_SCREEN: { id: string };
  SHIFT_SWAP_DETAILS_SCREEN: { id: string };
  CANNOT_WORK_SCREEN: { shiftId: string };
  OFFER_SHIFT_SCREEN: { shift: FullShift };
  OFFER_SHIFT_CONFIRMATION_SCREEN: { shift: FullShift; receivers: readonly User[] };
  SWAP_SHIFT_SCREEN: { shift: FullShift };
  SWAP_SHIFT_CONFIRMATION_SCREEN: { shift: FullShift; targetShifts: readonly Shift[] };
};

/**
 * Merges these routes into the shared interface, which lets `navigate` and others check names and
 * parameters. It exists only for the compiler.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const shiftRequestRoutes: RouteTable<Params> = {
  SHIFT_REQUESTS_SCREEN: {
    stacks: ['everyTab'],
    // Wrapped in a function, so the import is read when the screen is needed and not while this
    // module loads. That matters if a screen's own imports lead back to this table.
    screen: () => Nork__ShiftRequestsScreen,
    title: 'shift_requests_screen.title',
  },
  MY_SHIFT_REQUESTS_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__MyShiftRequestsScreen,
    title: 'my_shift_requests_screen.title',
  },
  SHIFT_OFFER_DETAILS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ShiftOfferDetailsScreen,
    keyParam: 'id',
    title: 'shift_offer_details_screen.title',
  },
  SHIFT_SWAP_DETAILS_SCREEN: {
    stacks: ['main'],
    screen: () => Nork__ShiftSwapDetailsScreen,
    keyParam: 'id',
    title: 'shift_swap_details_screen.title',
  },
  CANNOT_WORK_SCREEN: {
    stacks: ['tradeShift'],
    screen: () => Nork__CannotWorkScreen,
    keyParam: 'shiftId',
    header: 'without line',
    // A function for the same reason: the theme and the header buttons are read only when the
    // options are asked for.
    options: () => ({
      // The ground of the drawing below it, which has one colour in both themes.
      headerStyle: { backgroundColor: '#F7F4EF' },
      headerTintColor: Theme.Palette.light.label,
      headerLeft: HeaderButtons.HeaderBackOrCancelButton,
    }),
  },
  OFFER_SHIFT_SCREEN: {
    stacks: ['tradeShift'],
    // The key parameter is a whole shift here, not an id as on the detail pages.
    screen: () => Nork__OfferShiftScreen,
    keyParam: 'shift',
    title: 'offer_shift_screen.title',
  },
  OFFER_SHIFT_CONFIRMATION_SCREEN: {
    stacks: ['tradeShift'],
    screen: () => Nork__OfferShiftConfirmationScreen,
    title: 'offer_shift_screen.confirmation',
  },
  SWAP_SHIFT_SCREEN: {
    stacks: ['tradeShift'],
    screen: () => Nork__SwapShiftScreen,
    keyParam: 'shift',
    title: 'swap_shift_screen.title',
  },
  SWAP_SHIFT_CONFIRMATION_SCREEN: {
    stacks: ['tradeShift'],
    screen: () => Nork__SwapShiftConfirmationScreen,
    title: 'swap_shift_screen.confirmation',
  },
};
