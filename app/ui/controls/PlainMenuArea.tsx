import type { ReactNode, Ref } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';
import type { Measurable } from '#/ui/controls/PlainButton';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';

export type PlainMenuAreaProps = {
  children?: ReactNode;
  /** A long press, or what stands for it without a finger. Buttons inside keep their own. */
  onMenu: () => void;
  /** Whether a screen reader takes it as one element. It then hides its buttons and pictures. */
  accessible: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<Measurable>;
};

/** What opens a menu and does nothing else, for lists that show hundreds of them. */
export function PlainMenuArea({ onMenu, ref, ...props }: PlainMenuAreaProps) {
  return <Pressable {...props} {...menuOnLongPress(onMenu)} ref={ref as Ref<View>} />;
}
