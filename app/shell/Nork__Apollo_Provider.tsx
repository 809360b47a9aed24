/*
 * Puts the Apollo client around the screens, but only when the cache persistor is there; until
 * then the store provider's spinner stands in their place. The persistor's arrival also starts its
 * own work, the following of the session and the listening for handed sessions, which all run
 * until the persistor changes or the provider goes.
 */
import { ApolloProvider } from '@apollo/client/react';
import { type PropsWithChildren, useEffect } from 'react';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { useFollowsContent } from '#/core/useFollowsContent';
import { GraphqlCache } from '#/graphql/cache/GraphqlCache';
import { SessionData } from '#/graphql/cache/SessionData';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { Nork__Apollo_Queue } from '#/graphql/offline/Nork__Apollo_Queue';
import { HandedSessions } from '#/session/HandedSessions';
import { Nork__AppStore_Provider } from '#/shell/Nork__AppStore_Provider';

/** The first screen doesn't wait for the queue, unless there are punches to show. */
function Queue() {
  const followsContent = useFollowsContent();
  // A plain read, not a subscription: a punch queued later doesn't by itself render this again.
  const { queue = [], leaving = [] } = AppStoreSetup.getAppState().apolloQueue;
  return (followsContent || queue.length + leaving.length > 0) && <Nork__Apollo_Queue />;
}

/** Keeps every screen back until the saved cache is read. */
export function Nork__Apollo_Provider({ children }: PropsWithChildren) {
  const persistor = GraphqlCache.useApolloCachePersistor();
  useEffect(() => {
    if (!persistor) return;
    // Each call returns the function that ends it, so a fourth one must do the same.
    const leave = [persistor.start(), SessionData.followSession(persistor), HandedSessions.listen()];
    return () => {
      for (const end of leave) end();
    };
  }, [persistor]);

  if (!persistor) return <Nork__AppStore_Provider.LoadingSpinner />;
  return (
    <ApolloProvider client={GraphqlClientSetup.client}>
      <Queue />
      {children}
    </ApolloProvider>
  );
}
