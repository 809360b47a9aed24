import { type ApolloClient, CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { PendingUnlink } from '#/core/store/SessionSlice';
import { CurrentSession } from '#/graphql/CurrentSession';
import { connection } from '#/platform/connection';
import { UnlinkFromDeviceMutation } from '#/session/session.generated';

const retryInterval = 30_000;

const remove = (unlink: PendingUnlink) =>
  AppStoreSetup.store.dispatch(AppAction.Session.RemovePendingUnlink(unlink));

/** Any answer settles it, a refusal too: a session that has expired can't unlink anything later either. */
async function send(client: ApolloClient, unlink: PendingUnlink): Promise<void> {
  const { error } = await client
    .mutate({
      mutation: UnlinkFromDeviceMutation,
      variables: { input: { token: unlink.pushToken } },
      context: { headers: { Authorization: unlink.authorization } },
      fetchPolicy: 'no-cache',
    })
    .catch((failure: unknown) => ({ error: failure }));
  if (!error || CombinedGraphQLErrors.is(error)) remove(unlink);
}

/** Saves the request, then tries it. It shows no banner: whoever would read that is somebody else. */
function add(client: ApolloClient, unlink: PendingUnlink): void {
  AppStoreSetup.store.dispatch(AppAction.Session.AddPendingUnlink(unlink));
  void send(client, unlink);
}

function retry(client: ApolloClient): void {
  for (const unlink of AppStoreSetup.getAppState().session.pendingUnlinks ?? []) {
    // Who has signed in again wants their messages.
    if (unlink.userId === CurrentSession.getOwner()?.userId) remove(unlink);
    else void send(client, unlink);
  }
}

/** For the root navigator: retries at the start, when the connection is back, and at intervals. */
function useRetry(): void {
  const client = useApolloClient();
  const isPending = AppStore.useSelector(({ session }) => Boolean(session.pendingUnlinks?.length));
  useEffect(() => retry(client), [client]);
  useEffect(() => {
    if (!isPending) return undefined;
    const timer = setInterval(() => retry(client), retryInterval);
    const unsubscribe = connection.subscribe((isOnline) => {
      if (isOnline) retry(client);
    });
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [client, isPending]);
}

/** Sign-outs that the server has yet to hear of: until then it sends that person's push messages to this device. */
export const PendingUnlinks = { add, useRetry };
