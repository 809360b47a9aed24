import { navigate } from '#/navigation/api/navigate';
import type { ParamsArgument } from '#/navigation/api/RouteParams';

type Beginning = 'SIGN_IN_SCREEN' | 'SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN';

/** Leaves the road that somebody was on for the beginning of another one. Back leads to the welcome screen. */
export function startOver<Name extends Beginning>(name: Name, ...[params]: ParamsArgument<Name>): void {
  navigate.ref.resetRoot({ index: 1, routes: [{ name: 'WELCOME_SCREEN' }, { name, params }] });
}
