import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import type { Mutation } from '#/features/approvals/useRecordChange';
import { CachedList } from '#/graphql/cache/CachedList';
import { rootFields } from '#/graphql/cache/rootFields';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { SentOnceLink } from '#/graphql/links/SentOnceLink';
import { RandomId } from '#/graphql/RandomId';
import { useServerCheck } from '#/graphql/useServerCheck';
import { t } from '#/i18n/I18n';

/** What stood on the screen when somebody pressed "Approve". */
export type Seen = { id: string; state: string; updatedAt: Date; employee: { name: string } };

/** Asks for the versions of records by their ids, all in one small request: they may come from many pages of a list. */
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
export function useApprovalOfSeen<Input extends object, Data>(
  [approve, approving]: Mutation<Input>,
  Query: GraphQLDocument<Data, { id: string }>,
): Mutation<Input> {
  const client = useApolloClient();
  const check = useServerCheck();
  const [checking, setChecking] = useState(false);

  /** Those that are another version by now, once the screens show it. Nothing without an answer. */
  async function findOutdated(seen: readonly Seen[]): Promise<Seen[] | undefined> {
    if (seen.length === 0) return [];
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

  const approveSeen: Mutation<Input>[0] = async ({ seen = [], ...call }) => {
    setChecking(true);
    const outdated = await findOutdated(seen);
    setChecking(false);
    if (!outdated) return call.onFailure?.();
    if (outdated.length === 0) {
      // A key of its own, so that it is sent again by itself after a lost answer. Whoever had to press again would approve
      // the rows that have moved up meanwhile.
      const input = { ...call.variables.input, clientMutationId: RandomId.make() };
      return approve({
        ...call,
        variables: { input },
        onFailure() {
          SentOnceLink.readAgain();
          call.onFailure?.();
        },
      });
    }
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
    call.onError?.();
  };
  return [approveSeen, checking || approving];
}
