import { useRoute } from '@react-navigation/native';
import type { ParamsOf } from '#/navigation/api/RouteParams';
import type { RouteName } from '#/navigation/api/Routes';

const none = {};

/** What the screen was opened with: `const { id } = useRouteParams<'SHIFT_DETAILS_SCREEN'>()`. */
export function useRouteParams<Name extends RouteName>(): ParamsOf<Name> {
  return (useRoute().params ?? none) as ParamsOf<Name>;
}
