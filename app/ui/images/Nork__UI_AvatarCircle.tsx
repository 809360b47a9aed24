/*
 * Draws a round avatar: the photo when there is an address, with the name's identicon as
 * placeholder and fallback, or the identicon alone when `imageUrl` is missing, null or empty.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Nork__UI_Identicon } from '#/ui/images/Nork__UI_Identicon';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';
import { splitStyle } from '#/ui/theme/splitStyle';

type Props = { imageUrl?: string | null; size: number; name?: string; style?: StyleProp<ViewStyle> };

export function Nork__UI_AvatarCircle({ imageUrl, size, name = 'Norvik', style }: Props) {
  const radius = size / 2;
  const draw = (containerStyle: StyleProp<ViewStyle>) => (
    <Nork__UI_Identicon seed={name} size={size} borderRadius={radius} containerStyle={containerStyle} />
  );
  if (!imageUrl) return draw(style);
  // The image takes the whole `style` itself, so the identicon inside it gets only the inner part.
  const identicon = draw(splitStyle(style).inner);
  return (
    <Nork__UI_ProgressiveFastImage
      sourceUrl={imageUrl}
      style={style}
      width={size}
      height={size}
      radius={radius}
      placeholder={identicon}
      fallbackImage={identicon}
    />
  );
}
