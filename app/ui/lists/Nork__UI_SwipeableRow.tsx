import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Swipeable, {
  type SwipeableMethods,
  SwipeDirection,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {
  type AnimatedStyle,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { t } from '#/i18n/I18n';
import { back } from '#/platform/back';
import { ignoreClickAfterDrag } from '#/ui/controls/ignoreClickAfterDrag';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { reach } from '#/ui/controls/reach';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { useTransition } from '#/ui/theme/useTransition';

export type SwipeableRowHandle = Pick<SwipeableMethods, 'close' | 'openRight'>;
export type RenderBody = (style: StyleProp<AnimatedStyle<ViewStyle>>) => ReactElement | null;
/**
 * Gets how far the panel is open, from 0 to 1, how far the row has moved, and whether the panel has ever been in sight.
 * Until then only its width matters, which decides how far the row opens.
 */
type RenderActions = (
  progress: SharedValue<number>,
  offset: SharedValue<number>,
  wasSeen: boolean,
) => ReactNode;

type ActionsContainerProps = {
  renderAction: RenderActions;
  progress: SharedValue<number>;
  offset: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  width: number;
  /** When it comes into sight. */
  takesFocus?: boolean;
};

function ActionsContainer({
  renderAction,
  progress,
  offset,
  style,
  width,
  takesFocus = false,
}: ActionsContainerProps) {
  const [isInSight, setInSight] = useState(false);
  const [wasSeen, setSeen] = useState(false);
  if (isInSight && !wasSeen) setSeen(true);
  useAnimatedReaction(
    () => progress.value > 0,
    (isShown, wasShown) => {
      if (isShown !== (wasShown ?? false)) scheduleOnRN(setInSight, isShown);
    },
  );
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.value, [0, 1], [width, 0]) }],
  }));
  return (
    <Animated.View style={[slide, style]}>
      <View {...reach.only(isInSight)} style={NorkStyles.flex}>
        <View {...(isInSight && takesFocus ? reach.onOpening : undefined)} style={NorkStyles.flex}>
          {renderAction(progress, offset, wasSeen)}
        </View>
      </View>
    </Animated.View>
  );
}

type KeyboardWayProps = { onPress: () => void; takesFocus: boolean };

/** For those who can't swipe. Only the focus of a keyboard or a screen reader makes it visible. */
function KeyboardWay({ onPress, takesFocus }: KeyboardWayProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View
      {...(takesFocus ? reach.onOpening : undefined)}
      style={[styles.keyboardWay, !isFocused && styles.unseen]}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    >
      <Nork__UI_Button.MoreButton
        accessibilityLabel={t('accessibility.row_actions')}
        onPress={onPress}
        // Drawn without colours: a phone takes what is wholly transparent for absent.
        {...(!isFocused && { dotColor: 'transparent', style: styles.clear })}
      />
    </View>
  );
}

type Props = {
  /** The style carries the row's height, and is to be put on an animated view. */
  renderBody: RenderBody;
  /** How far the row must be dragged to stay open. */
  rightThreshold?: number;
  leftThreshold?: number;
  renderRightActions?: RenderActions;
  renderLeftActions?: RenderActions;
  onSwipeableRightOpen?: () => void;
  onSwipeableLeftOpen?: () => void;
  onSwipeableClose?: () => void;
  rightActionsStyle?: StyleProp<ViewStyle>;
  leftActionsStyle?: StyleProp<ViewStyle>;
  rightActionsWidth?: number;
  leftActionsWidth?: number;
  /** Lets the row shrink to nothing. */
  dismissed?: boolean;
  height?: number;
  swipeable?: boolean;
  ref?: Ref<SwipeableRowHandle>;
};

type SwipeableProps = Props &
  Required<
    Pick<Props, 'renderRightActions' | 'rightActionsWidth' | 'leftActionsWidth' | 'dismissed' | 'height'>
  >;

/** Only one row is open at a time. */
let closeOpenRow: (() => void) | undefined;

