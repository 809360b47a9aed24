import { type ReactNode, useState } from 'react';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { QueryView } from '#/ui/status/QueryView';

type Props<Item> = {
  query: QueryStatus & { item: Item };
  /** In place of the error screen, once the server has said that there is nothing. */
  empty?: ReactNode;
  /** Whether the person may edit it: asked until the form shows. */
  mayEdit?: (record: NonNullable<Item>) => boolean;
  children: (record: NonNullable<Item>) => ReactNode;
};

/**
 * Loads the record of an edit form. Once the form shows it stays, with all that is typed: should the record go
 * meanwhile, the server's refusal says so.
 */
export function StoredRecord<Item>({ query, empty, mayEdit = () => true, children }: Props<Item>) {
  const [record, setRecord] = useState<Item>();
  const { item } = query;
  if (item && item !== record && (record || mayEdit(item))) setRecord(item);
  if (record) return children(record);
  return (
    <QueryView query={{ ...query, item: undefined }} empty={empty}>
      {() => null}
    </QueryView>
  );
}
