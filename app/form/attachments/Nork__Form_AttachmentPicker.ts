import type { ReactNode } from 'react';
import { DocumentPicker } from '#/form/attachments/DocumentPicker';
import { ImagePicker } from '#/form/attachments/ImagePicker';
import type { PickedDocument } from '#/platform/documents';
import type { MediaType, PickedMedia } from '#/platform/photos';

/** A photo or video that the person chose, before it is sent anywhere. */
export type PickedImage = PickedMedia;

const PickedImage = {
  fromPickedMedia: ({ path, size, mime, width, height, duration, data }: PickedMedia): PickedImage => ({
    path,
    size,
    mime,
    width,
    height,
    duration,
    data,
  }),
};

type Props<Picked> = {
  onPicked: (picked: Picked) => void;
  onError?: (error: unknown) => void;
  /** Draws what is pressed. */
  render: (open: () => void) => ReactNode;
};
type ImageProps<Picked> = Props<Picked> & { mediaType?: MediaType };

const nothing = () => {};

/** Hands over one photo, cut to a square. */
function SingleImagePicker({ mediaType, onPicked, onError = nothing, render }: ImageProps<PickedImage>) {
  const pick = ImagePicker.useSingleImagePicker();
  return render(() => {
    pick(mediaType).then((media) => onPicked(PickedImage.fromPickedMedia(media)), onError);
  });
}

/** Hands over several photos, or videos as well, as they are. */
function MultipleImagesPicker({
  mediaType,
  onPicked,
  onError = nothing,
  render,
}: ImageProps<readonly PickedImage[]>) {
  const pick = ImagePicker.useMultipleImagesPicker();
  return render(() => {
    pick(mediaType).then((media) => onPicked(media.map(PickedImage.fromPickedMedia)), onError);
  });
}

function reportUnlessCancelled(onError: (error: unknown) => void) {
  return (error: unknown) => {
    if (!DocumentPicker.isCancel(error)) onError(error);
  };
}

function SingleDocumentPicker({ onPicked, onError = nothing, render }: Props<PickedDocument>) {
  return render(() => {
    DocumentPicker.pickSingle().then(([document]) => {
      if (document) onPicked(document);
      else onError(new Error('The picker gave no document.'));
    }, reportUnlessCancelled(onError));
  });
}

function MultipleDocumentsPicker({ onPicked, onError = nothing, render }: Props<readonly PickedDocument[]>) {
  return render(() => {
    DocumentPicker.pickMultiple().then(onPicked, reportUnlessCancelled(onError));
  });
}

/** Let the person choose files of this device. They draw nothing themselves. */
export const Nork__Form_AttachmentPicker = {
  PickedImage,
  SingleImagePicker,
  MultipleImagesPicker,
  SingleDocumentPicker,
  MultipleDocumentsPicker,
};
