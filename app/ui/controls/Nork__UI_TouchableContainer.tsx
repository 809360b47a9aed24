import type { ReactNode } from 'react';
import type {
  AccessibilityProps,
  GestureResponderEvent,
  Insets,
  StyleProp,
  ViewProps,
  ViewStyle,
} from 'react-native';
import { PressArea } from '#/ui/controls/PressArea';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

export type PressHandler = (event: GestureResponderEvent) => void;

export type TouchableContainerProps = AccessibilityProps & {
  children?: ReactNode;
  onPress: PressHandler;
  onLongPress?: PressHandler;
  /** The ripple may spread beyond the bounds. */
  borderless?: boolean;
  /** Feedback where the platform has no ripple. */
  touchableType?: 'opacity' | 'highlight';
  style?: StyleProp<ViewStyle>;
  pressColor?: ThemeColor;
  underlayColor?: ThemeColor;
  disabled?: boolean;
  hitSlop?: Insets;
  onLayout?: ViewProps['onLayout'];
  /** -1 keeps it from the keyboard's Tab key. */
  tabIndex?: 0 | -1;
  testID?: string;
};

const nothing = () => {};

/** Lets the feedback show before the handler, which may be slow, takes the thread. */
function onNextFrame(handler: PressHandler): PressHandler {
  return (event) => {
    requestAnimationFrame(() => handler(event));
  };
}

/** The one pressable wrapper of the application. Content without a text needs an `accessibilityLabel`. */
export function Nork__UI_TouchableContainer({
  onPress,
  onLongPress = nothing,
  borderless = false,
  touchableType = 'opacity',
  pressColor = 'systemFill',
  underlayColor = 'separator',
  disabled = false,
  ...props
}: TouchableContainerProps) {
  const pressColorValue = Theme.useColor(pressColor);
  const underlayColorValue = Theme.useColor(underlayColor);
  return (
    <PressArea
      accessibilityRole="button"
      {...props}
      onPress={onNextFrame(onPress)}
      onLongPress={onNextFrame(onLongPress)}
      borderless={borderless}
      touchableType={touchableType}
      pressColor={pressColorValue}
      underlayColor={underlayColorValue}
      disabled={disabled}
    />
  );
}
