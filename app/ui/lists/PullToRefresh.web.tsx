/*
 * Lays a refresh indicator over a scroll view in the browser and turns drags by touch or mouse
 * into its position. `followPulls` listens on the DOM element of the outer view and reports
 * distances, which the component damps and keeps as `pulled`; letting go far enough out calls
 * `onRefresh`. The listeners are attached once, on mounting, so they read the current props
 * through the `latest` ref.
 */
import { cloneElement, type ReactElement, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type ColorValue,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { swallowClick } from '#/ui/controls/swallowClick.web';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { splitStyle } from '#/ui/theme/splitStyle';

type ScrollViewElement = ReactElement<{ style?: StyleProp<ViewStyle> }>;

const indicatorSize = 40;
/**
 * Where the indicator stays while it is refreshing or has the focus, measured from the top of the
 * area.
 */
const restingOffset = 16;
/** How far the indicator has to be pulled out for the list to be refreshed. */
const refreshOffset = 64;
/**
 * The share of the pointer's way that the indicator follows: reaching 64 takes a drag of about 107
 * pixels.
 */
const resistance = 0.6;

/**
 * Android's pull to refresh, by finger or by mouse; from the keyboard the indicator is a button that shows when it
 * has the focus. A list draws itself as the child of its refresh control.
 */
export function PullToRefresh({
  refreshing,
  onRefresh,
  colors,
  progressBackgroundColor,
  style,
  children,
}: RefreshControlProps) {
  const area = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const [focused, setFocused] = useState(false);
  // Renewed on each render, because the handlers below are those of the first render and would
  // otherwise keep its props.
  const latest = useRef({ refreshing, onRefresh });
  latest.current = { refreshing, onRefresh };

  useEffect(() => {
    // Kept beside the state because `onEnd` needs the last value, and the `pulled` this effect
    // closes over stays 0.
    let offset = 0;
    return followPulls(area.current as unknown as HTMLElement, {
      canStart: () => !latest.current.refreshing,
      onMove: (distance) => {
        // Stops at 80, which a drag of about 134 pixels reaches; pulling further moves nothing.
        offset = Math.min(distance * resistance, refreshOffset * 1.25);
        setPulled(offset);
      },
      onEnd: () => {
        if (offset >= refreshOffset) latest.current.onRefresh?.();
        offset = 0;
        setPulled(0);
      },
    });
  }, []);

  const { outer, inner: looks } = splitStyle(style);
  // The indicator of an inverted list is turned over with it.
  const { transform, ...inner } = looks;
  const scrollView = children as ScrollViewElement | undefined;
  // Unpulled this is -40, which puts the indicator just above the clipped area and hides it;
  // pulled out to 64 it is 24.
  const offset = refreshing || focused ? restingOffset : pulled - indicatorSize;
  const color = colors?.[0] as ColorValue;

  return (
    <View ref={area} style={[outer, styles.area, { transform }]}>
      {scrollView &&
        cloneElement(scrollView, { style: [inner, styles.scrollView, transform && styles.ownLayer] })}
      <View
        style={[
          styles.indicator,
          { backgroundColor: progressBackgroundColor, transform: [{ translateY: offset }] },
          offset <= -indicatorSize && styles.hidden,
          pulled === 0 && styles.moving,
        ]}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      >
        {refreshing ? (
          <ActivityIndicator size="small" color={color} aria-label={t('accessibility.loading')} />
        ) : (
          <Nork__UI_TouchableContainer
            accessibilityLabel={t('accessibility.refresh')}
            onPress={() => latest.current.onRefresh?.()}
            borderless
            style={{
              transform: [{ rotate: `${pulled * 4}deg` }],
              opacity: pulled ? pulled / refreshOffset : 1,
            }}
          >
            <Nork__UI_Icon.Refresh width={20} height={20} fill="purple" stroke="none" />
          </Nork__UI_TouchableContainer>
        )}
      </View>
    </View>
  );
}

/**
 * `canStart` is asked at each press. `onEnd` follows only a drag that became a pull, so at least
 * one `onMove` has come before it. Distances are in pixels from the press and never negative.
 */
type PullHandlers = { canStart: () => boolean; onMove: (distance: number) => void; onEnd: () => void };

/** Reports downward drags that begin while everything under the pointer is scrolled to its top. */
function followPulls(area: HTMLElement, { canStart, onMove, onEnd }: PullHandlers): () => void {
  // Set only while a press may still become a pull or is one.
  let start: { x: number; y: number; direction: number } | undefined;
  let pulling = false;

  function begin(target: EventTarget | null, x: number, y: number) {
    // An inverted list begins at the bottom, and is pulled upwards.
    const direction = Math.sign(new DOMMatrix(getComputedStyle(area).transform).d);
    // The `d` of the matrix is the vertical scale, 1 without a transform and -1 upside down. There
    // a drag from y 500 to 440 gives -60 * -1, a pull of 60.
    start = canStart() && isAtTop(target as HTMLElement | null, area) ? { x, y, direction } : undefined;
  }

  function move(event: Event, x: number, y: number) {
    if (!start) return;
    const distance = (y - start.y) * start.direction;
    if (!pulling) {
      // More than 10 pixels sideways or 5 the wrong way gives the press up until the next one,
      // leaving it to the browser as a swipe or normal scrolling. In between, nothing is decided
      // until the distance reaches 10.
      if (Math.abs(x - start.x) > 10 || distance < -5) start = undefined;
      if (!start || distance < 10) return;
      pulling = true;
      // A mouse may have selected some text in the first 10 pixels.
      window.getSelection()?.removeAllRanges();
      // As with any scrolling, what is under the finger is no longer being pressed.
      area.dispatchEvent(new Event('scroll'));
    }
    // Keeps the browser from scrolling as well. An event that it no longer lets anyone cancel is
    // left alone.
    if (event.cancelable) event.preventDefault();
    // Once pulling, the pointer may go back above where it began; that counts as 0 and doesn't end
    // the pull.
    onMove(Math.max(distance, 0));
  }

  // Also runs for plain taps and clicks, which must keep their click, so everything after the
  // check is for pulls alone.
  function end() {
    start = undefined;
    if (!pulling) return;
    pulling = false;
    swallowClick();
    onEnd();
  }

  // One signal removes all the listeners, those on `window` too, when the component unmounts.
  const stop = new AbortController();
  const { signal } = stop;
  const touchStart = ({ target, touches: [touch] }: TouchEvent) =>
    touch && begin(target, touch.clientX, touch.clientY);
  const touchMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (touch) move(event, touch.clientX, touch.clientY);
  };
  area.addEventListener('touchstart', touchStart, { signal, passive: true });
  // Must not be passive, or `preventDefault` in `move` would have no effect.
  area.addEventListener('touchmove', touchMove, { signal, passive: false });
  area.addEventListener('touchend', end, { signal });
  area.addEventListener('touchcancel', end, { signal });
  area.addEventListener(
    'mousedown',
    ({ button, target, clientX, clientY }) => button === 0 && begin(target, clientX, clientY),
    { signal },
  );
  // Touch events keep going to the element where they began, but a mouse that leaves the area
  // would be lost, so its moves and its release are heard on the window.
  window.addEventListener('mousemove', (event) => move(event, event.clientX, event.clientY), { signal });
  window.addEventListener('mouseup', end, { signal });
  area.addEventListener('selectstart', (event) => pulling && event.preventDefault(), { signal });
  return () => stop.abort();
}

/**
 * Looks at each element from the target up to the area, without the area itself. One that is
 * scrolled down is enough to refuse, so a nested list scrolls back to its top first. Text fields
 * refuse as well, since dragging in them selects text.
 */
function isAtTop(target: HTMLElement | null, area: HTMLElement): boolean {
  for (let element = target; element && element !== area; element = element.parentElement) {
    if (
      element.scrollTop > 0 ||
      element instanceof HTMLInputElement ||
      element instanceof HTMLTextAreaElement
    )
      return false;
  }
  return true;
}

/**
 * `overscrollBehaviorY` keeps the browser's own pull to refresh from starting. `moving` applies
 * only while nothing is pulled: the indicator follows the finger without delay and glides back
 * once let go.
 */
const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  scrollView: { flexGrow: 1, flexShrink: 1, overscrollBehaviorY: 'contain' } as ViewStyle,
  // Upside down, a browser would otherwise sort all rows into layers anew for each frame of scrolling.
  ownLayer: { willChange: 'scroll-position, transform' } as ViewStyle,
  indicator: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: indicatorSize,
    height: indicatorSize,
    borderRadius: indicatorSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
  hidden: { opacity: 0, pointerEvents: 'none' },
  moving: { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as ViewStyle,
});
