/*
 * Slides a panel up from the lower edge and lets it be dragged between heights of rest or down
 * until it is gone. `BottomSheet` turns the caller's `isOpen` into three states, so that the modal
 * stays mounted while the panel slides out. `Sheet` keeps one shared number, the part of the panel
 * that shows, from which drag, panel and backdrop are all drawn. When that number has come to rest
 * at 0, `onClosed` takes the state to `closed` and tells the caller.
 */
import { type ReactNode, type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '#/core/useLatest';
import { t } from '#/i18n/I18n';
import { ignoreClickAfterDrag } from '#/ui/controls/ignoreClickAfterDrag';
import { reach } from '#/ui/controls/reach';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { slideMotion } from '#/ui/theme/slideMotion';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

type Close = () => void;

const cornerRadius = 13;
const backdropOpacity = 0.7;
const roomForBanner = 140;

const topCorners = { borderTopLeftRadius: cornerRadius, borderTopRightRadius: cornerRadius };

const Styles = {
  header: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  headerWrapper: (palette: ThemePalette): ViewStyle => ({
    ...topCorners,
    backgroundColor: palette.navigationBackground,
    borderColor: palette.separator,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
    paddingTop: Spacing.s4,
    paddingBottom: Spacing.s3,
    paddingHorizontal: GridMetrics.paddingSize,
  }),
  bodyWrapper: (palette: ThemePalette, height: number, rowPadding: boolean): ViewStyle => ({
    backgroundColor: palette.secondarySystemGroupedBackground,
    height,
    width: '100%',
    paddingHorizontal: rowPadding ? GridMetrics.paddingSize : 0,
  }),
} as const;

type HeaderProps = { title: string; headerLeft: ReactNode; headerRight: ReactNode };

function Header({ title, headerLeft, headerRight }: HeaderProps) {
  return (
    <View style={Styles.header}>
      {headerLeft}
      <Nork__UI_Text.Headline accessibilityRole="header">{title}</Nork__UI_Text.Headline>
      {headerRight}
    </View>
  );
}

function HeaderWrapper({ children }: { children: ReactNode }) {
  return <View style={Styles.headerWrapper(Theme.useColors())}>{children}</View>;
}

/** What a sheet without a header is held by. */
function Handle() {
  const { secondarySystemGroupedBackground, gray3 } = Theme.useColors();
  return (
    <View style={[styles.handle, { backgroundColor: secondarySystemGroupedBackground }]}>
      <View style={[styles.indicator, { backgroundColor: gray3 }]} />
    </View>
  );
}

type BodyWrapperProps = { height: number; children: ReactNode; rowPadding?: boolean };

/**
 * The height is set from outside and not by the children, so taller content has to scroll by
 * itself.
 */
function BodyWrapper({ height, children, rowPadding = true }: BodyWrapperProps) {
  return <View style={Styles.bodyWrapper(Theme.useColors(), height, rowPadding)}>{children}</View>;
}

type Props = {
  isOpen: boolean;
  /** Heights at which the sheet rests. It opens at the first one. */
  snapPoints: readonly [number, ...number[]];
  /** Runs when the sheet has closed in any way, and also at once when the backdrop is tapped. */
  close: Close;
  enableHandlePanningGesture?: boolean;
  enableContentPanningGesture?: boolean;
  /**
   * If false, a drag stops at the lowest height of rest. The backdrop and the back key still close
   * the sheet.
   */
  enablePanDownToClose?: boolean;
  /** Gets the height that there is for it: on a small phone less than `contentHeight`. */
  renderContent?: (height: number) => ReactNode;
  /** In place of the handle. */
  renderHeader?: (close: Close) => ReactNode;
  /**
   * The wished height of the body alone, without the header.
   */
  contentHeight: number;
  /** Insets the body as the rows of a page are. */
  rowPadding?: boolean;
  /** A host for banners, which the sheet would hide otherwise. */
  flashMessageComponent?: ReactNode;
};

type SheetProps = Omit<Props, 'isOpen'> & {
  isClosing: boolean;
  onBackdropPress: Close;
  onClosed: Close;
  /**
   * Written here and read by the layer's banners. A ref, so that a new value causes no render.
   */
  headerEnd: RefObject<number | undefined>;
};

function Sheet({
  isClosing,
  onBackdropPress,
  onClosed,
  snapPoints,
  close,
  enableHandlePanningGesture = true,
  enableContentPanningGesture = true,
  enablePanDownToClose = true,
  renderContent,
  renderHeader,
  contentHeight,
  rowPadding,
  flashMessageComponent,
  headerEnd,
}: SheetProps) {
  const { secondarySystemGroupedBackground } = Theme.useColors();
  const maxHeight = useWindowDimensions().height - useSafeAreaInsets().top;
  const [headerHeight, setHeaderHeight] = useState(0);
  // In a window of 800 with a top inset of 50 and a header of 60, a wished 900 becomes 690. Until
  // the header is measured it counts as 0, so the first height may be too great by as much.
  const bodyHeight = Math.min(contentHeight, maxHeight - headerHeight);

  // Position and height come from two `onLayout` calls in no promised order. Each one merges its
  // part and works out the end anew.
  const header = useRef({ top: 0, height: 0 });
  function noteHeader(change: Partial<typeof header.current>) {
    const { top, height: ownHeight } = Object.assign(header.current, change);
    // Over a low sheet there is room for a banner.
    headerEnd.current = top < roomForBanner ? top + ownHeight : 0;
  }

  // How much of the sheet shows, from 0 to 1. Its heights of rest are parts of the greatest one.
  const shown = useSharedValue(0);
  const dragStart = useSharedValue(0);
  // The body's height stands in until the layout gives that of the whole sheet. The drag divides
  // by it.
  const height = useSharedValue(bodyHeight);
  // Snap points of 300 and 600 become 0.5 and 1, and the sheet opens at 0.5. They are only
  // proportions: the real height comes from the layout.
  const rests = snapPoints.map((point) => point / Math.max(...snapPoints));
  const [firstRest = 1] = rests;

  // A worklet, because the gesture calls it on the UI thread and the effect below on the
  // JavaScript one.
  const moveTo = useCallback(
    (rest: number) => {
      'worklet';
      // A drag or a new target that breaks in ends the animation with `isFinished` false. So a
      // sheet caught on its way down isn't reported as closed.
      shown.value = withTiming(rest, slideMotion, (isFinished) => {
        if (isFinished && rest === 0) scheduleOnRN(onClosed);
      });
    },
    [shown, onClosed],
  );
  // Opens after mounting and closes when `isClosing` turns true. If it is opened again on its way
  // out, it turns back from where it is. A changed `onClosed` makes a new `moveTo` and sets it off
  // again too.
  useEffect(() => moveTo(isClosing ? 0 : firstRest), [isClosing, firstRest, moveTo]);

  // Made once for the header and once for the body, so that each can be turned off alone. It takes
  // over after 10 points up or down and gives up after 20 sideways, which leaves rows that are
  // swiped to themselves.
  const makePan = (isEnabled: boolean) =>
    Gesture.Pan()
      .enabled(isEnabled)
      .activeOffsetY([-10, 10])
      .failOffsetX([-20, 20])
      .onStart(() => {
        // The translation counts from the start of the drag, so the starting value has to be kept.
        dragStart.value = shown.value;
        scheduleOnRN(ignoreClickAfterDrag);
      })
      .onUpdate(({ translationY }) => {
        const lowest = enablePanDownToClose ? 0 : Math.min(...rests);
        // Downwards is positive and shows less: 150 points down on a sheet of 600 take 1 to 0.75.
        const wanted = dragStart.value - translationY / height.value;
        shown.value = Math.min(Math.max(wanted, lowest), 1);
      })
      .onEnd(({ velocityY }) => {
        // Looks 0.2 seconds ahead, so that a throw counts as well as the place. At 0.8 of a height
        // of 500, a speed of 1000 downwards gives 0.4, and of 0, 0.5 and 1 the nearest is 0.5.
        const thrown = shown.value - (velocityY * 0.2) / height.value;
        const places = enablePanDownToClose ? [0, ...rests] : rests;
        moveTo(places.reduce((a, b) => (Math.abs(b - thrown) < Math.abs(a - thrown) ? b : a)));
      });

  // Fully dark at the first height of rest and no darker above it. With a first rest of 0.5, a
  // quarter shown gives half of 0.7.
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: Math.min(shown.value / firstRest, 1) * backdropOpacity,
  }));
  // Percent of the sheet's own height, so at 0 it lies just below the edge, even before it is
  // measured.
  const sheetStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(1 - shown.value) * 100}%` }],
  }));

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('close')}
          onPress={onBackdropPress}
          style={NorkStyles.flex}
        />
      </Animated.View>
      <Animated.View
        style={[styles.sheet, sheetStyle]}
        onLayout={({ nativeEvent }) => {
          height.value = nativeEvent.layout.height;
          noteHeader({ top: nativeEvent.layout.y });
        }}
      >
        <View
          {...reach.onOpening}
          style={{
            ...topCorners,
            backgroundColor: secondarySystemGroupedBackground,
            minHeight: Math.min(Math.max(...snapPoints), maxHeight),
          }}
        >
          <GestureDetector gesture={makePan(enableHandlePanningGesture)}>
            <View
              onLayout={({ nativeEvent }) => {
                setHeaderHeight(nativeEvent.layout.height);
                noteHeader({ height: nativeEvent.layout.height });
              }}
            >
              {renderHeader ? <HeaderWrapper>{renderHeader(close)}</HeaderWrapper> : <Handle />}
            </View>
          </GestureDetector>
          <GestureDetector gesture={makePan(enableContentPanningGesture)}>
            <View collapsable={false}>
              <BodyWrapper height={bodyHeight} rowPadding={rowPadding}>
                {renderContent?.(bodyHeight)}
              </BodyWrapper>
            </View>
          </GestureDetector>
        </View>
      </Animated.View>
      {flashMessageComponent}
    </>
  );
}

/** Slides up over the whole screen. */
function BottomSheet({ isOpen, close, ...props }: Props) {
  // `closing` is still visible but no longer pressed. It lasts until the slide has ended.
  const [state, setState] = useState<'closed' | 'open' | 'closing'>('closed');
  const headerEnd = useRef<number>(undefined);

  useEffect(() => {
    // A sheet that is mounted shut stays `closed`. Otherwise it would show the modal only to slide
    // nothing away.
    setState((now) => (isOpen ? 'open' : now === 'closed' ? 'closed' : 'closing'));
  }, [isOpen]);

  // Tells the caller at once and starts the slide without waiting for `isOpen` to change.
  const dismiss = () => {
    close();
    setState('closing');
  };
  // After `dismiss` this is the second call of `close`, after a drag the first, so `close` has to
  // bear being called twice. It must set `isOpen` to false: the effect above only runs on a
  // change, and the sheet couldn't be opened again.
  const onClosed = useLatest(() => {
    setState('closed');
    close();
  });

  return (
    <ModalLayer
      isShown={state !== 'closed'}
      isClosing={state === 'closing'}
      onBack={dismiss}
      headerEnd={headerEnd}
    >
      <Sheet
        {...props}
        close={close}
        isClosing={state === 'closing'}
        onBackdropPress={dismiss}
        onClosed={onClosed}
        headerEnd={headerEnd}
      />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Theme.privateColors.black },
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  handle: { ...topCorners, padding: 10 },
  indicator: { alignSelf: 'center', width: '7.5%', height: 4, borderRadius: 4 },
});

/**
 * The parts hang on the component so that a `renderHeader` or another sheet can be built from the
 * same ones.
 */
export const Nork__UI_BottomSheet = Object.assign(BottomSheet, {
  Header: Object.assign(Header, { Styles: { container: Styles.header } }),
  HeaderWrapper: Object.assign(HeaderWrapper, { Styles: { container: Styles.headerWrapper } }),
  BodyWrapper: Object.assign(BodyWrapper, { Styles: { container: Styles.bodyWrapper } }),
});
