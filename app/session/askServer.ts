import type { ApolloClient, DefaultContext } from '@apollo/client';
import { CurrentSession } from '#/graphql/CurrentSession';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { connection } from '#/platform/connection';
import { crashReports } from '#/platform/crashReports';

/** Until a question without an answer is put again. The connection may be back sooner. */
const pause = 20_000;

/**
 * Asks the server, never the cache, until it answers or the session ends. Meanwhile the session goes on with what it
 * has. Gives the way to end that sooner.
 */
export function askServer<Data>(
  client: ApolloClient,
  query: GraphQLDocument<Data, Record<string, never>>,
  take: (data: Data) => void,
  context?: DefaultContext,
): () => void {
  const token = CurrentSession.getToken();
  let isOpen = true;
  let next: ReturnType<typeof setTimeout> | undefined;
  const leave = connection.subscribe((isOnline) => {
    if (isOnline) ask();
  });

  function end() {
    isOpen = false;
    clearTimeout(next);
    leave();
  }

  async function ask() {
    if (CurrentSession.getToken() !== token) return end();
    const answer = await client.query({ query, fetchPolicy: 'network-only', context }).catch(() => undefined);
    // What comes after the session says nothing about the next one.
    if (!isOpen || CurrentSession.getToken() !== token) return end();
    if (!answer?.data || answer.error) {
      clearTimeout(next);
      next = setTimeout(ask, pause);
      return;
    }
    end();
    try {
      take(GraphQLRecords.read(answer.data as Wire<Data>));
    } catch (error) {
      crashReports.report(error);
    }
  }

  ask();
  return end;
}
