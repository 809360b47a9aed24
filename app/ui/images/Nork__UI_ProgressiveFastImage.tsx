import { Image, type ImageContentFit } from 'expo-image';
import { memo, useState } from 'react';
import { buildSettings } from '#/platform/buildSettings';
import { useShownUrl } from '#/platform/useShownUrl';
import { ImageBox, type ProgressiveImageProps } from '#/ui/images/ImageBox';

const storageDomain = buildSettings.STORAGE_DOMAIN || 'files.norvik.example';

const contentFits: Record<NonNullable<ProgressiveImageProps['resizeMode']>, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
};

/** Our own storage signs a file's address anew each time, in what follows the "?". */
function isSameFile(a: string, b: string): boolean {
  const withoutSignature = (url: string) => url.split('?', 1)[0];
  const areOurs = a.includes(storageDomain) && b.includes(storageDomain);
  return areOurs ? withoutSignature(a) === withoutSignature(b) : a === b;
}

// What was shown once comes from the cache at once: a placeholder would only flicker.
const shownUrls = new Set<string>();

type PictureProps = ProgressiveImageProps & { failed: boolean; onEnd: (failed: boolean) => void };

const Picture = memo(function Picture({
  sourceUrl,
  resizeMode = 'cover',
  failed,
  onEnd,
  ...box
}: PictureProps) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const url = useShownUrl(sourceUrl);
  return (
    <ImageBox.Box
      {...box}
      failed={failed}
      loading={loadedUrl !== sourceUrl && !shownUrls.has(sourceUrl)}
      renderImage={(style) => (
        <Image
          source={url}
          // Decorative: the name stands beside an avatar, and a photo's button has the label.
          accessibilityLabel=""
          cachePolicy="disk"
          contentFit={contentFits[resizeMode]}
          style={style}
          onLoad={() => {
            shownUrls.add(sourceUrl);
            setLoadedUrl(sourceUrl);
            onEnd(false);
          }}
          onError={() => {
            shownUrls.delete(sourceUrl);
            onEnd(true);
          }}
        />
      )}
    />
  );
});

/**
 * A remote image that is kept on the device. It is drawn anew only for another file; one that could not be loaded is
 * tried again at any new address.
 */
function ProgressiveFastImage(props: ProgressiveImageProps) {
  const [shown, setShown] = useState(props);
  const [failed, setFailed] = useState(false);

  const isNew = failed ? props.sourceUrl !== shown.sourceUrl : !isSameFile(props.sourceUrl, shown.sourceUrl);
  if (isNew) {
    setShown(props);
    setFailed(false);
  }
  return <Picture {...shown} failed={failed} onEnd={setFailed} />;
}

export const Nork__UI_ProgressiveFastImage = Object.assign(ProgressiveFastImage, {
  ImageSkeleton: ImageBox.Skeleton,
  Styles: ImageBox.Styles,
});
