/*
 * Puts a row body over panels of actions that a drag, a key press or the ref handle uncovers.
 * Every opening passes through `startOpening`, which closes the row opened before it through a
 * variable shared by the whole module. The start of closing resets the open flag, and its end
 * updates the keyboard state and informs the caller. A row that cannot be swiped skips all this
 * and renders its body alone.
 */
import {
  type ReactElement,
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
import { type AnimatedStyle, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { back } from '#/platform/back';
import { ignoreClickAfterDrag } from '#/ui/controls/ignoreClickAfterDrag';
import { ActionsContainer, type RenderActions } from '#/ui/lists/ActionsContainer';
import { KeyboardWay } from '#/ui/lists/KeyboardWay';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { useTransition } from '#/ui/theme/useTransition';

export type SwipeableRowHandle = Pick<SwipeableMethods, 'close' | 'openRight'>;
export type RenderBody = (style: StyleProp<AnimatedStyle<ViewStyle>>) => ReactElement | null;

type Props = {
  /** The style carries the row's height, and is to be put on an animated view. */
  renderBody: RenderBody;
  /** How far the row must be dragged to stay open. */
  rightThreshold?: number;
  leftThreshold?: number;
  /**
   * Without these the row is not swipeable at all, even if left actions are given.
   */
  renderRightActions?: RenderActions;
  renderLeftActions?: RenderActions;
  onSwipeableRightOpen?: () => void;
  onSwipeableLeftOpen?: () => void;
  onSwipeableClose?: () => void;
  rightActionsStyle?: StyleProp<ViewStyle>;
  leftActionsStyle?: StyleProp<ViewStyle>;
  /**
   * Zero or less turns swiping off.
   */
  rightActionsWidth?: number;
  leftActionsWidth?: number;
  /** Lets the row shrink to nothing. */
  dismissed?: boolean;
  height?: number;
  swipeable?: boolean;
  ref?: Ref<SwipeableRowHandle>;
};

/**
 * The picked props are required here because `SwipeableRow` has filled in their defaults or
 * checked them by then.
 */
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
  // The methods look up `row.current` when called, so the handle can stay the same object for the
  // life of the row, and a call after unmounting does nothing.
  useImperativeHandle(
    ref,
    () => ({ close: () => row.current?.close(), openRight: () => row.current?.openRight() }),
    [],
  );
  const [isOpen, setOpen] = useState(false);
  // The identity must stay stable, because `startOpening` compares it with the registered
  // function. A new function on each render would make the row take itself for another one and
  // close itself.
  const close = useCallback(() => row.current?.close(), []);
  // A drag runs this twice, at its start and when the row settles open; the second time the row
  // finds its own `close` registered and leaves itself alone. If the registered row has unmounted,
  // its ref is null and closing it has no effect.
  function startOpening() {
    if (closeOpenRow !== close) closeOpenRow?.();
    closeOpenRow = close;
    setOpen(true);
  }
  // Tracks where the focus belongs. A key press sets 'open' and the right panel takes the focus;
  // when that row has closed, 'closed' hands the focus back to the keyboard control. A later close
  // after a drag resets it to 'unused', so dragging does not move the focus.
  const [keyboardState, setKeyboardState] = useState<'unused' | 'open' | 'closed'>('unused');
  const isOpenedByKey = keyboardState === 'open';

  // The body height follows the transition: with a height of 74, a row half collapsed is 37 high.
  const collapsed = useTransition(dismissed ?? false);
  const bodyStyle = useAnimatedStyle(() => ({ height: interpolate(collapsed.value, [0, 1], [height, 0]) }));

  useEffect(() => {
    // The back action is claimed only while a key holds the row open. The result of `subscribe` is
    // returned as the effect's cleanup, which ends the claim on closing or unmounting.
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
          // Covers openings that began without a drag, by key or through the handle.
          startOpening();
          // Opened by key before its first layout, the row moves the wrong way.
          if (direction === SwipeDirection.RIGHT && !renderLeftActions)
            requestAnimationFrame(() => row.current?.openRight());
        }}
        onSwipeableOpen={(direction) => {
          // The direction is that of the movement: a row that moves left uncovers the panel on its
          // right.
          if (direction === SwipeDirection.LEFT) onSwipeableRightOpen?.();
          else onSwipeableLeftOpen?.();
        }}
        onSwipeableWillClose={() => {
          // A browser sends the tap that closes the row once more, as a click on its content.
          ignoreClickAfterDrag();
          // Cleared when closing starts and not when it ends, so the content accepts taps again
          // and the keyboard control is back during the animation.
          setOpen(false);
        }}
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
  // The body gets a plain fixed height here, so `dismissed` does not shrink it and the ref is not
  // filled. Switching `swipeable` changes the element tree, so the body remounts and loses its
  // local state.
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

/**
 * Touches pass through the content to the swipeable around it, which handles the closing tap.
 */
const styles = StyleSheet.create({ closesOnTap: { pointerEvents: 'none' } });

export const Nork__UI_SwipeableRow = Object.assign(SwipeableRow, { ActionsContainer });
