import { type ReactNode, useState } from 'react';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { QueryView } from '#/ui/status/QueryView';

type Props<Item> = {
  query: QueryStatus & { item: Item };
  /** In place of the error screen, once the server has said that there is nothing. */
  empty?: ReactNode;
  children: (record: NonNullable<Item>) => ReactNode;
};

/**
 * Loads the record of an edit form. Once the form shows it stays, with all that is typed: should the record go
 * meanwhile, the server's refusal says so.
 */
export function StoredRecord<Item>({ query, empty, children }: Props<Item>) {
  const [record, setRecord] = useState(query.item);
  if (query.item && query.item !== record) setRecord(query.item);
  if (record) return children(record);
  return (
    <QueryView query={query} empty={empty}>
      {() => null}
    </QueryView>
  );
}
