import { type ReactNode, useState } from 'react';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { QueryView } from '#/ui/status/QueryView';

type Props<Item> = {
  query: QueryStatus & { item: Item };
  children: (record: NonNullable<Item>) => ReactNode;
};

/**
 * Loads the record of an edit or resubmit form. Once the form shows it stays, with all that is typed: should the record
 * go meanwhile, the server's refusal says so.
 */
export function StoredApproval<Item>({ query, children }: Props<Item>) {
  const [record, setRecord] = useState(query.item);
  if (query.item && query.item !== record) setRecord(query.item);
  return record ? children(record) : <QueryView query={query}>{() => null}</QueryView>;
}