function RowWithActions({
  renderBody,
  renderRightActions,
  renderLeftActions,
  onSwipeableRightOpen,
  onSwipeableLeftOpen,
  onSwipeableClose,
  rightActionsStyle,
  leftActionsStyle,
  rightActionsWidth,
  leftActionsWidth,
  dismissed,
  height,
  ref,
  ...thresholds
}: SwipeableProps) {
  const row = useRef<SwipeableMethods>(null);
  useImperativeHandle(
    ref,
    () => ({ close: () => row.current?.close(), openRight: () => row.current?.openRight() }),
    [],
  );
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => row.current?.close(), []);
  function startOpening() {
    if (closeOpenRow !== close) closeOpenRow?.();
    closeOpenRow = close;
    setOpen(true);
  }
  const [keyboardState, setKeyboardState] = useState<'unused' | 'open' | 'closed'>('unused');
  const isOpenedByKey = keyboardState === 'open';

  const collapsed = useTransition(dismissed ?? false);
  const bodyStyle = useAnimatedStyle(() => ({ height: interpolate(collapsed.value, [0, 1], [height, 0]) }));

  useEffect(() => {
    if (!isOpenedByKey) return undefined;
    return back.subscribe(() => {
      close();
      return true;
    });
  }, [isOpenedByKey, close]);

  return (
    <View>
      <Swipeable
        {...thresholds}
        ref={row}
        friction={1}
        overshootLeft={false}
        overshootRight={false}
        // A closed row leaves to the pages around it what it has no use for.
        dragOffsetFromLeftEdge={isOpen || renderLeftActions ? undefined : Number.MAX_SAFE_INTEGER}
        onSwipeableOpenStartDrag={() => {
          ignoreClickAfterDrag();
          startOpening();
        }}
        onSwipeableCloseStartDrag={ignoreClickAfterDrag}
        onSwipeableWillOpen={(direction) => {
          startOpening();
          // Opened by key before its first layout, the row moves the wrong way.
          if (direction === SwipeDirection.RIGHT && !renderLeftActions)
            requestAnimationFrame(() => row.current?.openRight());
        }}
        onSwipeableOpen={(direction) => {
          if (direction === SwipeDirection.LEFT) onSwipeableRightOpen?.();
          else onSwipeableLeftOpen?.();
        }}
        onSwipeableWillClose={() => setOpen(false)}
        onSwipeableClose={() => {
          setKeyboardState((now) => (now === 'open' ? 'closed' : 'unused'));
          onSwipeableClose?.();
        }}
        renderRightActions={(progress, offset) => (
          <ActionsContainer
            renderAction={renderRightActions}
            progress={progress}
            offset={offset}
            style={rightActionsStyle}
            width={rightActionsWidth}
            takesFocus={isOpenedByKey}
          />
        )}
        renderLeftActions={
          renderLeftActions &&
          ((progress, offset) => (
            <ActionsContainer
              renderAction={renderLeftActions}
              progress={progress}
              offset={offset}
              style={leftActionsStyle}
              width={leftActionsWidth}
            />
          ))
        }
      >
        {/* A tap on an open row closes it and does nothing else. */}
        <View style={isOpen && styles.closesOnTap}>{renderBody(bodyStyle)}</View>
      </Swipeable>
      {!dismissed && !isOpen && (
        <KeyboardWay
          takesFocus={keyboardState === 'closed'}
          onPress={() => {
            setKeyboardState('open');
            row.current?.openRight();
          }}
        />
      )}
    </View>
  );
}

/** A row over a panel of actions, which it uncovers when it is dragged to the left. */
function SwipeableRow({
  rightActionsWidth = GridMetrics.currentScreenWidth,
  leftActionsWidth = GridMetrics.currentScreenWidth,
  dismissed = false,
  height = 74,
  swipeable = true,
  renderRightActions,
  ...props
}: Props) {
  if (!swipeable || rightActionsWidth <= 0 || !renderRightActions) return props.renderBody({ height });
  return (
    <RowWithActions
      {...props}
      renderRightActions={renderRightActions}
      rightActionsWidth={rightActionsWidth}
      leftActionsWidth={leftActionsWidth}
      dismissed={dismissed}
      height={height}
    />
  );
}

const styles = StyleSheet.create({
  closesOnTap: { pointerEvents: 'none' },
  keyboardWay: {
    position: 'absolute',
    right: Spacing.s3,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
  },
  unseen: { pointerEvents: 'none' },
  clear: { backgroundColor: 'transparent' },
});

export const Nork__UI_SwipeableRow = Object.assign(SwipeableRow, { ActionsContainer });
