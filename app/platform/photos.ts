import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { PickCancelled } from '#/platform/PickCancelled';

/** "any" stands for photos and videos. */
export type MediaType = 'photo' | 'video' | 'any';

export type PickedMedia = {
  /** An address on this device, without "http" and with the file's extension. It outlasts a restart. */
  path: string;
  /** In bytes. */
  size: number;
  mime: string;
  width: number;
  height: number;
  /** Of a video, in milliseconds. */
  duration?: number;
  data?: string;
};

export type PhotoOptions = {
  mediaType?: MediaType;
  multiple?: boolean;
  /** Lets the person cut out a square, which gets this width. */
  cropSize?: number;
};

export type PhotosFacility = {
  /** Opens the photo library. Fails with `PickCancelled` when the person chooses nothing. */
  pick: (options: PhotoOptions) => Promise<PickedMedia[]>;
  /** Opens the camera instead, or gives the photo that the system has kept for an application it had ended. */
  take: (options: PhotoOptions) => Promise<PickedMedia[]>;
};

const mediaTypes = { photo: 'images', video: 'videos', any: ['images', 'videos'] } as const;

const toNative = ({ mediaType = 'photo', multiple = false, cropSize }: PhotoOptions): ImagePickerOptions => {
  const types = mediaTypes[mediaType];
  return {
    mediaTypes: typeof types === 'string' ? types : [...types],
    allowsMultipleSelection: multiple,
    orderedSelection: multiple,
    allowsEditing: cropSize !== undefined,
    aspect: [1, 1],
    quality: 1,
  };
};

/** The square in its final size. A small photo grows, too. */
async function resize(asset: ImagePickerAsset, size: number): Promise<PickedMedia> {
  const image = await ImageManipulator.manipulate(asset.uri)
    .resize({ width: size, height: size })
    .renderAsync();
  const isPng = asset.mimeType === 'image/png';
  const { uri, width, height } = await image.saveAsync({
    compress: 0.9,
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
  });
  const mime = isPng ? 'image/png' : 'image/jpeg';
  return { path: uri, size: new File(uri).size, mime, width, height };
}

function toMedia({ uri, fileSize, mimeType, type, width, height, duration }: ImagePickerAsset): PickedMedia {
  return {
    path: uri,
    size: fileSize ?? new File(uri).size,
    mime: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
    width,
    height,
    duration: duration ?? undefined,
  };
}

async function read({ canceled, assets }: ImagePickerResult, { cropSize }: PhotoOptions) {
  if (canceled || assets.length === 0) throw new PickCancelled();
  // The picker has put its own copies aside, which the phone clears away when it needs the room.
  if (cropSize === undefined) return assets.map(toMedia);
  return Promise.all(assets.map((asset) => resize(asset, cropSize)));
}

/**
 * To make room for the camera, the system may end the application. The photo then waits for the one that starts after it,
 * where somebody who wants to take it once more gets it.
 */
async function takeKept(): Promise<ImagePickerResult | undefined> {
  const kept = await getPendingResultAsync();
  return kept && 'assets' in kept && !kept.canceled ? kept : undefined;
}

export const photos: PhotosFacility = {
  pick: async (options) => read(await launchImageLibraryAsync(toNative(options)), options),
  async take(options) {
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw new Error('The camera may not be used.');
    return read((await takeKept()) ?? (await launchCameraAsync(toNative(options))), options);
  },
};
