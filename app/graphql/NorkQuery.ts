import { ConnectionBuilder } from '#/graphql/ConnectionBuilder';
import { QueryBuilder } from '#/graphql/QueryBuilder';

export type {
  ConnectionHookResult,
  ConnectionRecord,
  NodeOf,
  PageState,
} from '#/graphql/ConnectionBuilder';
export type { QueryHookResult } from '#/graphql/QueryBuilder';
export type { QueryStatus } from '#/graphql/WatchedQuery';

/** Accessors through which screens read the server's data. See docs/server-data.md. */
export const NorkQuery = {
  /** The standard page size, for a list that passes `first`. */
  defaultPerPage: 25,
  Make: QueryBuilder.Make,
  ...ConnectionBuilder,
};
