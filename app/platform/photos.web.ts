/*
 * Gets media through a browser's file field and turns each file into a kept local file with its
 * measurements. Picking and taking share one path: a temporary field yields the files, then each
 * is read as it is or, when a crop size is given, cut to a square. Both branches lend the data a
 * blob address for only as long as it is needed. The files are worked on side by side, and one
 * that fails makes the whole choice fail.
 */
import { localFiles } from '#/platform/localFiles';
import { PickCancelled } from '#/platform/PickCancelled';
import type { MediaType, PhotoOptions, PhotosFacility, PickedMedia } from '#/platform/photos';

const accepted: Record<MediaType, string> = {
  photo: 'image/*',
  video: 'video/*',
  any: 'image/*,video/*',
};

function chooseFiles({ mediaType = 'photo', multiple = false }: PhotoOptions, capture?: string) {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept: accepted[mediaType], multiple });
  // Only a hint: a device with a camera may open it at once, while others show the usual file
  // dialog.
  if (capture) input.setAttribute('capture', capture);
  // Outside the document some browsers forget the field before the person has chosen.
  input.hidden = true;
  document.body.append(input);
  return new Promise<File[]>((resolve, reject) => {
    input.onchange = () => resolve([...(input.files ?? [])]);
    // Without this a closed dialog would leave the promise pending and the field in the document.
    input.oncancel = () => reject(new PickCancelled());
    input.click();
  }).finally(() => input.remove());
}

/** What the browser makes of a file before it can tell its size. */
async function load<Media extends HTMLElement>(
  media: Media,
  event: string,
  start: () => void,
): Promise<Media> {
  // Both listeners are in place before `start` sets the address, so neither outcome can be missed.
  await new Promise((resolve, reject) => {
    media.addEventListener(event, resolve, { once: true });
    media.addEventListener('error', () => reject(new Error('This file cannot be shown.')), { once: true });
    start();
  });
  return media;
}

async function withUrl<Result>(file: Blob, use: (url: string) => Promise<Result>): Promise<Result> {
  const url = URL.createObjectURL(file);
  try {
    // The `await` keeps the address alive until `use` has finished; returning the bare promise
    // would revoke it at once.
    return await use(url);
  } finally {
    URL.revokeObjectURL(url);
  }
}

const loadImage = (url: string) => {
  const image = new Image();
  return load(image, 'load', () => {
    image.src = url;
  });
};

const loadVideo = (url: string) => {
  const video = document.createElement('video');
  return load(video, 'loadedmetadata', () => {
    video.preload = 'metadata';
    video.src = url;
  });
};

/**
 * The name goes before the type: `Beach.JPEG` gives `jpeg`, and a file called `scan` of type
 * `image/svg+xml` gives `svg`.
 */
const extensionOf = (file: File) =>
  /\.(\w+)$/.exec(file.name)?.[1]?.toLowerCase() ?? file.type.split('/').at(-1)?.split('+')[0] ?? 'jpg';

async function readFile(file: File): Promise<PickedMedia> {
  return withUrl(file, async (url) => {
    const about = { path: await localFiles.keep(url, extensionOf(file)), size: file.size, mime: file.type };
    if (file.type.startsWith('video/')) {
      const { videoWidth, videoHeight, duration } = await loadVideo(url);
      // The element tells seconds and the result holds whole milliseconds: 2.5 becomes 2500.
      return { ...about, width: videoWidth, height: videoHeight, duration: Math.round(duration * 1000) };
    }
    const { naturalWidth, naturalHeight } = await loadImage(url);
    return { ...about, width: naturalWidth, height: naturalHeight };
  });
}

/** The square in the middle of the photo. */
async function cropFile(file: File, size: number): Promise<PickedMedia> {
  const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
  await withUrl(file, async (url) => {
    const image = await loadImage(url);
    const { naturalWidth, naturalHeight } = image;
    // A photo of 4000 by 3000 gives a side of 3000, a left edge of 500 and a top of 0, which is
    // then scaled to `size`.
    const side = Math.min(naturalWidth, naturalHeight);
    const left = (naturalWidth - side) / 2;
    const top = (naturalHeight - side) / 2;
    canvas.getContext('2d')?.drawImage(image, left, top, side, side, 0, 0, size, size);
  });
  // PNG stays PNG and everything else becomes JPEG, so type, extension and byte size below
  // describe the new blob and not the chosen file.
  const mime = file.type === 'image/png' ? 'image/png' : 'image/jpeg';
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, mime, 0.9));
  if (!blob) throw new Error('This photo cannot be cut.');
  const path = await withUrl(blob, (url) => localFiles.keep(url, mime === 'image/png' ? 'png' : 'jpg'));
  return { path, size: blob.size, mime, width: size, height: size };
}

async function choose(options: PhotoOptions, capture?: string) {
  const { cropSize } = options;
  const files = await chooseFiles(options, capture);
  return Promise.all(
    files.map((file) => (cropSize === undefined ? readFile(file) : cropFile(file, cropSize))),
  );
}

export const photos: PhotosFacility = {
  pick: (options) => choose(options),
  take: (options) => choose(options, 'environment'),
};
