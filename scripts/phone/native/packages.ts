import { device } from './device';
import { EventEmitter, emit } from './events';
import { nativeModule, nothing, resolved, turboModule } from './nativeModule';
import { outside } from './outside';

const { facts } = outside;

/** Of packages that ask little of the native side. Their views are in `views.ts`. */
export const packageModules = {
  KeyboardController: turboModule(
    'KeyboardController',
    {
      setInputMode: nothing,
      setDefaultMode: nothing,
      preload: nothing,
      setFocusTo: nothing,
      async viewPositionInWindow(view: number) {
        const [x, y, width, height] = outside.boxOf(view) ?? [0, 0, 0, 0];
        return { x, y, width, height };
      },
      dismiss: () => outside.command(-1, 'dismissKeyboard', []),
    },
    { keyboardBorderRadius: 0 },
  ),
  RNCSafeAreaContext: turboModule(
    'RNCSafeAreaContext',
    {},
    {
      initialWindowMetrics: {
        insets: { left: 0, right: 0, ...facts.insets },
        frame: { x: 0, y: 0, width: facts.width, height: facts.height },
      },
    },
  ),
  RNCWebViewModule: turboModule('RNCWebViewModule', {
    isFileUploadSupported: async () => true,
    shouldStartLoadWithLockIdentifier: nothing,
  }),
  RNDatePicker: turboModule('RNDatePicker', { openPicker: nothing, closePicker: nothing }),
  RNMapsAirModule: turboModule('RNMapsAirModule', {}),
  RNSModule: turboModule('RNSModule', {}),
  RNSVGRenderableModule: turboModule('RNSVGRenderableModule', {}),
  RNSVGSvgViewModule: turboModule('RNSVGSvgViewModule', {}),
  StatusBarManagerCompat: turboModule('StatusBarManagerCompat', {
    setHidden: nothing,
    setColor: nothing,
    setTranslucent: nothing,
    setStyle: nothing,
  }),
};

/** A date wheel is turned to a time of its own clock, and comes to rest there or at its limit. */
export function turnWheel({ id, ...wheel }: Record<string, unknown>, shown: string): void {
  const offset = Number(wheel.timezoneOffsetInMinutes) * 60_000;
  const limit = (name: string, otherwise: number) =>
    wheel[name] ? Date.parse(String(wheel[name])) : otherwise;
  const wanted = Date.parse(`${shown.replace(' ', 'T')}Z`) - offset;
  const latest = Math.min(wanted, limit('maximumDate', wanted));
  const date = new Date(Math.max(latest, limit('minimumDate', latest))).toISOString();
  emit('spinnerStateChange', { id, spinnerState: 'spinning' });
  emit('dateChange', { id, date });
  emit('spinnerStateChange', { id, spinnerState: 'idle' });
}

const [languageCode = 'en', regionCode = 'US'] = facts.language.split('-');

export const expoPackageModules = {
  ExpoApplication: nativeModule('ExpoApplication', {
    applicationName: 'Norvik',
    applicationId: 'com.norvik.app',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
  }),
  ExpoAsset: nativeModule('ExpoAsset', { downloadAsync: async (url: string) => url }),
  ExpoClipboard: nativeModule(
    'ExpoClipboard',
    Object.assign(new EventEmitter(), {
      async setStringAsync(text: string) {
        device.clipboard = text;
        return true;
      },
    }),
  ),
  ExpoDevice: nativeModule('ExpoDevice', {
    isDevice: true,
    brand: 'stand-in',
    manufacturer: 'stand-in',
    modelName: 'Phone',
    modelId: null,
    designName: 'phone',
    productName: 'phone',
    deviceName: 'Phone',
    deviceType: 1,
    deviceYearClass: 2024,
    supportedCpuArchitectures: ['arm64-v8a'],
    osBuildId: '1',
    osInternalBuildId: '1',
    osBuildFingerprint: '1',
    totalMemory: 4_000_000_000,
    osName: 'Android',
    osVersion: String(facts.androidVersion - 20),
    platformApiLevel: facts.androidVersion,
  }),
  ExpoHaptics: nativeModule('ExpoHaptics', { impactAsync: async () => void device.vibrations++ }),
  ExpoLocalization: nativeModule(
    'ExpoLocalization',
    Object.assign(new EventEmitter(), {
      getCalendars: () => [{ timeZone: facts.timeZone, uses24hourClock: languageCode !== 'en' }],
      getLocales: () => [{ languageTag: `${languageCode}-${regionCode}`, languageCode, regionCode }],
    }),
  ),
  ExpoNavigationBar: nativeModule('ExpoNavigationBar', {
    setStyle: nothing,
    setHidden: nothing,
    setButtonStyleAsync: resolved,
  }),
  ExpoSplashScreen: nativeModule('ExpoSplashScreen', {
    preventAutoHideAsync: resolved,
    hideAsync: resolved,
    hide: nothing,
    setOptions: nothing,
  }),
  ExpoStoreReview: nativeModule('ExpoStoreReview', {
    isAvailableAsync: async () => true,
    requestReview: async () => void device.opened.push('review'),
  }),
  ExpoSystemUI: nativeModule('ExpoSystemUI', { setBackgroundColorAsync: resolved }),
  ExpoUpdates: nativeModule(
    'ExpoUpdates',
    Object.assign(new EventEmitter(), {
      isEnabled: false,
      isEmbeddedLaunch: true,
      isUsingEmbeddedAssets: true,
      isEmergencyLaunch: false,
      emergencyLaunchReason: null,
      launchDuration: null,
      checkAutomatically: 'ALWAYS',
      channel: '',
      runtimeVersion: '1.0.0',
      updateId: null,
      commitTime: null,
      localAssets: {},
      shouldDeferToNativeForAPIMethodAvailabilityInDevelopment: false,
      initialContext: {
        isStartupProcedureRunning: false,
        isUpdateAvailable: false,
        isUpdatePending: false,
        isChecking: false,
        isDownloading: false,
        isRestarting: false,
        restartCount: 0,
        sequenceNumber: 0,
        downloadProgress: 0,
      },
    }),
    ['manifest', 'manifestString'],
  ),
  ExpoWebBrowser: nativeModule('ExpoWebBrowser', {
    async openBrowserAsync(url: string) {
      device.opened.push(url);
      return { type: 'opened' };
    },
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: [], servicePackages: [] }),
    warmUpAsync: async () => ({}),
    mayInitWithUrlAsync: async () => ({}),
    coolDownAsync: async () => ({}),
  }),
  ExponentConstants: nativeModule(
    'ExponentConstants',
    {
      executionEnvironment: 'standalone',
      statusBarHeight: facts.insets.top,
      manifest: JSON.stringify({ name: 'Norvik', slug: 'norvik' }),
    },
    ['name', 'appOwnership'],
  ),
};
