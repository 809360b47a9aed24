/*
 * Shows a list of photos in a modal layer over a black background. `activeIndex` opens it, and
 * from then on `Viewer` keeps the current page itself and doesn't write it back through
 * `setActiveIndex`. The pager, the keys and the header all work from that one index, while
 * `isZoomed` decides whether a finger moves the enlarged photo or turns and pulls the page. The
 * close button, the pull down and the layer's back action all end in the same `close`, which
 * clears `activeIndex`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StatusBar, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Pager } from '#/ui/controls/Pager';
import { reach } from '#/ui/controls/reach';
import { stepByKeys } from '#/ui/controls/stepByKeys';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { ZoomablePhoto } from '#/ui/images/ZoomablePhoto';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const Styles = {
  photoViewerContainer: (top: number): ViewStyle => ({
    position: 'absolute',
    top,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  }),
  linearGradient: { position: 'absolute', bottom: 0, height: 88, width: '100%' },
} as const;

/**
 * The index counts from 0 and the text from 1: index 2 of 5 gives "3/5".
 */
const counter = (index: number, count: number) => `${index + 1}/${count}`;

/**
 * The address is undefined when the index has no photo, as in an empty list.
 */
type HeaderRight = (currentPhotoUrl: string | undefined, close: () => void, index: number) => ReactNode;

type HeaderProps = {
  currentIndex: number;
  totalSize: number;
  currentPhotoUrl?: string;
  onGoBack: () => void;
  headerRight?: HeaderRight;
};

function PhotoViewerHeader({ currentIndex, totalSize, currentPhotoUrl, onGoBack, headerRight }: HeaderProps) {
  return (
    <View style={Styles.photoViewerContainer(useSafeAreaInsets().top + Spacing.s2)}>
      <LinearGradient
        colors={['rgb(0, 0, 0)', 'rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)']}
        locations={[0, 0.37, 1]}
        style={Styles.linearGradient}
      />
      <StatusBar barStyle="light-content" />
      <Nork__UI_Button.RoundButton size={44} accessibilityLabel={t('close')} onPress={onGoBack}>
        <Nork__UI_Icon.XIcon width={16} height={16} fill="white" stroke="none" />
      </Nork__UI_Button.RoundButton>
      <Nork__UI_Text.Body
        color="white"
        accessibilityLiveRegion="polite"
        style={{ marginRight: GridMetrics.marginSize }}
      >
        {counter(currentIndex, totalSize)}
      </Nork__UI_Text.Body>
      {headerRight?.(currentPhotoUrl, onGoBack, currentIndex)}
    </View>
  );
}

type ViewerProps = {
  photoUrls: readonly string[];
  firstIndex: number;
  close: () => void;
  headerRight?: HeaderRight;
};

function Viewer({ photoUrls, firstIndex, close, headerRight }: ViewerProps) {
  // `firstIndex` is read on the first render only. When closing turns it into 0, a viewer that is
  // still mounted stays on its page.
  const [index, setIndex] = useState(firstIndex);
  const [isZoomed, setZoomed] = useState(false);
  const pulled = useSharedValue(0);

  // Takes one finger on a photo that isn't enlarged. Moving 12 points sideways before 15 up or
  // down makes it fail, which leaves the swipe to the pager.
  const pullDown = Gesture.Pan()
    .maxPointers(1)
    .enabled(!isZoomed)
    .activeOffsetY([-15, 15])
    .failOffsetX([-12, 12])
    .onUpdate(({ translationY }) => {
      pulled.value = translationY;
    })
    .onEnd(({ velocityY }) => {
      // A pull of 130 points down closes at any speed, and one of 40 closes if the finger leaves
      // at over 800 points a second; a slower one, or a pull upwards, slides back to 0. The
      // gesture callbacks run on the UI thread, so `close`, which works on React state, has to be
      // scheduled.
      if (pulled.value > 120 || (pulled.value > 0 && velocityY > 800)) scheduleOnRN(close);
      else pulled.value = withTiming(0);
    });
  const photoStyle = useAnimatedStyle(() => ({ transform: [{ translateY: pulled.value }] }));
  // Pulling either way lets the background fade: 200 points give 0.65, and from 400 on it stays at
  // 0.3.
  const backgroundStyle = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(pulled.value), [0, 400], [1, 0.3], 'clamp'),
  }));

  // The pager and the pull down are off while `isZoomed` is true, so a page change by key has to
  // clear it, or the next photo couldn't be swiped.
  const show = (next: number) => {
    setZoomed(false);
    setIndex(next);
  };
  const position = counter(index, photoUrls.length);

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.background, backgroundStyle]} />
      <GestureDetector gesture={pullDown}>
        <Animated.View style={[NorkStyles.flex, photoStyle]}>
          <View
            {...reach.onOpening}
            {...stepByKeys({
              label: position,
              // With 5 photos, a step of 1 from index 4 gives 5 and is held at 4.
              step: (direction) => show(Math.min(Math.max(index + direction, 0), photoUrls.length - 1)),
            })}
            style={NorkStyles.flex}
          >
            <Pager
              keys={photoUrls.map((url, page) => `${page} ${url}`)}
              index={index}
              onIndexChange={show}
              enabled={!isZoomed}
              isLazy
              renderPage={(page) => (
                <ZoomablePhoto
                  url={photoUrls[page]!}
                  isCurrent={page === index}
                  isZoomed={isZoomed}
                  onZoom={setZoomed}
                />
              )}
            />
          </View>
        </Animated.View>
      </GestureDetector>
      <PhotoViewerHeader
        currentIndex={index}
        totalSize={photoUrls.length}
        currentPhotoUrl={photoUrls[index]}
        onGoBack={close}
        headerRight={headerRight}
      />
    </>
  );
}

type Props = {
  photoUrls: readonly string[];
  /** The photo to open on. The viewer is closed without it. */
  activeIndex?: number;
  setActiveIndex: (update: (index: number | undefined) => number | undefined) => void;
  /** At the right of the header, for the photo that shows. */
  headerRight?: HeaderRight;
};

/** Photos over the whole screen: swiped sideways, enlarged, and closed by a swipe down. */
function PhotosViewer({ photoUrls, activeIndex, setActiveIndex, headerRight }: Props) {
  const close = () => setActiveIndex(() => undefined);
  return (
    <ModalLayer isShown={activeIndex !== undefined} animation="fade" onBack={close}>
      <Viewer photoUrls={photoUrls} firstIndex={activeIndex ?? 0} close={close} headerRight={headerRight} />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ background: { backgroundColor: 'black' } });

export const Nork__PhotosViewer = Object.assign(PhotosViewer, { PhotoViewerHeader, Styles });
