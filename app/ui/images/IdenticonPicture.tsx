/*
 * Paints a finished set of paths over a background colour, in a square frame with rounded corners.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export type Picture = { background: string; shapes: { path: string; fill: string }[]; opacity: number };

export type IdenticonPictureProps = {
  size: number;
  borderRadius: number;
  picture: Picture;
  /** Wins over the picture's own frame. */
  style?: StyleProp<ViewStyle>;
};

/** Shapes over a background. */
export function IdenticonPicture({ size, borderRadius, picture, style }: IdenticonPictureProps) {
  // The Svg is square, so without the clipping its shapes would run over the rounded corners.
  const frame: ViewStyle = {
    width: size,
    height: size,
    backgroundColor: picture.background,
    borderRadius,
    overflow: 'hidden',
  };
  // With no viewBox, paths count in layout units: shapes made for 40 don't grow with a `size` of
  // 80.
  return (
    <View style={[frame, style]}>
      <Svg width={size} height={size}>
        {picture.shapes.map(({ path, fill }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: another name reuses the shapes
          <Path key={index} d={path} fill={fill} fillOpacity={picture.opacity} />
        ))}
      </Svg>
    </View>
  );
}
