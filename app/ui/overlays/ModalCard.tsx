/*
 * Shows scrollable content on a card over a darkened screen and lets it be dismissed by the back
 * key, a press beside it or a downward drag. `ModalCard` hands visibility to `ModalLayer`, and
 * `Card` holds the gesture. The scroll position decides whether a drag moves the card or the text,
 * and the shared value `drawn` carries the finger's way to the animated style.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { t } from '#/i18n/I18n';
import { reach } from '#/ui/controls/reach';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { currentScreenHeight, paddingSize } = GridMetrics;

/** A card is let go once it was drawn so far down, or is thrown so fast. */
const farEnough = 100;
/**
 * In points a second, and enough alone: a drag of 40 points closes at 900 but springs back at 300.
 */
const fastEnough = 800;

type Props = { isShown: boolean; close: () => void; children: ReactNode };

/** Something to read over the screen. A press beside it, or drawing it down, puts it away. */
export function ModalCard({ isShown, close, children }: Props) {
  return (
    <ModalLayer isShown={isShown} onBack={close} animation="fade">
      <Card close={close}>{children}</Card>
    </ModalLayer>
  );
}

function Card({ close, children }: Omit<Props, 'isShown'>) {
  const { secondarySystemGroupedBackground } = Theme.useColors();
  const { top, bottom } = useSafeAreaInsets();
  // Starts true, as a fresh card is not scrolled. Each scroll event renews it, which turns the
  // drag on or off.
  const [isAtTop, setAtTop] = useState(true);
  // Points below the place of rest. `ModalLayer` gives its content a new key at each opening, so a
  // card thrown away before starts at 0 again.
  const drawn = useSharedValue(0);

  // A long card scrolls back up first.
  const drawDown = Gesture.Pan()
    .enabled(isAtTop)
    // Less than what makes the phone scroll.
    .activeOffsetY(7)
    .failOffsetY(-5)
    .onUpdate(({ translationY }) => {
      // An upward move counts as 0, so the card can't be lifted above its place.
      drawn.value = Math.max(translationY, 0);
    })
    .onEnd(({ translationY, velocityY }) => {
      // The gesture's callbacks run on the UI thread, so `close` has to be scheduled on the
      // JavaScript one. It doesn't wait for the 200 ms: the card still slides down while the layer
      // fades.
      if (translationY > farEnough || velocityY > fastEnough) {
        drawn.value = withTiming(currentScreenHeight, { duration: 200 });
        scheduleOnRN(close);
      } else drawn.value = withTiming(0);
    });
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: drawn.value }] }));

  // The pressable lies under the card because it comes first, so it gets only the presses beside
  // it.
  return (
    <View style={[styles.screen, { paddingTop: top + Spacing.s2, paddingBottom: bottom + Spacing.s2 }]}>
      <Pressable accessibilityLabel={t('close')} onPress={close} style={StyleSheet.absoluteFill} />
      <Animated.View style={[styles.card, { backgroundColor: secondarySystemGroupedBackground }, place]}>
        <ScrollView
          onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y <= 0)}
          scrollEventThrottle={16}
          contentContainerStyle={styles.scrolled}
        >
          {/* Leaves to the browser what scrolls further down. */}
          <GestureDetector gesture={drawDown} touchAction={isAtTop ? 'pan-down' : 'pan-y'}>
            <View collapsable={false} style={styles.content}>
              <View {...reach.onOpening}>{children}</View>
            </View>
          </GestureDetector>
        </ScrollView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: Spacing.s2,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  card: { borderRadius: 8, minHeight: currentScreenHeight / 3, flexShrink: 1 },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, paddingHorizontal: paddingSize, paddingVertical: Spacing.s5 },
});
