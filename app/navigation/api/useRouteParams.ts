import { useRoute } from '@react-navigation/native';
import type { ParamsOf } from '#/navigation/api/RouteParams';
import type { RouteName } from '#/navigation/api/Routes';
import { WireParams } from '#/navigation/api/WireParams';

/** What the screen was opened with: `const { id } = useRouteParams<'SHIFT_DETAILS_SCREEN'>()`. */
export function useRouteParams<Name extends RouteName>(): ParamsOf<Name> {
  return WireParams.read(useRoute().params) as ParamsOf<Name>;
}
