import { useState } from 'react';
import { useShownUrl } from '#/platform/useShownUrl';
import { Nork__UI_Identicon } from '#/ui/images/Nork__UI_Identicon';
import type { PlainAvatarProps } from '#/ui/images/PlainAvatar';

/** One bare element: the image view is four, each a layer to paint, and renders again when it has loaded. */
export function PlainAvatar({ imageUrl, name, size, borderRadius = size / 2 }: PlainAvatarProps) {
  const url = useShownUrl(imageUrl ?? '');
  const [failedUrl, setFailedUrl] = useState<string>();
  if (!url || url === failedUrl)
    return <Nork__UI_Identicon seed={name} size={size} borderRadius={borderRadius} />;
  return (
    <img
      src={url}
      alt=""
      width={size}
      height={size}
      draggable={false}
      style={{ ...picture, borderRadius }}
      onError={() => setFailedUrl(url)}
    />
  );
}

// The grey shows until the picture is loaded.
const picture = { objectFit: 'cover', flexShrink: 0, backgroundColor: 'rgba(128, 128, 128, 0.2)' } as const;
