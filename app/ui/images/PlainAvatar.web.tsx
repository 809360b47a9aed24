import { useEffect, useMemo, useState } from 'react';
import { useShownUrl } from '#/platform/useShownUrl';
import { IdenticonPicture } from '#/ui/images/IdenticonPicture';
import { Nork__UI_Identicon } from '#/ui/images/Nork__UI_Identicon';
import type { PlainAvatarProps } from '#/ui/images/PlainAvatar';

/** Nothing tells whether a background could be loaded. */
function useHasFailed(url: string | undefined): boolean {
  const [failedUrl, setFailedUrl] = useState<string>();
  useEffect(() => {
    if (!url) return undefined;
    const probe = new Image();
    probe.onerror = () => setFailedUrl(url);
    probe.src = url;
    return () => {
      probe.onerror = null;
      // A reused view may come back to this photo once the connection is there again.
      setFailedUrl(undefined);
    };
  }, [url]);
  return url !== undefined && url === failedUrl;
}

/**
 * One bare element for a photo and for an identicon, so that a reused row only changes its look. The photo is the
 * background: an `<img>` with round corners is a layer to paint.
 */
export function PlainAvatar({ imageUrl, name, size, borderRadius = size / 2 }: PlainAvatarProps) {
  const url = useShownUrl(imageUrl ?? '');
  const photo = useHasFailed(url) ? undefined : url;
  const picture = useMemo(
    () =>
      photo
        ? // The grey shows until the photo is loaded.
          {
            background: `rgba(128, 128, 128, 0.2) url(${JSON.stringify(photo)}) center / cover`,
            shapes: [],
            opacity: 1,
          }
        : Nork__UI_Identicon.design(name, size),
    [photo, name, size],
  );
  return <IdenticonPicture size={size} borderRadius={borderRadius} picture={picture} />;
}
