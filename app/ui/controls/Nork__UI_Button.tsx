/*
 * Builds the app's buttons in layers on one base, which handles loading, disabling and the
 * accessibility state. Round, rectangular and text buttons add a shape and a hit area to the base,
 * and the named ones add an icon or a translated label to those. Props are handed down by
 * spreading, so their order decides who wins: what stands before the spread is a default, what
 * stands after it is fixed. The caller's `style` comes last in its list and so overrides the
 * built-in looks.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type PlainTextKey, t } from '#/i18n/I18n';
import {
  Nork__UI_TouchableContainer,
  type PressHandler,
  type TouchableContainerProps,
} from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

const { Headline, Body } = Nork__UI_Text;

/** The least size of what a finger should hit. */
const buttonSize = 44;

/**
 * Takes the place of the handler while a button is loading.
 */
const nothing = () => {};

type BaseButtonProps = {
  children?: ReactNode;
  onPress: PressHandler;
  style?: StyleProp<ViewStyle>;
  pressColor?: ThemeColor;
  borderless?: boolean;
  /** A colour value, not a name. */
  loadingColor?: string;
  /**
   * Blocks presses like `disabled`, but also shows the spinner and reports the button as busy.
   */
  loading?: boolean;
  disabled?: boolean;
} & Pick<
  TouchableContainerProps,
  'hitSlop' | 'onLayout' | 'testID' | 'accessibilityLabel' | 'accessibilityState'
>;

/**
 * Loading disables the container and swaps the handler as well. The caller's accessibility state
 * is kept except for `disabled` and `busy`, which are always set here, so they can't contradict
 * how the button behaves.
 */
function BaseButton({
  children,
  onPress,
  style,
  borderless = false,
  loadingColor = Theme.privateColors.indigo,
  loading = false,
  disabled = false,
  accessibilityState,
  ...props
}: BaseButtonProps) {
  return (
    <Nork__UI_TouchableContainer
      {...props}
      onPress={loading ? nothing : onPress}
      borderless={borderless}
      style={[NorkStyles.center, style]}
      disabled={disabled || loading}
      accessibilityState={{ ...accessibilityState, disabled: disabled || loading, busy: loading }}
    >
      {loading ? (
        <Loading color={loadingColor} style={style}>
          {children}
        </Loading>
      ) : (
        children
      )}
    </Nork__UI_TouchableContainer>
  );
}

type LoadingProps = { children?: ReactNode; color: string; style?: StyleProp<ViewStyle> };

/** The spinner stands in the room of the content, so that the button keeps its size and its name. */
function Loading({ children, color, style }: LoadingProps) {
  // The content gets a wrapper of its own while loading, so it needs the button's direction again.
  // Without it, the icon and text of a row would be stacked and the button could change its size.
  // Flattening a missing style gives undefined, hence the fallback.
  const { flexDirection } = StyleSheet.flatten(style) ?? {};
  return (
    <>
      <View style={[NorkStyles.center, styles.invisible, { flexDirection }]}>{children}</View>
      <View aria-hidden style={[StyleSheet.absoluteFill, NorkStyles.center]}>
        <Nork__UI_LoadingSpinner color={color} />
      </View>
    </>
  );
}

const allSides = (distance: number) => ({ left: distance, right: distance, top: distance, bottom: distance });

type RoundButtonProps = Omit<BaseButtonProps, 'borderless' | 'disabled' | 'hitSlop'> & { size: number };

/**
 * The hit area grows evenly up to `buttonSize`: a button of 30 gets (44 - 30) / 2 = 7 on each
 * side. The radius of half the size makes the circle, unless `style` changes it.
 */
function RoundButton({ size, style, ...props }: RoundButtonProps) {
  return (
    <BaseButton
      {...props}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
      borderless
      hitSlop={allSides((buttonSize - size) / 2)}
    />
  );
}

