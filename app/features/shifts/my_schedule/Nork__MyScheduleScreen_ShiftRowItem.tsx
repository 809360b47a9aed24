/*
 * Puts a shift into a swipeable row whose right side holds the answers that the policy allows:
 * reject, confirm or trade. The row filters the list of buttons as it renders, and the number left
 * sets the width of the panel. The buttons get a callback that closes the row through its ref;
 * rejecting and confirming pass it to their hooks, while trading calls it after a delay. Closing
 * the row also marks the swipe hint as seen, as long as the hint is on.
 */
import { memo, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { ShiftAnswerHooks } from '#/features/shifts/ShiftAnswerHooks';
import { ShiftDayRow } from '#/features/shifts/sections/DayRows';
import type { Shift } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SwipeableRow, type SwipeableRowHandle } from '#/ui/lists/Nork__UI_SwipeableRow';
import { useSwipeHint } from '#/ui/lists/useSwipeHint';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Shared by the row, its panel and the buttons, so that the actions fill the row from top to
 * bottom.
 */
const height = 84;
/**
 * The panel is as wide as this times the number of allowed actions: two make 168, none makes 0.
 */
const buttonWidth = 84;
/** By then the next screen covers the row. */
const closeDelay = 1200;

/**
 * `look` picks the colour and the icon, and it is also the translation key of the caption.
 */
type ActionProps = { look: 'confirm' | 'cannot_work'; loading?: boolean; onPress: () => void };

function Action({ look, ...button }: ActionProps) {
  const { indigo, pink, white } = Theme.useColors();
  const isConfirm = look === 'confirm';
  return (
    <Nork__UI_Button
      {...button}
      loadingColor={white}
      style={[styles.button, { backgroundColor: isConfirm ? indigo : pink }]}
    >
      <View style={styles.icon}>
        {isConfirm ? (
          <Nork__UI_Icon.Checkmark width={24} height={24} fill="white" stroke="none" />
        ) : (
          <Nork__UI_Icon.CannotWorkIcon width={24} height={18} fill="white" stroke="none" />
        )}
      </View>
      <Nork__UI_Text.Caption2 color="white" style={NorkStyles.textCenter}>
        {t(look)}
      </Nork__UI_Text.Caption2>
    </Nork__UI_Button>
  );
}

type ButtonProps = { shift: Shift; closeSwipe: () => void };

function RejectButton({ shift, closeSwipe }: ButtonProps) {
  // The hook receives `closeSwipe`, so the moment at which the row closes is up to the hook and
  // not to this button.
  const [askAndReject, rejecting] = ShiftAnswerHooks.useAskAndReject(shift.id);
  return <Action look="cannot_work" loading={rejecting} onPress={() => askAndReject(closeSwipe)} />;
}

function ConfirmButton({ shift, closeSwipe }: ButtonProps) {
  const [confirm, confirming] = ShiftAnswerHooks.useConfirm(shift.id);
  return <Action look="confirm" loading={confirming} onPress={() => confirm(closeSwipe)} />;
}

function TradeButton({ shift, closeSwipe }: ButtonProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the list before the delay is over cancels the close. The ref is read at cleanup, so it
  // is the latest timer that gets cleared.
  useEffect(() => () => clearTimeout(timer.current), []);
  function trade() {
    navigate('TRADE_SHIFT_STACK', { screen: 'CANNOT_WORK_SCREEN', params: { shiftId: shift.id } });
    // A second press starts the delay again. Without this the earlier timer would still run, and
    // the ref would no longer hold it for the cleanup.
    clearTimeout(timer.current);
    timer.current = setTimeout(closeSwipe, closeDelay);
  }
  return <Action look="cannot_work" onPress={trade} />;
}

function Panel({ children }: { children: ReactNode }) {
  return <View style={styles.panel}>{children}</View>;
}

const SwipeButtons = Object.assign(Panel, { RejectButton, ConfirmButton, TradeButton });

/**
 * The first of a pair is the action to ask the policy about and also the React key. The order here
 * is the order on the screen.
 */
const buttons = [
  ['reject', RejectButton],
  ['confirm', ConfirmButton],
  ['trade', TradeButton],
] as const;

type Props = {
  shift: Shift;
  /** Closes the actions when it turns true. */
  shouldCloseSwipe?: boolean;
  firstItemOfDay?: boolean;
  /** The hint: the actions open by themselves, and closing them marks it as seen. */
  showSwipeButtons?: boolean;
};

/** A shift over the actions of its assignee. For anybody else it is the card alone. */
function ShiftRowItem({
  shift,
  shouldCloseSwipe = false,
  firstItemOfDay = false,
  showSwipeButtons = false,
}: Props) {
  const dispatch = AppStore.useDispatch();
  const can = PolicyHooks.useNorkShiftPolicy(shift);
  const row = useRef<SwipeableRowHandle>(null);
  const allowed = buttons.filter(([action]) => can(action));

  useEffect(() => {
    // Runs on mount and when the flag changes. A row that is swiped open again while the flag
    // stays true is not closed by this.
    if (shouldCloseSwipe) row.current?.close();
  }, [shouldCloseSwipe]);

  // Without an allowed action the panel has no width, so there is nothing for the hint to show.
  useSwipeHint(row, showSwipeButtons && allowed.length > 0);

  return (
    <Nork__UI_SwipeableRow
      ref={row}
      height={height}
      rightActionsWidth={buttonWidth * allowed.length}
      rightThreshold={100}
      renderBody={() => <ShiftDayRow shift={shift} firstItemOfDay={firstItemOfDay} />}
      renderRightActions={() => (
        <SwipeButtons>
          {allowed.map(([action, Button]) => (
            <Button key={action} shift={shift} closeSwipe={() => row.current?.close()} />
          ))}
        </SwipeButtons>
      )}
      onSwipeableClose={() => {
        // With the hint off, closing the row dispatches nothing.
        if (showSwipeButtons) dispatch(AppAction.Walkthrough.MarkShiftItemSwipeButtonViewed());
      }}
    />
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', height },
  button: { width: buttonWidth, height, paddingHorizontal: Spacing.s1 },
  icon: { height: 24, justifyContent: 'center', marginBottom: Spacing.s1 },
});

/**
 * The extras are attached to the result of `memo`, which does not carry over properties set on the
 * function it wraps.
 */
export const Nork__MyScheduleScreen_ShiftRowItem = Object.assign(memo(ShiftRowItem), {
  SwipeButtons,
  height,
  buttonWidth,
});
