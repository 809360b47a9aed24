import type { AnyRouteTable } from '#/navigation/api/RouteTable';

/** One table of many. A name that two of them hold is an error: one of the screens would be lost unnoticed. */
export function joinTables(tables: readonly AnyRouteTable[]): AnyRouteTable {
  const joined: AnyRouteTable = {};
  for (const table of tables) {
    const twice = Object.keys(table).find((name) => name in joined);
    if (twice) throw new Error(`Two route tables hold ${twice}.`);
    Object.assign(joined, table);
  }
  return joined;
}
