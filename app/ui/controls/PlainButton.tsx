import type { ReactNode, Ref } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';

export type Measurable = Pick<View, 'measureInWindow'>;

type Props = {
  children?: ReactNode;
  label?: string;
  onPress: () => void;
  /** A long press, or what stands for it without a finger. Gets the pressed point in the window, if there is one. */
  onMenu?: (point: { x: number; y: number } | undefined) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The background while it is pressed. Without one it fades. */
  pressColor?: string;
  ref?: Ref<Measurable>;
};

/** A button that doesn't ask for the theme and has no ripple, for rows that show hundreds of them. */
export function PlainButton({ label, onMenu, style, pressColor, ref, ...props }: Props) {
  return (
    <Pressable
      {...props}
      {...(onMenu && menuOnLongPress(onMenu))}
      ref={ref as Ref<View>}
      role="button"
      aria-label={label}
      style={({ pressed }) => [
        style,
        pressed && (pressColor ? { backgroundColor: pressColor } : { opacity: 0.6 }),
      ]}
    />
  );
}
