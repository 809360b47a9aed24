import { navigate } from '#/navigation/api/navigate';
import type { Destination, ParamsArgument } from '#/navigation/api/RouteParams';

type Beginning = 'SIGN_IN_SCREEN' | 'SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN';

/** Leaves the road that somebody was on for the beginning of another one. Back leads to the welcome screen. */
export function startOver<Name extends Beginning>(name: Name, ...[params]: ParamsArgument<Name>): void {
  navigate.reset({ name: 'WELCOME_SCREEN' }, { name, params } as Destination);
}
