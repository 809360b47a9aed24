/*
 * Puts a bar with optional arrows and a Done button at the open keyboard. The arrows ask
 * `KeyboardController` to move the focus, and the button calls `keyboard.dismiss`. While no
 * keyboard is reported, the component renders nothing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';
import { DeviceHooks } from '#/core/DeviceHooks';
import { t } from '#/i18n/I18n';
import { keyboard } from '#/platform/keyboard';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

export type KeyboardAccessoryProps = {
  style?: StyleProp<ViewStyle>;
  /** The arrows lead from field to field. */
  nextHidden?: boolean;
  /**
   * Both arrows are hidden by default, so a screen with several fields has to pass false for each
   * one it wants.
   */
  previousHidden?: boolean;
};

/**
 * One icon serves both ways: the chevron points down for the next field and is turned by 180
 * degrees for the previous one.
 */
function Arrow({ direction }: { direction: 'prev' | 'next' }) {
  return (
    <Nork__UI_Button.RoundButton
      size={36}
      accessibilityLabel={t(direction === 'prev' ? 'back' : 'next')}
      onPress={() => KeyboardController.setFocusTo(direction)}
      style={direction === 'prev' && styles.upwards}
    >
      <Nork__UI_Icon.ChevronDown width={14} height={8} fill="none" stroke="indigo" />
    </Nork__UI_Button.RoundButton>
  );
}

/** Stands on top of the keyboard while it is open. The last child of a screen: what scrolls above it makes room. */
export function Nork__UI_KeyboardAccessoryNavigation({
  style,
  nextHidden = true,
  previousHidden = true,
}: KeyboardAccessoryProps) {
  const { separator, navigationBackground } = Theme.useColors();
  // The listener is a hook and has to run on each render, open keyboard or not; a further hook has
  // to go before this return.
  if (!DeviceHooks.useKeyboardListener()) return null;
  return (
    <View style={[styles.bar, { borderTopColor: separator, backgroundColor: navigationBackground }, style]}>
      <View style={NorkStyles.row}>
        {!previousHidden && <Arrow direction="prev" />}
        {!nextHidden && <Arrow direction="next" />}
      </View>
      <Nork__UI_Button.DoneButton onPress={keyboard.dismiss} />
    </View>
  );
}

const styles = StyleSheet.create({
  upwards: { transform: [{ rotate: '180deg' }] },
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.s3,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
