/**
 * A phone whose application can be started, killed and started again. Only what is in its storage outlasts a
 * kill: each start loads every module anew. Needs `SimulatedPhone.mockPlatform()` before anything else.
 */

type Listener<Value> = (value: Value) => void;

const device = {
  values: new Map<string, string>(),
  files: new Map<string, Blob>(),
  isOnline: true,
  /** Nothing more can be stored. */
  isFull: false,
  /** So many of the next writes fail, and then all is well again. */
  failuresLeft: 0,
  /** So many more writes reach the device. From then on the application counts as killed. */
  writesLeft: Number.POSITIVE_INFINITY,
  onlineListeners: new Set<Listener<boolean>>(),
  stateListeners: new Set<Listener<string>>(),
  reports: [] as unknown[],
  buildSettings: { STATE_PASS_PHRASE: 'a'.repeat(47) } as Record<string, string | undefined>,
};

/** What belongs to a killed application no longer reaches the device. */
let run = 0;

/** The way to the device for the application that is starting. A write takes a moment. */
function openDevice() {
  const own = run;
  return async (write: () => void) => {
    await new Promise(setImmediate);
    if (own !== run || device.writesLeft === 0) return new Promise<void>(() => {});
    device.writesLeft--;
    if (device.failuresLeft > 0) {
      device.failuresLeft--;
      throw new Error('The device is busy');
    }
    write();
  };
}

function mockPlatform(): void {
  // A phone's `fetch` needs the phone. Node's own was put aside under this name.
  globalThis.fetch = (globalThis as unknown as { originalfetch: typeof fetch }).originalfetch;
  jest.doMock('#/platform/storage', () => {
    const ifAlive = openDevice();
    return {
      storage: {
        get: async (key: string) => device.values.get(key),
        set: (key: string, value: string) =>
          ifAlive(() => {
            if (device.isFull) throw new Error('No space left on device');
            device.values.set(key, value);
          }),
        remove: (key: string) => ifAlive(() => device.values.delete(key)),
      },
    };
  });
  jest.doMock('#/platform/buildSettings', () => ({ buildSettings: device.buildSettings }));
  jest.doMock('#/platform/connection', () => ({
    connection: {
      isOnline: () => device.isOnline,
      subscribe(listener: Listener<boolean>) {
        device.onlineListeners.add(listener);
        return () => device.onlineListeners.delete(listener);
      },
    },
  }));
  jest.doMock('#/platform/appState', () => ({
    appState: {
      current: () => 'active',
      subscribe(listener: Listener<string>) {
        device.stateListeners.add(listener);
        return () => device.stateListeners.delete(listener);
      },
    },
  }));
  jest.doMock('#/platform/localFiles', () => {
    const ifAlive = openDevice();
    return {
      localFiles: {
        async keep(_: string, extension: string) {
          const address = `file:///waiting/${Date.now()}-${Math.random()}.${extension}`;
          await ifAlive(() => device.files.set(address, new Blob(['a face'], { type: 'image/jpeg' })));
          return address;
        },
        list: async () => [...device.files.keys()],
        read: async (address: string) => device.files.get(address),
        remove: (address: string) => ifAlive(() => device.files.delete(address)),
      },
    };
  });
  jest.doMock('#/platform/crashReports', () => ({
    crashReports: { report: (error: unknown) => void device.reports.push(error) },
  }));
}

/** The modules of one run of the application. */
function loadModules() {
  return {
    ...(require('#/core/store/AppAction') as typeof import('#/core/store/AppAction')),
    ...(require('#/core/store/AppStoreSetup') as typeof import('#/core/store/AppStoreSetup')),
    ...(require('#/core/store/LocalStorage') as typeof import('#/core/store/LocalStorage')),
    ...(require('#/core/FlashMessageHosts') as typeof import('#/core/FlashMessageHosts')),
    ...(require('#/core/store/StorePersistence') as typeof import('#/core/store/StorePersistence')),
    ...(require('#/graphql/cache/CacheRecords') as typeof import('#/graphql/cache/CacheRecords')),
    ...(require('#/graphql/cache/GraphqlCache') as typeof import('#/graphql/cache/GraphqlCache')),
    ...(require('#/graphql/GraphqlClientSetup') as typeof import('#/graphql/GraphqlClientSetup')),
    ...(require('#/graphql/fragments/time_cards.generated') as typeof import('#/graphql/fragments/time_cards.generated')),
    ...(require('#/graphql/offline/TimeCardOperations') as typeof import('#/graphql/offline/TimeCardOperations')),
    ...(require('#/graphql/cache/SessionData') as typeof import('#/graphql/cache/SessionData')),
    ...(require('#/shell/Rehydration') as typeof import('#/shell/Rehydration')),
    ...(require('#/testing/signIn') as typeof import('#/testing/signIn')),
  };
}

export type RunningApp = Awaited<ReturnType<typeof startApp>>;

/** Starts the application as its providers do. */
async function startApp() {
  run++;
  jest.resetModules();
  const modules = loadModules();
  const { AppAction, AppStoreSetup, LocalStorage, Rehydration, GraphqlCache, SessionData } = modules;
  const saved = (await LocalStorage.AppState.get()) as object;
  const state = Rehydration.merge(AppStoreSetup.defaultState, saved);
  AppStoreSetup.store.dispatch(AppAction.Rehydrate(state));
  const persistor = GraphqlCache.createCachePersistor();
  await persistor.restore();

  const banners: string[] = [];
  modules.FlashMessageHosts.add(({ description }) => banners.push(description ?? ''));
  const { offlineQueue } = modules.GraphqlClientSetup;
  const leave = [persistor.start(), SessionData.followSession(persistor), offlineQueue.start()];
  return {
    ...modules,
    banners,
    persistor,
    getQueue: () => AppStoreSetup.getAppState().apolloQueue.queue ?? [],
    /** From one moment to the next, without a goodbye. */
    kill() {
      run++;
      for (const end of leave) end();
      modules.GraphqlClientSetup.client.stop();
      device.onlineListeners.clear();
      device.stateListeners.clear();
    },
  };
}

/** What the device says of its connection. A dead line may well count as one. */
function setOnline(isOnline: boolean): void {
  if (device.isOnline === isOnline) return;
  device.isOnline = isOnline;
  for (const listener of [...device.onlineListeners]) listener(isOnline);
}

function setAppState(state: 'active' | 'background'): void {
  for (const listener of [...device.stateListeners]) listener(state);
}

function reset(): void {
  device.values.clear();
  device.files.clear();
  device.reports.length = 0;
  device.isOnline = true;
  device.isFull = false;
  device.failuresLeft = 0;
  device.writesLeft = Number.POSITIVE_INFINITY;
}

export const SimulatedPhone = { device, mockPlatform, startApp, setOnline, setAppState, reset };
