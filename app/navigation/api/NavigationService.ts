import { navigate } from '#/navigation/api/navigate';
import type { RouteName } from '#/navigation/api/Routes';

/** Navigation for code outside the screens. Before the first navigator is there, and after the last, it does nothing. */
export const NavigationService = {
  navigationRef: navigate.ref,
  navigate,
  navigate1: (name: RouteName) => navigate(name),
};
