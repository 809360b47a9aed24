import { StyleSheet } from 'react-native';
import type { IdenticonPictureProps } from '#/ui/images/IdenticonPicture';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

/** One bare element: lists show one in each row. */
export function IdenticonPicture({ size, borderRadius, picture, style }: IdenticonPictureProps) {
  // Flattened, the caller's style is no class, which the frame would win over.
  const { className, style: own } = toDomStyle(styles.picture, style && StyleSheet.flatten(style));
  return (
    <svg
      className={className}
      style={{ width: size, height: size, borderRadius, background: picture.background, ...own }}
      fillOpacity={picture.opacity}
      aria-hidden="true"
    >
      {picture.shapes.map(({ path, fill }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: another name reuses the shapes
        <path key={index} d={path} fill={fill} />
      ))}
    </svg>
  );
}

const styles = StyleSheet.create({ picture: { flexShrink: 0, overflow: 'hidden' } });
