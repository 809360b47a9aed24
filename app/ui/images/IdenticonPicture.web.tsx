import { StyleSheet } from 'react-native';
import type { IdenticonPictureProps } from '#/ui/images/IdenticonPicture';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

/** One bare element: lists show one in each row. */
export function IdenticonPicture({
  size,
  borderRadius,
  background,
  shapes,
  opacity,
  style,
}: IdenticonPictureProps) {
  const { className, style: own } = toDomStyle(styles.picture, style);
  return (
    <svg
      className={className}
      style={{ ...own, width: size, height: size, borderRadius, background }}
      fillOpacity={opacity}
      aria-hidden="true"
    >
      {shapes.map(({ path, fill }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: another name reuses the shapes
        <path key={index} d={path} fill={fill} />
      ))}
    </svg>
  );
}

const styles = StyleSheet.create({ picture: { flexShrink: 0, overflow: 'hidden' } });
