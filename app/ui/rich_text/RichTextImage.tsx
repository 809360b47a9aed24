import { Image } from 'expo-image';
import { useState } from 'react';
import { ImageBox } from '#/ui/images/ImageBox';

type Size = { width: number; height: number };

// A picture that was shown once takes its room at once.
const knownSizes = new Map<string, Size>();
const likelySize: Size = { width: 3000, height: 2000 };

type Props = {
  address: string;
  description?: string;
  /** What the writer made of it. */
  width?: number;
  height?: number;
  /** How wide it can be at most. */
  room: number;
};

/** A picture within the text, in its own proportions. */
export function RichTextImage({ address, description, width, height, room }: Props) {
  const [own, setOwn] = useState(() => knownSizes.get(address));
  const [failed, setFailed] = useState(false);
  const size = own ?? likelySize;
  const shownWidth = Math.min(width ?? (height ? (height * size.width) / size.height : size.width), room);
  const shownHeight =
    width && height ? (height * shownWidth) / width : (shownWidth * size.height) / size.width;
  return (
    <ImageBox.Box
      width={shownWidth}
      height={failed ? 64 : shownHeight}
      loading={!own}
      failed={failed}
      renderImage={(style) => (
        <Image
          source={address}
          cachePolicy="disk"
          accessibilityLabel={description ?? ''}
          style={style}
          onLoad={({ source }) => {
            knownSizes.set(address, source);
            setOwn(source);
          }}
          onError={() => setFailed(true)}
        />
      )}
    />
  );
}
