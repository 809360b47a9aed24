/*
 * Stands in for the native side of a phone, as far as the first screen needs it. It runs in the application's own
 * context, before it, with `outside` for what only the process around it can do. A method that isn't listed does nothing.
 */
(() => {
  const constants = {
    PlatformConstants: { Version: 35, Release: '15', reactNativeVersion: { major: 0, minor: 86, patch: 0 } },
    DeviceInfo: {
      isEdgeToEdge: true,
      Dimensions: {
        windowPhysicalPixels: { width: 1080, height: 2400, scale: 2.75, fontScale: 1, densityDpi: 440 },
        screenPhysicalPixels: { width: 1080, height: 2400, scale: 2.75, fontScale: 1, densityDpi: 440 },
      },
    },
    ExpoSQLite: { defaultDatabaseDirectory: '/data' },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true },
    NativeRNFBTurboApp: { NATIVE_FIREBASE_APPS: [] },
    RNCSafeAreaContext: {
      initialWindowMetrics: {
        insets: { top: 24, bottom: 48, left: 0, right: 0 },
        frame: { x: 0, y: 0, width: 393, height: 873 },
      },
    },
    SourceCode: { scriptURL: 'assets://index.android.bundle' },
  };
  // Copies the bytes first, so that the buffer holds exactly these. The `buffer` of a view into a
  // larger block would give that whole block.
  const toBuffer = (bytes) => new Uint8Array(bytes).buffer;
  const methods = {
    'AppState.getCurrentAppState': (answer) => answer({ app_state: 'active' }),
    'ExpoCrypto.getRandomValues': (bytes) => bytes.set(outside.random(bytes.length)),
    'ExpoLocalization.getCalendars': () => [{ timeZone: 'Europe/Berlin', uses24hourClock: true }],
    'ExpoLocalization.getLocales': () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }],
    'NativeMicrotasksCxx.queueMicrotask': queueMicrotask,
    'QuickBase64.base64FromArrayBuffer': (buffer) => outside.toBase64(new Uint8Array(buffer)),
    'RNCNetInfo.getCurrentState': async () => ({ type: 'wifi', isConnected: true, details: {} }),
  };
  // Other builds than a release have them.
  const absent = ['EXDevLauncher', 'ExpoGo', 'ExpoObserve', 'NativePerformanceCxx'];

  // Builds a module that answers to any name. A property of `own` wins, then a constant of the
  // module, then an entry of `methods` under "module.key", and last `answer`, which by default is
  // a function that does nothing. So `DeviceInfo.Dimensions` gives the sizes above, and an
  // unlisted method can still be called.
  function standIn(name, own = {}, answer = () => undefined) {
    const get = (target, key) => {
      if (key in target) return target[key];
      // A promise that resolves to an object with a `then` function calls it and waits. If `then`
      // got the default answer, awaiting such a module would never end.
      if (typeof key === 'symbol' || key === 'then') return undefined;
      if (key === 'getConstants') return () => constants[name] ?? {};
      return constants[name]?.[key] ?? methods[`${name}.${key}`] ?? answer;
    };
    return new Proxy(own, { get });
  }
  // Gives a lookup that makes a module when it is first asked for and keeps it, so that the same
  // name leads to the same object each time. Names in `absent` give undefined, as do keys that
  // aren't strings.
  const modulesOf = (own) => {
    const modules = new Map(Object.entries(own));
    return (name) => {
      if (typeof name !== 'string' || absent.includes(name)) return undefined;
      if (!modules.has(name)) modules.set(name, standIn(name));
      return modules.get(name);
    };
  };

  // ---- Expo's modules
  class EventEmitter {
    addListener = () => ({ remove() {} });
    removeListener() {}
  }
  class SharedObject extends EventEmitter {
    release() {}
  }
  const saved = {};
  class NativeDatabase extends SharedObject {
    async initAsync() {}
    async execAsync() {}
    async prepareAsync(statement, text) {
      statement.text = text;
    }
  }
  class NativeStatement extends SharedObject {
    /**
     * The values are taken by position: the key, then for an INSERT its value. After an INSERT of
     * "a" and "1", `SELECT value` with "a" gives ["1"] as its first row; an unknown key gives an
     * empty row. As `stepAsync` gives null, the first row is the only one a caller sees.
     */
    async runAsync(_, values) {
      const [key, value] = Object.values(values);
      if (this.text.startsWith('INSERT')) saved[key] = value;
      const isKnown = this.text.startsWith('SELECT value') && key in saved;
      return { lastInsertRowId: 0, changes: 1, firstRowValues: isKnown ? [saved[key]] : [] };
    }
    stepAsync = async () => null;
    getColumnNamesAsync = async () => ['value'];
    finalizeAsync = async () => {};
  }
  class AbsentFile extends SharedObject {
    exists = false;
    constructor(uri) {
      super();
      this.uri = uri;
    }
    validatePath() {}
  }
  const expoModule = modulesOf({
    FileSystem: standIn('FileSystem', {
      FileSystemDirectory: AbsentFile,
      FileSystemFile: AbsentFile,
      documentDirectory: 'file:///data/',
    }),
    ExpoSQLite: standIn('ExpoSQLite', { NativeDatabase, NativeStatement, NativeSession: SharedObject }),
    ExpoFetchModule: { NativeRequest: SharedObject, NativeResponse: SharedObject },
    ExpoContactsNext: standIn('ExpoContactsNext', { Contact: SharedObject }),
  });
  const expo = {
    EventEmitter,
    SharedObject,
    NativeModule: EventEmitter,
    SharedRef: SharedObject,
    modules: new Proxy(
      {},
      { get: (_, name) => (name === 'NativeModulesProxy' ? undefined : expoModule(name)) },
    ),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };

  // ---- the cipher's objects
  const hybrids = {
    // Gathers the bytes of all updates and hashes them together in `digest`. What `createHash` is
    // given has no effect: the result is an MD5 hash.
    Hash: () => {
      const parts = [];
      return {
        createHash() {},
        update: (buffer) => parts.push(...new Uint8Array(buffer)),
        digest: () => toBuffer(outside.md5(parts)),
      };
    },
    Random: () => ({
      // Fills the caller's own buffer, through a view of it, and returns that same buffer.
      randomFillSync(buffer) {
        new Uint8Array(buffer).set(outside.random(buffer.byteLength));
        return buffer;
      },
    }),
    Cipher: () => ({ getCipherInfo: () => ({ keyLength: 32, ivLength: 16 }) }),
    CipherFactory: () => ({
      // The cipher made here keeps its state between `update` and `final`, so each call of
      // `createCipher` needs one of its own.
      createCipher({ cipherType, cipherKey, iv }) {
        const cipher = outside.cipher(cipherType, new Uint8Array(cipherKey), new Uint8Array(iv));
        return {
          update: (buffer) => toBuffer(cipher.update(new Uint8Array(buffer))),
          final: () => toBuffer(cipher.final()),
        };
      },
    }),
    Utils: () => ({ stringToBuffer: (text) => toBuffer(new TextEncoder().encode(text)) }),
  };

  // ---- the screen: a tree of nodes
  const roots = new Map();
  // The list of children is copied too. If a clone shared it, `appendChild` on the clone would
  // also change the node it came from, which may belong to the tree now on the screen.
  const copy = (node, change) => ({ ...node, children: [...node.children], ...change });
  const screen = {
    createNode: (tag, name, _root, props) => ({ tag, name, props, children: [] }),
    cloneNode: (node) => copy(node),
    cloneNodeWithNewChildren: (node, children = []) => copy(node, { children: [...children] }),
    cloneNodeWithNewProps: (node, props) => copy(node, { props: { ...node.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (node, children = [], props = {}) =>
      copy(node, { children: [...children], props: { ...node.props, ...props } }),
    createChildSet: () => [],
    // `push` gives the new length, which is at least 1 here, so the expression ends with the node
    // itself.
    appendChild: (node, child) => node.children.push(child) && node,
    appendChildToSet: (set, child) => set.push(child),
    // A commit brings the full set of a root's children and replaces the last one. It is stored
    // before `onCommit` is called, so that whoever reads the texts from there finds the new tree.
    completeRoot(root, set) {
      roots.set(root, set);
      outside.onCommit();
    },
    unstable_getCurrentEventPriority: () => 16,
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
  };
  // Walks the tree depth first, a parent before its children. Nodes without a text give undefined,
  // which `texts` filters out.
  const textsOf = ({ props, children }) => [props?.text, ...children.flatMap(textsOf)];

  const callable = new Map();
  const turboModule = modulesOf({});
  const viewConfig = { NativeProps: {}, bubblingEventTypes: {}, directEventTypes: {} };
  Object.assign(globalThis, {
    expo,
    __turboModuleProxy: turboModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => turboModule(name) }),
    nativeFabricUIManager: standIn('screen', screen),
    NitroModulesProxy: {
      version: outside.nitroVersion,
      createHybridObject: (name) => hybrids[name]?.() ?? standIn(name),
    },
    __workletsModuleProxy: standIn('worklets', { getStaticFeatureFlag: () => false }, () => ({})),
    __reanimatedModuleProxy: standIn('reanimated', { getStaticFeatureFlag: () => false }),
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    // Keeps the getter, not the module: it is first called when `start` needs the module.
    RN$registerCallableModule: (name, get) => callable.set(name, get),
    RN$handleException: (error) => outside.fail(error.stack ?? String(error)),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => viewConfig,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    // Messages of level 2 or lower are dropped; those above count as failures, just like an
    // uncaught exception.
    nativeLoggingHook: (text, level) => level > 2 && outside.fail(text),
    nativePerformanceNow: Date.now,
  });
  return {
    // Works only after the application's code has run, since that is what registers `AppRegistry`.
    // Before that the lookup gives undefined and the call throws.
    start: () => callable.get('AppRegistry')().runApplication('main', { rootTag: 1, initialProps: {} }),
    texts: () => [...roots.values()].flat().flatMap(textsOf).filter(Boolean),
    saved,
  };
})();
