/*
 * Declares the availability routes: which parameters each one takes, which stacks it belongs to
 * and which component it shows. The parameter types are written once and used twice, for the
 * shared RouteParams and for the table itself.
 */
import { Nork__AvailabilityDetailsScreen } from '#/features/availability/details/Nork__AvailabilityDetailsScreen';
import { Nork__AddAvailabilityScreen } from '#/features/availability/form/Nork__AddAvailabilityScreen';
import { Nork__EditAvailabilityScreen } from '#/features/availability/form/Nork__EditAvailabilityScreen';
import { Nork__MyAvailabilityScreen } from '#/features/availability/list/Nork__MyAvailabilityScreen';
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { User } from '#/graphql/fragments/users.generated';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  MY_AVAILABILITY_SCREEN: { employee?: User };
  /**
   * Only the id is required; a caller that already has the label and colour can hand them over.
   */
  AVAILABILITY_DETAILS_SCREEN: { id: string; title?: string; color?: string };
  ADD_AVAILABILITY_SCREEN: { date?: string; user?: User };
  EDIT_AVAILABILITY_SCREEN: { availability: Availability };
};

/**
 * Merged into the shared interface, so a route name used here must not stand elsewhere with
 * another type.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const availabilityRoutes: RouteTable<Params> = {
  MY_AVAILABILITY_SCREEN: {
    stacks: ['main', 'userMenu'],
    // A function, so the imported component is read when it is called, not while the modules load.
    screen: () => Nork__MyAvailabilityScreen,
    keyParam: 'employee',
  },
  AVAILABILITY_DETAILS_SCREEN: {
    stacks: ['main', 'userMenu'],
    screen: () => Nork__AvailabilityDetailsScreen,
    keyParam: 'id',
  },
  ADD_AVAILABILITY_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__AddAvailabilityScreen,
    title: 'add_availability_screen.title',
  },
  EDIT_AVAILABILITY_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EditAvailabilityScreen,
    keyParam: 'availability',
    title: 'edit_availability_screen.title',
  },
};
