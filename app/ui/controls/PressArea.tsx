/*
 * Wraps content in the touchable that suits the platform. The ripple comes first where Android
 * supports it, and only otherwise does `touchableType` choose between highlight and fade.
 * Handlers, `disabled` and accessibility properties travel in `touch` to whichever is rendered.
 */
import type { ReactNode } from 'react';
import {
  type AccessibilityProps,
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  TouchableHighlight,
  TouchableNativeFeedback,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';

export type PressAreaProps = AccessibilityProps & {
  children?: ReactNode;
  onPress: (event: GestureResponderEvent) => void;
  onLongPress: (event: GestureResponderEvent) => void;
  /**
   * Matters to the ripple only; the other two branches ignore it.
   */
  borderless: boolean;
  touchableType: 'opacity' | 'highlight';
  style?: StyleProp<ViewStyle>;
  /** Colour values. */
  pressColor: string;
  /**
   * Used by the highlight branch only.
   */
  underlayColor: string;
  disabled: boolean;
  hitSlop?: Insets;
  onLayout?: ViewProps['onLayout'];
  testID?: string;
};

const { isAndroid, touchableNativeFeedback } = SharedUtils.PlatformEx;

/** The platform's feedback to a finger: a ripple where there is one, else a fading or a highlighted content. */
export function PressArea({
  children,
  borderless,
  touchableType,
  style,
  pressColor,
  underlayColor,
  ...touch
}: PressAreaProps) {
  if (isAndroid && touchableNativeFeedback) {
    // `TouchableNativeFeedback` takes exactly one child and draws no box itself, so the inner
    // `View` carries the style and all the content.
    return (
      <TouchableNativeFeedback
        background={TouchableNativeFeedback.Ripple(pressColor, borderless)}
        useForeground={TouchableNativeFeedback.canUseNativeForeground()}
        delayPressIn={0}
        {...touch}
      >
        <View style={style}>{children}</View>
      </TouchableNativeFeedback>
    );
  }
  if (touchableType === 'highlight') {
    // `TouchableHighlight` also demands a single child; the inner `View` allows several or none.
    return (
      <TouchableHighlight underlayColor={underlayColor} style={style} {...touch}>
        <View>{children}</View>
      </TouchableHighlight>
    );
  }
  return (
    <TouchableOpacity activeOpacity={0.6} style={style} {...touch}>
      {children}
    </TouchableOpacity>
  );
}
