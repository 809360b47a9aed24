import { EventEmitter, SharedObject } from './events';
import { nativeModule, resolved } from './nativeModule';

/** What a view's native part tells React Native of its props and events: the renderer drops all others. */
const view = (props: string, events = '') => ({
  validAttributes: Object.fromEntries(props.split(' ').map((name) => [name, true])),
  directEventTypes: Object.fromEntries(
    events
      .split(' ')
      .filter(Boolean)
      .map((name) => [`top${name}`, { registrationName: `on${name}` }]),
  ),
});

const video = view(
  'player nativeControls contentFit fullscreenOptions',
  'PictureInPictureStart PictureInPictureStop FullscreenEnter FullscreenExit FirstFrameRender',
);
const expoViews: Record<string, ReturnType<typeof view>> = {
  ExpoCamera: view(
    'facing flashMode enableTorch animateShutter zoom mode mute ratio mirror barcodeScannerSettings barcodeScannerEnabled',
    'CameraReady MountError BarcodeScanned PictureSaved AvailableLensesChanged',
  ),
  ExpoLinearGradient: view('colors locations startPoint endPoint borderRadii dither'),
  ExpoVideo: video,
  ExpoImage: view(
    'source placeholder contentFit placeholderContentFit contentPosition tintColor blurRadius transition priority cachePolicy recyclingKey allowDownscaling autoplay decodeFormat accessible accessibilityLabel',
    'LoadStart Progress Error Load Display',
  ),
};

export function getViewConfig(module: string) {
  const config = expoViews[module];
  if (!config)
    throw new Error(`The stand-in for the phone has no view of ${module}: see scripts/phone/native.`);
  return config;
}

/** The package's own view of the date wheel, of the kind that React Native asks for its props. */
const wheelProps =
  'id date mode minimumDate maximumDate minuteInterval locale is24hourSource timezoneOffsetInMinutes textColor dividerColor';
const oldViews: Record<string, object> = {
  RNDatePicker: {
    NativeProps: Object.fromEntries(wheelProps.split(' ').map((name) => [name, 'String'])),
    bubblingEventTypes: {},
    directEventTypes: {},
  },
};

/** React Native itself complains of a view that isn't there. */
export const getOldView = (name: string) => oldViews[name] ?? null;

/** Says that the video is ready, and gives no pictures of it. */
class VideoPlayer extends SharedObject {
  status = 'idle';
  constructor(source?: unknown) {
    super();
    if (source) void this.replaceAsync();
  }
  replace() {
    void this.replaceAsync();
  }
  async replaceAsync() {
    await new Promise((resolve) => setTimeout(resolve, 20));
    this.status = 'readyToPlay';
    this.emit('statusChange', { status: this.status });
  }
  play() {}
  pause() {}
  async generateThumbnailsAsync() {
    return [];
  }
}

export const viewModules = {
  ExpoVideo: nativeModule('ExpoVideo', {
    VideoPlayer,
    VideoThumbnail: SharedObject,
    ViewPrototypes: { ExpoVideo: { enterFullscreen: resolved, exitFullscreen: resolved } },
  }),
  ExpoImage: nativeModule(
    'ExpoImage',
    Object.assign(new EventEmitter(), {
      Image: SharedObject,
      prefetch: async () => true,
      ViewPrototypes: {},
    }),
  ),
  ExpoLinearGradient: nativeModule('ExpoLinearGradient', { ViewPrototypes: {} }),
};