type RectButtonProps = Omit<BaseButtonProps, 'borderless' | 'hitSlop'> & {
  /** Its shape also clips the press feedback. */
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The outer view is there just for the clipping, so without a `containerStyle` the button is
 * returned bare. `clipping` comes last and holds against an `overflow` in the given style.
 */
function RectButton({ containerStyle, ...props }: RectButtonProps) {
  const button = <BaseButton {...props} />;
  return containerStyle ? <View style={[containerStyle, styles.clipping]}>{button}</View> : button;
}

type TextButtonProps = Omit<BaseButtonProps, 'disabled' | 'hitSlop' | 'onLayout'>;

/** On each side of a text or icon of this size, so that a finger has enough to hit. */
const slopFor = (size: number) => Math.max(8, Math.ceil((buttonSize - size) / 2));

/**
 * The size of a text isn't known until it is laid out, so both distances start at the minimum of 8
 * and are set by `onLayout`. The hit slop doesn't alter the layout, so measuring doesn't set off
 * another round.
 */
function TextButton({ borderless = true, ...props }: TextButtonProps) {
  const [across, setAcross] = useState(8);
  const [along, setAlong] = useState(8);
  return (
    <BaseButton
      {...props}
      borderless={borderless}
      hitSlop={{ left: along, right: along, top: across, bottom: across }}
      onLayout={({ nativeEvent: { layout } }) => {
        // A text 60 wide and 22 high gets 8 on the left and right, since it is wide enough, and 11
        // above and below, which makes 44.
        setAlong(slopFor(layout.width));
        setAcross(slopFor(layout.height));
      }}
    />
  );
}

type IconButtonProps = Pick<RoundButtonProps, 'onPress' | 'style' | 'testID' | 'accessibilityLabel'>;

/**
 * A `dotColor` of `transparent` leaves the dots out altogether, while the button keeps its size,
 * its background and its label. The label stands before the spread, so a caller can name the
 * button more precisely; the size stands after it and is fixed.
 */
function MoreButton({ style, dotColor, ...props }: IconButtonProps & { dotColor?: string }) {
  const { gray6, indigo } = Theme.useColors();
  const dot = <Dot color={dotColor ?? indigo} />;
  return (
    <RoundButton
      accessibilityLabel={t('accessibility.more_options')}
      {...props}
      size={30}
      style={[{ backgroundColor: gray6 }, style]}
    >
      {dotColor !== 'transparent' && (
        <View style={NorkStyles.row}>
          {dot}
          {dot}
          {dot}
        </View>
      )}
    </RoundButton>
  );
}

function Dot({ color }: { color: string }) {
  return <View style={[styles.dot, { backgroundColor: color }]} />;
}

function PlusButton({ style, ...props }: IconButtonProps) {
  const { gray6 } = Theme.useColors();
  return (
    <RoundButton
      accessibilityLabel={t('add')}
      {...props}
      size={30}
      style={[{ backgroundColor: gray6 }, style]}
    >
      <Nork__UI_Icon.PlusIcon width={24} height={24} fill="none" stroke="indigo" />
    </RoundButton>
  );
}

/**
 * The two colours are of different kinds: `iconColor` is a name from the theme, `backgroundColor`
 * goes into the style as it is. The default background is therefore the same in every theme.
 */
type CloseIconButtonProps = IconButtonProps & {
  iconColor?: ThemeColor;
  /** A colour value, not a name. */
  backgroundColor?: string;
};

function CloseIconButton({
  iconColor = 'white',
  backgroundColor = 'rgba(88, 86, 214, 0.1)',
  style,
  ...props
}: CloseIconButtonProps) {
  return (
    <RoundButton
      accessibilityLabel={t('close')}
      {...props}
      size={30}
      style={[{ backgroundColor }, NorkStyles.center, style]}
    >
      <Nork__UI_Icon.XIcon width={12} height={12} fill={iconColor} stroke="none" />
    </RoundButton>
  );
}

type LabelButtonProps = Pick<TextButtonProps, 'onPress' | 'loading' | 'loadingColor' | 'style' | 'testID'> & {
  color?: ThemeColor;
};

/**
 * `Text` is the component that draws the label, which is how the buttons below choose between
 * `Headline` and `Body`.
 */
type LabelProps = LabelButtonProps & { text: string; Text: typeof Body };

/**
 * The minimum width keeps a very short word at 44 or more, before `TextButton` adds its slop
 * around it.
 */
function LabelButton({ text, Text, color = 'indigo', style, ...props }: LabelProps) {
  return (
    <TextButton {...props} style={[styles.label, style]}>
      <Text color={color}>{text}</Text>
    </TextButton>
  );
}

/**
 * `satisfies` checks that each value is a translation key and still keeps the exact names on the
 * left, from which `buttonType` takes its allowed values. A new entry here is a new `buttonType`
 * at once.
 */
const doneTexts = {
  default: 'done',
  edit: 'edit',
  save: 'save',
  create: 'create',
  add: 'add',
  upload: 'upload',
  submit: 'submit',
  invite: 'invite',
  cancel: 'cancel',
} satisfies Record<string, PlainTextKey>;

type DoneButtonProps = LabelButtonProps & { buttonType?: keyof typeof doneTexts; buttonText?: string };

/**
 * A given `buttonText` wins over `buttonType`, and is shown as it is, without translation.
 */
function DoneButton({ buttonType = 'default', buttonText, ...props }: DoneButtonProps) {
  return <LabelButton {...props} Text={Headline} text={buttonText ?? t(doneTexts[buttonType])} />;
}

function SaveButton(props: LabelButtonProps) {
  return <LabelButton {...props} Text={Headline} text={t('save')} />;
}

function CancelButton(props: LabelButtonProps) {
  return <LabelButton {...props} Text={Body} text={t('cancel')} />;
}

function EditButton(props: LabelButtonProps) {
  return <LabelButton {...props} Text={Headline} text={t('edit')} />;
}

type ResetButtonProps = Omit<LabelButtonProps, 'loading' | 'loadingColor'> & { text?: string };

/**
 * The default is worked out on each render that has no `text`, not once when the module loads, so
 * it is translated at the time of drawing.
 */
function ResetButton({ text = t('reset'), ...props }: ResetButtonProps) {
  return <LabelButton {...props} Text={Body} text={text} />;
}

type FloatApproveAllProps = Pick<BaseButtonProps, 'onPress' | 'loading' | 'style'> & {
  text: string;
  stickyBottom?: boolean;
};

/**
 * With `stickyBottom` the button leaves the flow and lies over the content of its parent, which
 * has to keep room for it. Without it, the button takes its place among its siblings.
 */
function FloatApproveAll({ text, stickyBottom = true, style, ...props }: FloatApproveAllProps) {
  const { secondarySystemGroupedBackground, indigo } = Theme.useColors();
  return (
    <BaseButton
      {...props}
      style={[
        styles.floating,
        { backgroundColor: secondarySystemGroupedBackground },
        NorkStyles.boxBorder(indigo),
        stickyBottom && styles.stickyBottom,
        style,
      ]}
    >
      <Nork__UI_Icon.Checkmark width={16} height={16} fill="indigo" stroke="none" />
      <Headline color="indigo" style={{ marginLeft: Spacing.s3 }}>
        {text}
      </Headline>
    </BaseButton>
  );
}

type PrimaryButtonProps = Omit<RectButtonProps, 'children' | 'loadingColor'> & {
  text: string;
  textColor?: ThemeColor;
  /**
   * Also holds when the button is disabled: the grey is just the default.
   */
  backgroundColor?: ThemeColor;
  loadingColor?: ThemeColor;
};

/**
 * The default background reads `disabled` and `loading`, so those two have to stay before it in
 * the list. A button that is disabled because it is loading stays indigo, so the white spinner
 * keeps its background. Colours come in as theme names and are turned into values here, as
 * `RectButton` expects.
 */
function PrimaryButton({
  text,
  disabled,
  loading,
  textColor = 'white',
  backgroundColor = disabled && !loading ? 'gray' : 'indigo',
  loadingColor = 'white',
  containerStyle,
  style,
  ...props
}: PrimaryButtonProps) {
  const palette = Theme.useColors();
  return (
    <RectButton
      {...props}
      disabled={disabled}
      loading={loading}
      containerStyle={[styles.primary, containerStyle]}
      style={[{ backgroundColor: Theme.getColor(backgroundColor, palette) }, styles.primary, style]}
      loadingColor={Theme.getColor(loadingColor, palette)}
    >
      <Headline color={textColor}>{text}</Headline>
    </RectButton>
  );
}

/**
 * The components read these styles when they are drawn, so the sheet can stand below them.
 * `buttonSize` is read right here, while the module loads, and has to be declared above.
 */
const styles = StyleSheet.create({
  invisible: { opacity: 0 },
  clipping: { overflow: 'hidden' },
  dot: { width: 4, height: 4, borderRadius: 2, marginHorizontal: 1.2 },
  label: { minWidth: buttonSize },
  floating: {
    borderRadius: 28,
    height: 56,
    minWidth: 300,
    maxWidth: '94%',
    paddingHorizontal: Spacing.s4,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  stickyBottom: { position: 'absolute', bottom: Spacing.s4 },
  primary: { borderRadius: 56, height: 56, width: '100%' },
});

/**
 * The export is `BaseButton` itself with the others attached, so it can be drawn directly or used
 * as a namespace.
 */
export const Nork__UI_Button = Object.assign(BaseButton, {
  buttonSize,
  BaseButton,
  RoundButton,
  RectButton,
  TextButton,
  MoreButton,
  PlusButton,
  CloseIconButton,
  DoneButton,
  SaveButton,
  CancelButton,
  EditButton,
  ResetButton,
  FloatApproveAll,
  PrimaryButton,
});
