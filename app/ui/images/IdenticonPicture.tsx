import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Rect } from 'react-native-svg';

export type IdenticonPictureProps = {
  size: number;
  shapes: { transform: string; radius: number; fill: string }[];
  opacity: number;
  style: StyleProp<ViewStyle>;
};

/** Rounded squares, each as large as the picture, over the background that the style names. */
export function IdenticonPicture({ size, shapes, opacity, style }: IdenticonPictureProps) {
  return (
    <View style={style}>
      <Svg width={size} height={size}>
        {shapes.map(({ transform, radius, fill }, index) => (
          <Rect
            // biome-ignore lint/suspicious/noArrayIndexKey: another name reuses the shapes
            key={index}
            width={size}
            height={size}
            rx={radius}
            ry={radius}
            fill={fill}
            fillOpacity={opacity}
            transform={transform}
          />
        ))}
      </Svg>
    </View>
  );
}
