/*
 * Loads a remote image with React Native's own `Image` inside an `ImageBox`, which gets its
 * loading and failed flags from two remembered addresses.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { useShownUrl } from '#/platform/useShownUrl';
import { ImageBox, type ProgressiveImageProps } from '#/ui/images/ImageBox';

/** A remote image on the platform's own image view, drawn anew with everything around it. */
export function Nork__UI_ProgressiveImage({
  sourceUrl,
  resizeMode = 'cover',
  ...box
}: ProgressiveImageProps) {
  // Addresses are kept instead of flags, so a new `sourceUrl` counts as loading and not failed at
  // once, with nothing to reset.
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const [failedUrl, setFailedUrl] = useState<string>();
  const uri = useShownUrl(sourceUrl);
  return (
    <ImageBox.Box
      {...box}
      loading={loadedUrl !== sourceUrl}
      failed={failedUrl === sourceUrl}
      renderImage={(style) => (
        <Image
          source={{ uri, cache: 'force-cache', width: box.width, height: box.height }}
          resizeMode={resizeMode}
          style={style}
          onLoad={() => setLoadedUrl(sourceUrl)}
          onError={() => setFailedUrl(sourceUrl)}
        />
      )}
    />
  );
}
