import type { IdenticonPictureProps } from '#/ui/images/IdenticonPicture';
import { PlainView } from '#/ui/theme/PlainView';

/** Bare elements: lists show one in each row. */
export function IdenticonPicture({ size, shapes, opacity, style }: IdenticonPictureProps) {
  return (
    <PlainView style={[{ position: 'relative' }, style]}>
      <svg width={size} height={size} fillOpacity={opacity} aria-hidden="true">
        {shapes.map(({ radius, ...shape }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: another name reuses the shapes
          <rect key={index} width={size} height={size} rx={radius} {...shape} />
        ))}
      </svg>
    </PlainView>
  );
}
