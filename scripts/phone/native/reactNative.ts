import { device } from './device';
import { emit } from './events';
import { nothing, resolved, turboModule } from './nativeModule';
import { outside } from './outside';
import { fabric, measuring } from './screen';

const { facts } = outside;
const pixels = {
  width: facts.width * facts.scale,
  height: facts.height * facts.scale,
  scale: facts.scale,
  fontScale: 1,
  densityDpi: 160 * facts.scale,
};

// ---- the system's dialogs
interface DialogConfig {
  title?: string;
  message?: string;
  items?: string[];
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
  cancelable?: boolean;
}
type Button = 'Positive' | 'Negative' | 'Neutral';
const buttonKeys = { Positive: -1, Negative: -2, Neutral: -3 };

interface Dialog extends DialogConfig {
  answer: (action: string, key?: number) => void;
}
let dialog: Dialog | undefined;
function answerDialog(action: string, key?: number): void {
  const answered = dialog;
  dialog = undefined;
  outside.onCommit();
  answered?.answer(action, key);
}

export const Dialogs = {
  get(): DialogConfig | undefined {
    if (!dialog) return undefined;
    const { answer, ...config } = dialog;
    return config;
  },
  press(text: string): void {
    const item = dialog?.items?.indexOf(text) ?? -1;
    const button = (Object.keys(buttonKeys) as Button[]).find((each) => dialog?.[`button${each}`] === text);
    if (item < 0 && !button) throw new Error(`The dialog has no "${text}": ${JSON.stringify(Dialogs.get())}`);
    answerDialog('buttonClicked', button ? buttonKeys[button] : item);
  },
  /** Android's back closes only what may be cancelled. */
  goBack(): void {
    if (dialog?.cancelable !== false) answerDialog('dismissed');
  },
};

const DialogManagerAndroid = turboModule(
  'DialogManagerAndroid',
  {
    showAlert(config: DialogConfig, onError: (reason: string) => void, onAction: Dialog['answer']) {
      if (!device.isInFront) return onError('Tried to show an alert while not attached to an Activity');
      // There is one at a time: DialogModule.kt closes the one before.
      const before = dialog;
      dialog = { ...config, answer: onAction };
      outside.onCommit();
      setTimeout(() => before?.answer('dismissed'));
    },
  },
  {
    buttonClicked: 'buttonClicked',
    dismissed: 'dismissed',
    buttonPositive: -1,
    buttonNegative: -2,
    buttonNeutral: -3,
  },
);

export const reactNativeModules = {
  AccessibilityInfo: turboModule('AccessibilityInfo', {
    isReduceMotionEnabled: (tell: (is: boolean) => void) => tell(false),
    isTouchExplorationEnabled: (tell: (is: boolean) => void) => tell(false),
    isAccessibilityServiceEnabled: (tell: (is: boolean) => void) => tell(false),
    isInvertColorsEnabled: (tell: (is: boolean) => void) => tell(false),
    isHighTextContrastEnabled: (tell: (is: boolean) => void) => tell(false),
    isGrayscaleEnabled: (tell: (is: boolean) => void) => tell(false),
    announceForAccessibility: nothing,
    setAccessibilityFocus: nothing,
  }),
  Appearance: turboModule('Appearance', {
    getColorScheme: () => (facts.isDark ? 'dark' : 'light'),
    setColorScheme: nothing,
  }),
  AppState: turboModule(
    'AppState',
    {
      getCurrentAppState: (tell: (state: object) => void) =>
        tell({ app_state: device.isInFront ? 'active' : 'background' }),
    },
    { initialAppState: 'active' },
  ),
  DevSettings: turboModule('DevSettings', { addMenuItem: nothing, reload: nothing }),
  DeviceEventManager: turboModule('DeviceEventManager', {
    invokeDefaultBackPressHandler() {
      device.hasLeft = true;
    },
  }),
  DeviceInfo: turboModule(
    'DeviceInfo',
    {},
    { isEdgeToEdge: true, Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } },
  ),
  DialogManagerAndroid,
  ExceptionsManager: turboModule('ExceptionsManager', {
    reportException: ({ message, stack }: { message: string; stack?: unknown }) =>
      outside.fail(`${message} ${JSON.stringify(stack ?? '').slice(0, 600)}`),
  }),
  // Files travel by Expo's `fetch`.
  BlobModule: turboModule(
    'BlobModule',
    {
      addNetworkingHandler: nothing,
      addWebSocketHandler: nothing,
      createFromParts: nothing,
      release: nothing,
    },
    { BLOB_URI_SCHEME: 'content' },
  ),
  FileReaderModule: turboModule('FileReaderModule', {}),
  FrameRateLogger: turboModule('FrameRateLogger', {
    setGlobalOptions: nothing,
    setContext: nothing,
    beginScroll: nothing,
    endScroll: nothing,
  }),
  HeadlessJsTaskSupport: turboModule('HeadlessJsTaskSupport', {
    notifyTaskFinished: nothing,
    notifyTaskRetry: resolved,
  }),
  I18nManager: turboModule(
    'I18nManager',
    {},
    { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: facts.language },
  ),
  ImageLoader: turboModule('ImageLoader', {
    prefetchImage: async () => true,
    abortRequest: nothing,
    async getSize(uri: string) {
      const { width, height } = await outside.sizeOf(uri);
      return { width, height };
    },
  }),
  IntentAndroid: turboModule('IntentAndroid', {
    getInitialURL: async () => device.firstLink ?? null,
    canOpenURL: async () => true,
    async openURL(url: string) {
      device.opened.push(url);
      return true;
    },
    openSettings: async () => void device.opened.push('settings'),
  }),
  NativeDOMCxx: turboModule('NativeDOMCxx', {
    ...measuring,
    linkRootNode: () => null,
    setNativeProps: fabric.setNativeProps,
  }),
  NativeMicrotasksCxx: turboModule('NativeMicrotasksCxx', { queueMicrotask }),
  PlatformConstants: turboModule(
    'PlatformConstants',
    {},
    {
      Version: facts.androidVersion,
      Release: String(facts.androidVersion - 20),
      Brand: 'stand-in',
      Model: 'Phone',
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    },
    ['forceTouchAvailable'],
  ),
  ShareModule: turboModule('ShareModule', {
    async share({ message }: { message: string }) {
      device.shared.push(message);
      return { action: 'sharedAction' };
    },
  }),
  SourceCode: turboModule('SourceCode', {}, { scriptURL: 'assets://index.android.bundle' }),
  StatusBarManager: turboModule(
    'StatusBarManager',
    {
      setStyle(style: string) {
        device.hasLightStatusBar = style === 'light-content';
      },
      setHidden: nothing,
      setTranslucent: nothing,
      setColor: nothing,
    },
    { HEIGHT: facts.insets.top, DEFAULT_BACKGROUND_COLOR: 0 },
  ),
  SoundManager: turboModule('SoundManager', { playTouchSound: nothing }),
  Vibration: turboModule('Vibration', {
    vibrate: () => void device.vibrations++,
    vibrateByPattern: () => void device.vibrations++,
    cancel: nothing,
  }),
};

export const goBack = () => emit('hardwareBackPress');
