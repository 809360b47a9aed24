import { useEffect, useState } from 'react';
import { CachePersistor } from '#/graphql/cache/CachePersistor';
import { CachePolicies } from '#/graphql/cache/CachePolicies';

const cache = CachePolicies.makeCache();

const createCachePersistor = () => CachePersistor.create(cache);

type Persistor = ReturnType<typeof createCachePersistor>;
let restoring: Promise<Persistor> | undefined;

/** Reads the saved cache, once for the life of the process: a second time it would undo what happened since. */
async function restore(): Promise<Persistor> {
  const persistor = createCachePersistor();
  await persistor.restore();
  return persistor;
}

/** Nothing until the saved cache is read, then its persistor. */
function useApolloCachePersistor(): Persistor | undefined {
  const [persistor, setPersistor] = useState<Persistor>();
  useEffect(() => {
    restoring ??= restore();
    restoring.then(setPersistor);
  }, []);
  return persistor;
}

export const GraphqlCache = { cache, createCachePersistor, useApolloCachePersistor };
