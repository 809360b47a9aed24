import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { ArrayEx } from '#/core/ArrayEx';
import { FlashMessage } from '#/core/FlashMessage';
import type { Mutation } from '#/features/approvals/useRecordChange';
import { CachedList } from '#/graphql/cache/CachedList';
import { rootFields } from '#/graphql/cache/rootFields';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { useServerCheck } from '#/graphql/useServerCheck';
import { t } from '#/i18n/I18n';

/** What stood on the screen when somebody pressed "Approve". */
export type Seen = { id: string; state: string; updatedAt: Date; employee: { name: string } };

/** The server refuses queries that are too long. */
const mostAtOnce = 100;

/** Asks for the versions of records by their ids, in one small request: they may come from many pages of a list. */
function versionsQuery(field: string, count: number) {
  const names = Array.from({ length: count }, (_, index) => `id${index}`);
  const variables = names.map((name) => `$${name}: ID!`);
  const fields = names.map((name) => `${name}: ${field}(id: $${name}) { __typename state updatedAt }`);
  type Versions = { [name: string]: Pick<Seen, 'state' | 'updatedAt'> | null };
  const text = `query VersionsQuery(${variables.join(', ')}) { ${fields.join(' ')} }`;
  return GraphQLDocument.make<Versions, { [name: string]: string }>(text, () => []);
}

/**
 * Whoever approves decides about what they see. Colleagues may have changed it since it was loaded: then it shows as it
 * is now, and nothing is approved. `Query` asks for one of the records.
 */
export function useApprovalOfSeen<Input, Data>(
  [approve, approving]: Mutation<Input>,
  Query: GraphQLDocument<Data, { id: string }>,
): Mutation<Input> {
  const client = useApolloClient();
  const check = useServerCheck();
  const [checking, setChecking] = useState(false);

  /** Those that are another version by now, once the screens show it. Nothing without an answer. */
  async function findOutdated(seen: readonly Seen[]): Promise<Seen[] | undefined> {
    const field = rootFields(Query)[0]!.node.name.value;
    const ids = Object.fromEntries(seen.map(({ id }, index) => [`id${index}`, id]));
    const versions = await check(versionsQuery(field, seen.length), ids);
    const outdated = seen.filter(({ state, updatedAt }, index) => {
      const newest = versions?.[`id${index}`];
      // What was decided or deleted meanwhile, the server says better.
      return newest?.state === state && +newest.updatedAt > +updatedAt;
    });
    await Promise.all(outdated.map(({ id }) => check(Query, { id }, 'network-only')));
    return versions && outdated;
  }

  type Call = Parameters<Mutation<Input>[0]>[0];

  /** Whether everything still is as it stood on the screen. If not, whoever approves is told. */
  async function isAsSeen({ seen = [], onError, onFailure }: Call): Promise<boolean> {
    const found = await Promise.all(ArrayEx.chunk(seen, mostAtOnce).map(findOutdated));
    const outdated = found.flatMap((each) => each ?? []);
    if (found.includes(undefined)) {
      onFailure?.();
      return false;
    }
    if (outdated.length === 0) return true;
    // They tell who has changed what.
    void CachedList.reload<{ commentableId: string }>(client, 'comments', ({ commentableId }) =>
      outdated.some(({ id }) => id === commentableId),
    );
    const names = [...new Set(outdated.map(({ employee }) => employee.name))].join(', ');
    FlashMessage.showCustomMessage({
      type: 'warning',
      message: t('warning'),
      description: t('approve_outdated', { names }),
    });
    onError?.();
    return false;
  }

  async function approveSeen(call: Call) {
    setChecking(true);
    const isSame = await isAsSeen(call);
    setChecking(false);
    // Whoever had to press "Approve all" again after a lost answer would approve the rows that have moved up meanwhile.
    if (isSame) return approve({ ...call, context: { mayRepeat: () => isAsSeen(call) } });
  }
  return [approveSeen, checking || approving];
}
