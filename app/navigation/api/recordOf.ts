import type { RouteName } from '#/navigation/api/Routes';
import type { AnyRouteTable } from '#/navigation/api/RouteTable';

let routes: AnyRouteTable = {};

function idOfRecord(name: string, params: object | undefined): string | undefined {
  const param = routes[name as RouteName]?.keyParam;
  const value: unknown = param && params?.[param as keyof typeof params];
  if (typeof value === 'object' && value !== null && 'id' in value) return String(value.id);
  return typeof value === 'string' ? value : undefined;
}

/** The tables import the screens, which import `navigate`: so they are handed in, and not imported here. */
function learn(all: AnyRouteTable): void {
  routes = all;
}

/** The id of what a screen shows, by its `keyParam`. With another one it is another screen, though its route stays open. */
export const recordOf = Object.assign(idOfRecord, { learn });
