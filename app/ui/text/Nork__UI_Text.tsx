/*
 * Builds the application's text components, one for each step of the type ramp. `Make` and
 * `AnimatedMake` bind a style to a component when the module loads; on render that component hands
 * its props to the shared `StyledText` or `StyledAnimatedText`. These look up the named colour in
 * the theme and put three layers together: the ramp's style, the colour and the caller's style.
 * Plain texts with an `onPress` also get the props of a pressable text.
 */
import type { ComponentProps, ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { pressableText } from '#/ui/text/pressableText';
import { TypeRamp } from '#/ui/text/TypeRamp';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

/**
 * Merges into one plain object at load time, with later styles winning. Bold must therefore follow
 * the ramp's step, which sets a normal weight itself.
 */
const flatten = (...styles: TextStyle[]) => StyleSheet.flatten<TextStyle>(styles);
const title2Bold = flatten(TypeRamp.title2, TypeRamp.bold);

/**
 * `title2` is the bold one here, unlike the step of that name in `TypeRamp`; the ramp's own weight
 * is under `title2Regular`.
 */
const Styles = {
  bigTitle: flatten(TypeRamp.largeTitle, TypeRamp.bold),
  largeTitle: TypeRamp.largeTitle,
  title1: TypeRamp.title1,
  title2: title2Bold,
  title2Bold,
  title2SemiBold: flatten(TypeRamp.title2, TypeRamp.semibold),
  title2Regular: TypeRamp.title2,
  title3: TypeRamp.title3,
  headline: TypeRamp.headline,
  body: TypeRamp.body,
  callout: TypeRamp.callout,
  subhead: TypeRamp.subhead,
  footnote: TypeRamp.footnote,
  caption1: TypeRamp.caption1,
  caption2: TypeRamp.caption2,
} satisfies Record<string, TextStyle>;

/** Later entries win: the caller's own colour beats the named one. */
function deepMergeStyles<Style>(
  base: TextStyle,
  color: TextStyle,
  caller: Style | readonly Style[] | undefined,
) {
  // A caller's array is spread by one level and anything else becomes a single entry. An
  // `undefined` entry does no harm, as React Native skips it when it flattens the list.
  return [base, color, ...(Array.isArray(caller) ? caller : [caller])];
}

type OwnProps = {
  children?: ReactNode;
  color?: ThemeColor;
};

/**
 * A chosen few of the props of `Text`. Font scaling is not among them, as the components switch it
 * off.
 */
export type NorkTextProps = OwnProps &
  Pick<
    TextProps,
    | 'numberOfLines'
    | 'ellipsizeMode'
    | 'onPress'
    | 'accessibilityLabel'
    | 'accessibilityRole'
    | 'accessibilityLiveRegion'
    | 'selectable'
    | 'onLayout'
  > & { style?: StyleProp<TextStyle>; ref?: Ref<Text> };

type Base = { base: TextStyle };

/** The light theme's green and orange are too pale for letters, which take them darker. */
function useTextColor(name: ThemeColor): string {
  // Green and orange are adjusted against `gray6` of the current palette; any other name gives the
  // palette's colour unchanged.
  const palette = Theme.useColors();
  const color = Theme.getColor(name, palette);
  return name === 'green' || name === 'orange' ? ColorTools.readableOn(color, palette.gray6) : color;
}

/**
 * The order of the spreads matters: the caller's props come after those of `pressableText` and can
 * replace them, such as the accessibility role. `style` comes last and already contains the
 * caller's.
 */
function StyledText({ base, color = 'label', style, ...props }: NorkTextProps & Base) {
  const colorStyle = { color: useTextColor(color) };
  return (
    <Text
      allowFontScaling={false}
      {...(props.onPress ? pressableText(props.onPress) : undefined)}
      {...props}
      style={deepMergeStyles(base, colorStyle, style)}
    />
  );
}

/**
 * A factory, to be called once for each style outside of rendering. Called during a render it
 * would give a new component type each time, and React would mount the text anew. `base` follows
 * the spread, so props can't replace it.
 */
function Make({ style }: { style: TextStyle }) {
  return (props: NorkTextProps) => <StyledText {...props} base={style} />;
}

type AnimatedTextProps = OwnProps & {
  style?: ComponentProps<typeof Animated.Text>['style'];
  numberOfLines?: number;
  ellipsizeMode?: TextProps['ellipsizeMode'];
};

/**
 * The same layers on Reanimated's text, whose `style` also takes animated styles. It has no press
 * handling, and its props don't offer any.
 */
function StyledAnimatedText({ base, color = 'label', style, ...props }: AnimatedTextProps & Base) {
  const colorStyle = { color: useTextColor(color) };
  return (
    <Animated.Text allowFontScaling={false} {...props} style={deepMergeStyles(base, colorStyle, style)} />
  );
}

function AnimatedMake({ style }: { style: TextStyle }) {
  return (props: AnimatedTextProps) => <StyledAnimatedText {...props} base={style} />;
}

/**
 * Made once, so that `Title2` and `Title2Bold` are the same component.
 */
const Title2Bold = Make({ style: Styles.title2Bold });

export const Nork__UI_Text = {
  BigTitle: Make({ style: Styles.bigTitle }),
  LargeTitle: Make({ style: Styles.largeTitle }),
  Title1: Make({ style: Styles.title1 }),
  Title2: Title2Bold,
  Title2Bold,
  Title2SemiBold: Make({ style: Styles.title2SemiBold }),
  Title2Regular: Make({ style: Styles.title2Regular }),
  Title3: Make({ style: Styles.title3 }),
  Headline: Make({ style: Styles.headline }),
  Body: Make({ style: Styles.body }),
  Callout: Make({ style: Styles.callout }),
  SubHead: Make({ style: Styles.subhead }),
  Footnote: Make({ style: Styles.footnote }),
  Caption1: Make({ style: Styles.caption1 }),
  Caption2: Make({ style: Styles.caption2 }),
  AnimatedText: {
    Title3: AnimatedMake({ style: Styles.title3 }),
    Body: AnimatedMake({ style: Styles.body }),
  },
  Internal: { Styles, Make, AnimatedMake },
  deepMergeStyles,
};
