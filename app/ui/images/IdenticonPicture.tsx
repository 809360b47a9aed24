import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export type IdenticonPictureProps = {
  size: number;
  borderRadius: number;
  background: string;
  shapes: { path: string; fill: string }[];
  opacity: number;
  style?: StyleProp<ViewStyle>;
};

/** Shapes over a background. */
export function IdenticonPicture({
  size,
  borderRadius,
  background,
  shapes,
  opacity,
  style,
}: IdenticonPictureProps) {
  const frame: ViewStyle = {
    width: size,
    height: size,
    backgroundColor: background,
    borderRadius,
    overflow: 'hidden',
  };
  return (
    <View style={[frame, style]}>
      <Svg width={size} height={size}>
        {shapes.map(({ path, fill }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: another name reuses the shapes
          <Path key={index} d={path} fill={fill} fillOpacity={opacity} />
        ))}
      </Svg>
    </View>
  );
}
