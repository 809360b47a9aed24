import { navigate } from '#/navigation/navigate';
import type { RouteName } from '#/navigation/Routes';

/** Navigation for code outside the screens. Before the first navigator is there, and after the last, it does nothing. */
export const NavigationService = {
  navigationRef: navigate.ref,
  navigate,
  navigate1: (name: RouteName) => navigate(name),
};
