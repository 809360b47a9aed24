import {
  type Ref,
  type RefObject,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessageHosts, type FlashMessageRequest, type FlashMessageType } from '#/core/FlashMessageHosts';
import { navigate } from '#/navigation/api/navigate';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { RootInput } from '#/ui/overlays/RootInput';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

/** As long as a banner takes to be read. */
const defaultDuration = 2500;
/** An error may close its own screen, or come for one that is just being left. */
const settlingTime = 1000;

/** The icons are loaded with the first banner. */
const looks = {
  success: { getIcon: () => Nork__UI_Icon.RoundCheckMark, background: 'green', text: 'black' },
  info: { getIcon: () => Nork__UI_Icon.InformationIcon, background: 'indigo', text: 'white' },
  warning: { getIcon: () => Nork__UI_Icon.ExclamationMarkTriangleIcon, background: 'gold', text: 'black' },
  danger: { getIcon: () => Nork__UI_Icon.NoSignIcon, background: 'blood', text: 'white' },
} satisfies Record<FlashMessageType, { getIcon: unknown; background: ThemeColor; text: ThemeColor }>;

/** Raises a banner on this very host, as a screen needs it that covers the others. */
export type FlashMessageHandle = { show: (request: FlashMessageRequest) => void };

type Hide = (request: FlashMessageRequest) => void;

/** Ends a banner that has no time of its own when its screen is left, and with the next touch or key once it has been read. */
function useGivingWay(request: FlashMessageRequest, isLasting: boolean, onHide: Hide) {
  useEffect(() => {
    if (!isLasting) return undefined;
    const hide = () => onHide(request);
    let stopFollowing = () => {};
    const timers = [
      setTimeout(() => {
        stopFollowing = navigate.ref.addListener('state', hide);
      }, settlingTime),
      setTimeout(() => RootInput.listeners.add(hide), defaultDuration),
    ];
    return () => {
      for (const timer of timers) clearTimeout(timer);
      RootInput.listeners.delete(hide);
      stopFollowing();
    };
  }, [request, isLasting, onHide]);
}

type BannerProps = { request: FlashMessageRequest; headerEnd: number | undefined; onHide: Hide };

function Banner({ request, headerEnd, onHide }: BannerProps) {
  const {
    type,
    message,
    description,
    autoHide = true,
    duration = defaultDuration,
    onPress,
    isShort,
  } = request;
  const { getIcon, background, text } = looks[type];
  const Icon = getIcon();
  const palette = Theme.useColors();
  const { top } = useSafeAreaInsets();
  const barHeight = DeviceHooks.useNavigationHeaderHeight();
  const textStyle = request.color ? { color: request.color } : undefined;
  // The header's buttons stay free, on the banner's way in and out too.
  const place = headerEnd ?? top + barHeight;

  useEffect(() => {
    if (!autoHide) return;
    const timer = setTimeout(() => onHide(request), duration);
    return () => clearTimeout(timer);
  }, [autoHide, duration, onHide, request]);
  // The touch that presses it would take it away first.
  useGivingWay(request, !autoHide && !onPress, onHide);
  // In time for the copy that fades away in a browser.
  const frame = useRef<View>(null);
  useLayoutEffect(() => {
    const view = frame.current;
    return () => reach.letGo(view);
  }, []);

  const press = () => {
    onHide(request);
    onPress?.();
  };
  // Only a function comes back from the gesture's thread as itself, and not as a copy.
  const hide = () => onHide(request);
  const swipeUp = Gesture.Pan()
    .activeOffsetY(-10)
    .failOffsetY(10)
    .onStart(() => scheduleOnRN(hide));
  return (
    <Animated.View
      ref={frame}
      entering={FadeIn}
      exiting={FadeOut}
      accessibilityRole="alert"
      // The role alone lets a phone's screen reader say nothing.
      accessibilityLiveRegion="assertive"
      style={{ marginTop: place }}
    >
      <GestureDetector gesture={swipeUp}>
        <Pressable
          onPress={press}
          accessibilityRole="button"
          style={[
            styles.banner,
            {
              paddingTop: Math.max(top - place, 0) + Spacing.s2,
              backgroundColor: request.backgroundColor ?? palette[background],
            },
          ]}
        >
          <Icon fill="none" stroke={text} width={24} height={24} />
          <View style={styles.texts}>
            <Nork__UI_Text.Headline color={text} style={textStyle} numberOfLines={isShort ? 1 : undefined}>
              {message}
            </Nork__UI_Text.Headline>
            {description ? (
              <Nork__UI_Text.SubHead color={text} style={textStyle} numberOfLines={isShort ? 2 : undefined}>
                {description}
              </Nork__UI_Text.SubHead>
            ) : null}
          </View>
        </Pressable>
      </GestureDetector>
    </Animated.View>
  );
}

type Props = {
  ref?: Ref<FlashMessageHandle>;
  /** Where the header ends that a banner leaves free, if not where a screen's does. */
  headerEnd?: RefObject<number | undefined>;
};

/** Where banners show. The root has one, and so has each of the kit's modals and sheets, which would hide it. */
export function NorkFlashMessage({ ref, headerEnd }: Props) {
  const [shown, setShown] = useState<{ request: FlashMessageRequest; headerEnd?: number; id: number }>();
  const latest = useRef<FlashMessageRequest>(undefined);
  const show = useCallback(
    (request: FlashMessageRequest) => {
      latest.current = request;
      setShown((before) => ({ request, headerEnd: headerEnd?.current, id: (before?.id ?? 0) + 1 }));
    },
    [headerEnd],
  );
  const hide = useCallback((which: (request: FlashMessageRequest) => boolean) => {
    // A banner's time can run out after the next one was raised and before that has rendered.
    if (!latest.current || !which(latest.current)) return;
    latest.current = undefined;
    setShown(undefined);
  }, []);
  const hideOne = useCallback((request: FlashMessageRequest) => hide((banner) => banner === request), [hide]);
  useImperativeHandle(ref, () => ({ show }), [show]);
  useEffect(() => {
    const remove = FlashMessageHosts.add(show, hide);
    return () => remove(latest.current);
  }, [show, hide]);
  return (
    <View style={styles.host} pointerEvents="box-none">
      {shown && (
        <Banner key={shown.id} request={shown.request} headerEnd={shown.headerEnd} onHide={hideOne} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  banner: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Spacing.s3,
    paddingBottom: Spacing.s3,
    paddingLeft: GridMetrics.paddingSize,
  },
  texts: { flex: 1, paddingRight: GridMetrics.paddingSize },
});
