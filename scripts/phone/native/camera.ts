/*
 * Gives the application pictures and documents out of the device's plain data. The pickers go
 * through `inFront`, so the application is in the background while `pick` copies the chosen files
 * to the cache and describes them. The camera's view copies `device.view` without leaving the
 * front. The manipulator remembers a size, works out the result's dimensions in `renderAsync` and
 * writes a file only in `saveAsync`.
 */
import { device, inFront } from './device';
import { SharedObject } from './events';
import { copyToCache, home, pathOf } from './files';
import { nativeModule } from './nativeModule';
import { outside } from './outside';
import { expoPermission, requestExpoPermission } from './permissions';

const permission = {
  getCameraPermissionsAsync: async () => expoPermission('CAMERA'),
  requestCameraPermissionsAsync: () => requestExpoPermission('CAMERA'),
};

/**
 * The order of the spreads matters: what the test gave for a file wins over what was worked out
 * for it, except `uri`, which comes last and always points to the copy.
 */
async function pick(folder: string) {
  const assets = await Promise.all(
    device.picked.map(async (file) => {
      const name = file.name ?? file.uri.split('/').at(-1)!;
      // Goes by the file's ending, in either case. Anything else counts as a PDF unless it brings
      // its own `mimeType`, and its dimensions aren't measured.
      const isPicture = /\.(jpe?g|png)$/i.test(file.uri);
      const size = isPicture ? await outside.sizeOf(pathOf(file.uri)) : undefined;
      return {
        name,
        fileName: name,
        size: outside.files.size(pathOf(file.uri)),
        fileSize: outside.files.size(pathOf(file.uri)),
        mimeType: isPicture ? (/png$/i.test(file.uri) ? 'image/png' : 'image/jpeg') : 'application/pdf',
        type: 'image',
        ...(size && { width: size.width, height: size.height }),
        ...file,
        uri: copyToCache(file.uri, folder),
      };
    }),
  );
  // With nothing picked it looks as if the person had backed out: `canceled` is true and `assets`
  // is null, not an empty list.
  return { canceled: assets.length === 0, assets: assets.length > 0 ? assets : null };
}

/** The methods of the camera's view, on which Expo calls them. */
const cameraView = {
  async takePicture() {
    const { width, height } = await outside.sizeOf(pathOf(device.view));
    return { uri: copyToCache(device.view, 'Camera'), width, height };
  },
  async pausePreview() {},
  async resumePreview() {},
};

/** Works on a picture step by step; only the size of the result is followed. */
class ManipulatorContext extends SharedObject {
  /**
   * A later `resize` replaces the earlier one; they don't add up.
   */
  private size: { width?: number | null; height?: number | null } = {};
  constructor(private source: string) {
    super();
  }
  resize(size: { width?: number | null; height?: number | null }) {
    this.size = size;
    // Returned so that calls can be chained.
    return this;
  }
  async renderAsync() {
    const { source, size } = this;
    const real = await outside.sizeOf(pathOf(source));
    const ratio = real.width / real.height;
    // A missing side follows from the picture's ratio, and null counts as missing. From 4000 by
    // 3000, a width of 1000 gives 1000 by 750, and a height of 600 gives 800 by 600. With neither
    // the picture keeps its size, and with both the ratio is ignored.
    const width = Math.round(size.width ?? (size.height ? size.height * ratio : real.width));
    const height = Math.round(size.height ?? width / ratio);
    return Object.assign(new SharedObject(), {
      width,
      height,
      // Starts from the source file, under a new random name each time, so saving twice gives two
      // files. Any format but "png" ends in jpg.
      async saveAsync({ format }: { format?: string }) {
        const name = `${Math.random().toString(36).slice(2)}.${format === 'png' ? 'png' : 'jpg'}`;
        const uri = `${home}cache/ImageManipulator/${name}`;
        outside.files.makeFolder(pathOf(`${home}cache/ImageManipulator`));
        await outside.resize(pathOf(source), pathOf(uri), width, height);
        return { uri, width, height };
      },
    });
  }
}

export const cameraModules = {
  ExpoCamera: nativeModule(
    'ExpoCamera',
    {
      ...permission,
      isModernBarcodeScannerAvailable: true,
      toggleRecordingAsyncAvailable: true,
      Picture: SharedObject,
      ViewPrototypes: { ExpoCamera: cameraView },
    },
    // Of older versions.
    ['Type', 'FlashMode'],
  ),
  ExponentImagePicker: nativeModule('ExponentImagePicker', {
    ...permission,
    launchImageLibraryAsync: () => inFront(() => pick('ImagePicker')),
    async launchCameraAsync() {
      // Without a camera the call rejects with a code that the application can check, and it never
      // goes to the background.
      if (device.hasCamera) return inFront(() => pick('ImagePicker'));
      const message = "Activity for 'android.media.action.IMAGE_CAPTURE' not found";
      throw Object.assign(new Error(message), { code: 'ERR_MISSING_ACTIVITY' });
    },
    getPendingResultAsync: async () => null,
  }),
  ExpoDocumentPicker: nativeModule('ExpoDocumentPicker', {
    getDocumentAsync: () => inFront(() => pick('DocumentPicker')),
  }),
  ExpoImageManipulator: nativeModule('ExpoImageManipulator', {
    Context: ManipulatorContext,
    Image: SharedObject,
    manipulate: (source: string) => new ManipulatorContext(source),
  }),
};
