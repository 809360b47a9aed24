/*
 * Shows one photo that can be enlarged up to 5 times and moved within its edges. The gestures
 * write scale and offset to shared values on the UI thread, and the animated style reads them, so
 * a moving finger causes no React render. Only the end of a pinch or a double tap reports through
 * `onZoom`; the parent keeps `isZoomed` and hands it back, which turns the pan on or off.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { t } from '#/i18n/I18n';
import { useShownUrl } from '#/platform/useShownUrl';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const maxScale = 5;
const doubleTapScale = 2.5;

type Props = {
  url: string;
  /** In sight; a photo that was swiped away goes back to its whole size. */
  isCurrent: boolean;
  isZoomed: boolean;
  onZoom: (isZoomed: boolean) => void;
};

/** A photo as large as the screen, which two fingers or a double tap enlarge. */
export function ZoomablePhoto({ url, isCurrent, isZoomed, onZoom }: Props) {
  const { white } = Theme.useColors();
  const source = useShownUrl(url);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const size = useSharedValue({ width: 0, height: 0 });
  const scale = useSharedValue(1);
  const scaleBefore = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const placeBefore = useSharedValue({ x: 0, y: 0 });

  useEffect(() => {
    if (isCurrent) return;
    scale.value = 1;
    x.value = 0;
    y.value = 0;
  }, [isCurrent, scale, x, y]);

  /** Keeps the edges of the enlarged photo outside the screen. */
  const moveTo = (toX: number, toY: number) => {
    'worklet';
    // Scaling runs from the centre, so half of the extra width lies on each side: a width of 400
    // at scale 2.5 gives 300 either way, and scale 1 gives 0.
    const reachX = (size.value.width * (scale.value - 1)) / 2;
    const reachY = (size.value.height * (scale.value - 1)) / 2;
    x.value = Math.min(Math.max(toX, -reachX), reachX);
    y.value = Math.min(Math.max(toY, -reachY), reachY);
  };
  const zoomOut = () => {
    'worklet';
    scale.value = withTiming(1);
    x.value = withTiming(0);
    y.value = withTiming(0);
  };

  const pinch = Gesture.Pinch()
    .onStart(() => {
      scaleBefore.value = scale.value;
    })
    .onUpdate((event) => {
      // `event.scale` starts at 1 with each pinch: from a scale of 2, a factor of 1.5 gives 3, and
      // a factor of 3 is held at 5.
      scale.value = Math.min(Math.max(scaleBefore.value * event.scale, 1), maxScale);
      // A smaller scale has a shorter reach, so the same offset is clamped again after the scale
      // is set.
      moveTo(x.value, y.value);
    })
    .onEnd(() => {
      const staysZoomed = scale.value > 1.05;
      if (!staysZoomed) zoomOut();
      scheduleOnRN(onZoom, staysZoomed);
    });
  // Off on a whole photo, so that one finger is left to the viewer's swipes.
  const pan = Gesture.Pan()
    .enabled(isZoomed)
    .onStart(() => {
      placeBefore.value = { x: x.value, y: y.value };
    })
    .onUpdate(({ translationX, translationY }) => {
      moveTo(placeBefore.value.x + translationX, placeBefore.value.y + translationY);
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((event) => {
      if (isZoomed) {
        zoomOut();
      } else {
        const factor = doubleTapScale - 1;
        scale.value = withTiming(doubleTapScale);
        // The tapped point stays under the finger: in a width of 400, a tap at 100 moves the photo
        // by (200 - 100) * 1.5 = 150. A tap at the very edge gives 300, just the reach at that
        // scale, so no clamping is needed.
        x.value = withTiming((size.value.width / 2 - event.x) * factor);
        y.value = withTiming((size.value.height / 2 - event.y) * factor);
      }
      scheduleOnRN(onZoom, !isZoomed);
    });

  // Moving comes before scaling in the list, so the offsets are in screen points and aren't
  // multiplied by the scale.
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
      <View
        style={NorkStyles.flex}
        onLayout={({ nativeEvent }) => {
          size.value = nativeEvent.layout;
        }}
      >
        <Animated.View style={[NorkStyles.flex, style]}>
          <Image
            source={source}
            cachePolicy="disk"
            contentFit="contain"
            onLoad={() => setState('loaded')}
            onError={() => setState('failed')}
            style={styles.photo}
          />
        </Animated.View>
        {state !== 'loaded' && (
          <View style={[StyleSheet.absoluteFill, NorkStyles.center, styles.state]}>
            {state === 'loading' ? (
              <Nork__UI_LoadingSpinner size="large" color={white} />
            ) : (
              <Nork__UI_Text.Body color="white">{t('load_photo_failed')}</Nork__UI_Text.Body>
            )}
          </View>
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  // A browser would drag the picture itself.
  photo: { flex: 1, pointerEvents: 'none' },
  state: { pointerEvents: 'none' },
});
