// The native side of a phone, put together. It runs in the application's own context, before it, so that what it gives
// is of the application's own kinds: an `ArrayBuffer` of another context is none to a package that asks.
import { animatedProps, animationModules } from './animations';
import { cameraModules } from './camera';
import { contactModules } from './contacts';
import { cryptoModules, NitroModulesProxy } from './crypto';
import { device, inFront, setDevice } from './device';
import { callable, EventEmitter, emit, SharedObject } from './events';
import { fileModules } from './files';
import { gestureModules, recognisers, tellGesture } from './gestures';
import { locationModules } from './location';
import { fetchModules, networkModules } from './network';
import { firebaseModules, notificationModules, pushMessage } from './notifications';
import { outside } from './outside';
import { expoPackageModules, packageModules, turnWheel } from './packages';
import { permissionModules } from './permissions';
import { Dialogs, goBack, reactNativeModules } from './reactNative';
import { nativeRuntimeScheduler } from './scheduler';
import { dispatch, fabric, roots } from './screen';
import { storedTexts, storeModules } from './sqlite';
import { getOldView, getViewConfig, viewModules } from './views';
import { replacements, tellWorklets, workletGlobals } from './worklets';

const turboModules: Record<string, object> = {
  ...reactNativeModules,
  ...animationModules,
  ...cryptoModules,
  ...firebaseModules,
  ...gestureModules,
  ...networkModules,
  ...packageModules,
  ...permissionModules,
  // The native side has the same answers as the flags' own defaults.
  NativeReactNativeFeatureFlagsCxx: {},
};
const expoModules: Record<string, object> = {
  ...cameraModules,
  ...contactModules,
  ...expoPackageModules,
  ...fetchModules,
  ...fileModules,
  ...locationModules,
  ...notificationModules,
  ...storeModules,
  ...viewModules,
};
/** Only other builds than a release have them, other systems, or applications with more packages. */
const absent = new Set([
  'ActionSheetManager',
  'EXDevLauncher',
  'ExpoCrypto',
  'ExpoGo',
  'ExpoObserve',
  'KeyboardObserver',
  'LinkingManager',
  'ModalManager',
  'NativeModulesProxy',
  'NativePerformanceCxx',
  'NativeUnimoduleProxy',
  // A package that other versions of Android need.
  'RNEdgeToEdge',
]);

const find = (modules: Record<string, object>) => (name: unknown) => {
  if (typeof name !== 'string' || absent.has(name)) return undefined;
  if (!modules[name])
    outside.fail(`The stand-in for the phone has no module ${name}: see scripts/phone/native.`);
  return modules[name];
};
const findTurboModule = find(turboModules);
const findExpoModule = find(expoModules);

Object.assign(globalThis, workletGlobals, {
  expo: {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    modules: new Proxy({}, { get: (_, name) => findExpoModule(name) }),
    getViewConfig,
  },
  __turboModuleProxy: findTurboModule,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => findTurboModule(name) }),
  nativeFabricUIManager: fabric,
  nativeRuntimeScheduler,
  __nativeComponentRegistry__hasComponent: () => true,
  NitroModulesProxy,
  HermesInternal: { hasPromise: () => true },
  RN$Bridgeless: true,
  RN$registerCallableModule: (name: string, get: () => never) => callable.set(name, get),
  RN$handleException: (error: Error) => outside.fail(error.stack ?? String(error)),
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: getOldView,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  nativeLoggingHook: (text: string, level: number) => level > 2 && outside.fail(text),
  nativePerformanceNow: outside.now,
});

/** What the process around the context does with the native side. */
export const nativeSide = {
  start: () => callable.get('AppRegistry')!().runApplication!('main', { rootTag: 1, initialProps: {} }),
  roots,
  dispatch,
  emit,
  animatedProps,
  tellWorklets,
  recognisers,
  tellGesture,
  device,
  setDevice,
  inFront,
  dialogs: Dialogs,
  goBack,
  turnWheel,
  pushMessage,
  storedTexts,
  /** For modules of the bundle, by the end of their file's name. */
  replacements,
};
export type NativeSide = typeof nativeSide;
