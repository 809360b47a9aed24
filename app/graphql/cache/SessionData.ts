import { CurrentSession } from '#/graphql/CurrentSession';
import type { CachePersistor } from '#/graphql/cache/CachePersistor';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { AnyCableLink } from '#/graphql/links/AnyCableLink';

/** Leaves nothing of one person or company to the next: no saved copy, no connection, no cached record. */
function followSession(persistor: ReturnType<typeof CachePersistor.create>): () => void {
  return CurrentSession.subscribe((owner, before) => {
    if (!before) return;
    AnyCableLink.disposeConsumers();
    persistor.purge();
    // The screens of the former session are still there; after the next drawing they are gone.
    setTimeout(() => {
      const { client } = GraphqlClientSetup;
      const emptied = owner ? client.resetStore() : client.clearStore();
      // Queries on their way end with an error, and nobody waits for them.
      emptied.catch(() => undefined);
    });
  });
}

export const SessionData = { followSession };
