/*
 * Registers the screens that create, edit and reassign a shift. `Params` types the route table and
 * is also merged into the app's `RouteParams`, which ties a screen's parameters to its route name.
 */
import { Nork__EditShiftScreen } from '#/features/shift_editing/edit/Nork__EditShiftScreen';
import { Nork__NewShiftScreen } from '#/features/shift_editing/new/Nork__NewShiftScreen';
import { Nork__ReassignShiftScreen } from '#/features/shift_editing/reassign/Nork__ReassignShiftScreen';
import type { User } from '#/graphql/fragments/users.generated';
import type { RouteTable } from '#/navigation/api/RouteTable';

type Params = {
  /**
   * `date` is ISO 8601 text, which the screen parses itself. Both fields may be absent.
   */
  NEW_SHIFT_SCREEN: { date?: string; employee?: User };
  EDIT_SHIFT_SCREEN: { id: string };
  REASSIGN_SHIFT_SCREEN: { id: string };
};

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const shiftEditingRoutes: RouteTable<Params> = {
  NEW_SHIFT_SCREEN: {
    stacks: ['app'],
    // A function that returns the component, so the screen isn't looked up until the function is
    // called.
    screen: () => Nork__NewShiftScreen,
    title: 'new_shift_screen.new_shift',
  },
  EDIT_SHIFT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__EditShiftScreen,
    keyParam: 'id',
    title: 'edit_shift_screen.title',
  },
  REASSIGN_SHIFT_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__ReassignShiftScreen,
    keyParam: 'id',
    title: 'shift_details_screen.reassign_shift',
  },
};
