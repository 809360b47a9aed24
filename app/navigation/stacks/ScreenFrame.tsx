import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { NorkStyles } from '#/ui/theme/NorkStyles';

export type ScreenFrameProps = PropsWithChildren<{ name: string }>;

/** Around every screen. Tests know a screen by its route name. */
export function ScreenFrame({ name, children }: ScreenFrameProps) {
  return (
    <View testID={name} style={NorkStyles.flex}>
      {children}
    </View>
  );
}
