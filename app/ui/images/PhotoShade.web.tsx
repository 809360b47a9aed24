import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import type { PhotoShadeProps } from '#/ui/images/PhotoShade';
import { PlainView } from '#/ui/theme/PlainView';

/** A bare element: `LinearGradient` measures itself and renders again, in each tile of a grid. */
export function PhotoShade({ colors, style, children }: PhotoShadeProps) {
  const shade = useMemo(
    () => [style, { backgroundImage: `linear-gradient(${colors.join()})` } as ViewStyle],
    [colors, style],
  );
  return <PlainView style={shade}>{children}</PlainView>;
}
