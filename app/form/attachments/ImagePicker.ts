import { type MediaType, type PickedMedia, photos } from '#/platform/photos';
import { GridMetrics } from '#/ui/theme/GridMetrics';

/** A single photo is cut to a square as wide as the screen. */
const defaultOptions = { width: GridMetrics.currentScreenWidth, height: GridMetrics.currentScreenWidth };

async function first(media: Promise<PickedMedia[]>): Promise<PickedMedia> {
  const [item] = await media;
  if (!item) throw new Error('The picker gave nothing.');
  return item;
}

const pickOne = (mediaType: MediaType = 'photo') =>
  first(photos.pick({ mediaType, cropSize: defaultOptions.width }));
const pickSeveral = (mediaType: MediaType = 'photo') => photos.pick({ mediaType, multiple: true });
const takeOne = () => first(photos.take({}));
const takeSeveral = () => photos.take({ multiple: true });

/** Each gives the function that opens the library or the camera. It fails when the person chooses nothing. */
export const ImagePicker = {
  defaultOptions,
  useSingleImagePicker: () => pickOne,
  useMultipleImagesPicker: () => pickSeveral,
  useSingleImageCamera: () => takeOne,
  useMultipleImagesCamera: () => takeSeveral,
};
