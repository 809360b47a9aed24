/*
 * Shows a round button that opens a list of actions over the screen and closes it again. The
 * single isOpen state drives everything: the backdrop and the actions are rendered only while it
 * is true, and one progress value turns the icon and lifts the list. The menu closes by the
 * button, the backdrop, a back press, the choice of an action or the screen's loss of focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { t } from '#/i18n/I18n';
import { back } from '#/platform/back';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { TapShield } from '#/ui/overlays/TapShield';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';
import { useTransition } from '#/ui/theme/useTransition';

/**
 * The name serves as the React key, so it must be unique among the actions of one menu.
 */
export type FloatingAction = { name: string; icon: ReactNode; text: string; onPress: () => void };

/**
 * The actions are inset by half the difference of the two sizes, (56 - 44) / 2 = 6, which puts
 * their icons on the same vertical axis as the round button.
 */
const buttonSize = 56;
const actionSize = 44;

/** A round button in the corner of a screen that opens its actions over that screen. Render it last. */
export function FloatingMenu({ actions }: { actions: readonly FloatingAction[] }) {
  const { indigo, systemBackground, secondarySystemGroupedBackground } = Theme.useColors();
  const [isOpen, setOpen] = useState(false);
  useFocusEffect(
    useCallback(() => {
      // While the menu is closed nothing is subscribed, so back presses are left to the rest of
      // the application.
      if (!isOpen) return undefined;
      const unsubscribe = back.subscribe(() => {
        setOpen(false);
        // Reports the press as handled, so that it closes the menu and doesn't also leave the
        // screen.
        return true;
      });
      // Runs on loss of focus as well as on closing. Without the reset here, the menu would still
      // be open when the user comes back to the screen.
      return () => {
        unsubscribe();
        setOpen(false);
      };
    }, [isOpen]),
  );

  TapShield.useRaise(isOpen);
  const progress = useTransition(isOpen);
  // At 45 degrees the plus looks like a cross, which fits the button's label while it is open.
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.value * 45}deg` }] }));
  // The list fades in while it moves up by Spacing.s4. It is unmounted as soon as isOpen turns
  // false, so on closing only the icon is seen to move back.
  const rise = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: (1 - progress.value) * Spacing.s4 }],
  }));
  const raised = NorkStyles.boxBorder(indigo);

  // The layer covers its whole parent. With box-none it takes no touches itself, so the screen
  // below stays usable while the menu is closed.
  return (
    <View style={styles.layer} pointerEvents="box-none" accessibilityViewIsModal={isOpen}>
      {isOpen && (
        <>
          <Pressable
            aria-hidden
            tabIndex={-1}
            onPress={() => setOpen(false)}
            style={[
              StyleSheet.absoluteFill,
              { backgroundColor: ColorTools.withAlpha(systemBackground, 0.9) },
            ]}
          />
          <Animated.View style={[styles.actions, rise]}>
            {actions.map(({ name, icon, text, onPress }) => (
              <Nork__UI_TouchableContainer
                key={name}
                style={styles.action}
                onPress={() => {
                  // Closed first, so that an action that navigates doesn't leave an open menu
                  // behind.
                  setOpen(false);
                  onPress();
                }}
              >
                <Nork__UI_Text.Body style={styles.label}>{text}</Nork__UI_Text.Body>
                <View style={[styles.icon, raised, { backgroundColor: secondarySystemGroupedBackground }]}>
                  {icon}
                </View>
              </Nork__UI_TouchableContainer>
            ))}
          </Animated.View>
        </>
      )}
      <Nork__UI_Button.RoundButton
        size={buttonSize}
        accessibilityLabel={t(isOpen ? 'close' : 'create')}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen((wasOpen) => !wasOpen)}
        style={[raised, { backgroundColor: indigo }]}
      >
        <Animated.View style={turn}>
          <Nork__UI_Icon.PlusIcon width={28} height={28} fill="none" stroke="white" />
        </Animated.View>
      </Nork__UI_Button.RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingBottom: Spacing.s8,
    paddingHorizontal: GridMetrics.marginSize,
  },
  actions: {
    maxWidth: '100%',
    gap: Spacing.s3,
    marginBottom: Spacing.s4,
    paddingRight: (buttonSize - actionSize) / 2,
  },
  action: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: Spacing.s3 },
  label: { flexShrink: 1, textAlign: 'right' },
  icon: { width: actionSize, height: actionSize, borderRadius: actionSize / 2, ...NorkStyles.center },
});
