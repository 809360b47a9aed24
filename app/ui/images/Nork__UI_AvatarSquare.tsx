/*
 * Draws an avatar with rounded corners. One identicon, made from the name, is the whole avatar
 * when there is no address, and otherwise the placeholder and fallback of the photo.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Nork__UI_Identicon } from '#/ui/images/Nork__UI_Identicon';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

type Props = {
  imageUrl?: string | null;
  size?: number;
  borderRadius?: number;
  name?: string;
  style?: StyleProp<ViewStyle>;
};

const Styles = {
  container: (borderRadius: number, palette: ThemePalette): ViewStyle => ({
    backgroundColor: palette.gray4,
    borderRadius,
  }),
};

function AvatarSquare({
  imageUrl,
  size = GridMetrics.columnSize,
  borderRadius = 8,
  name = 'Norvik',
  style,
}: Props) {
  // The hook stays above the early return, since React needs the same hooks on each render.
  const palette = Theme.useColors();
  const identicon = <Nork__UI_Identicon seed={name} size={size} borderRadius={borderRadius} />;
  if (!imageUrl) return identicon;
  // `style` comes after the container's own, so a caller can replace the grey background.
  return (
    <Nork__UI_ProgressiveFastImage
      sourceUrl={imageUrl}
      style={[Styles.container(borderRadius, palette), style]}
      width={size}
      height={size}
      radius={borderRadius}
      placeholder={identicon}
      fallbackImage={identicon}
    />
  );
}

export const Nork__UI_AvatarSquare = Object.assign(AvatarSquare, { Styles });
