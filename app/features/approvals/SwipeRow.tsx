import { type ReactElement, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SwipeButton } from '#/features/approvals/SwipeActions';
import { Nork__UI_SwipeableRow, type SwipeableRowHandle } from '#/ui/lists/Nork__UI_SwipeableRow';
import { useSwipeHint } from '#/ui/lists/useSwipeHint';
import { GridMetrics } from '#/ui/theme/GridMetrics';

const height = 92;
const buttonWidth = 92;
/** Of an open row this much stays, to be tapped or swiped back. */
const grip = 44;

type Props<Item, Action extends string> = {
  record: Item;
  buttons: Record<Action, SwipeButton<Item>>;
  /** The allowed ones, from left to right. Without any the row doesn't swipe. */
  actions: readonly NoInfer<Action>[];
  inActiveTab: boolean;
  /** Given, the row opens by itself after a second, and says when it has been closed again. */
  onHintSeen?: () => void;
  /** The row's body, `SwipeRow.height` high, on a ground that hides the buttons. */
  children: ReactElement;
};

function Row<Item, Action extends string>({
  record,
  buttons,
  actions,
  inActiveTab,
  onHintSeen,
  children,
}: Props<Item, Action>) {
  const row = useRef<SwipeableRowHandle>(null);
  const wasOpened = useRef(false);

  useEffect(() => {
    if (!inActiveTab) row.current?.close();
  }, [inActiveTab]);

  useSwipeHint(row, !!onHintSeen && inActiveTab && actions.length > 0);

  function closeSwipe() {
    row.current?.close();
    // An approved row is gone before it has closed.
    onHintSeen?.();
  }

  const width = Math.min(actions.length * buttonWidth, GridMetrics.currentScreenWidth - grip);
  return (
    <Nork__UI_SwipeableRow
      ref={row}
      height={height}
      rightThreshold={100}
      rightActionsWidth={width}
      onSwipeableRightOpen={() => {
        wasOpened.current = true;
      }}
      onSwipeableClose={() => {
        if (wasOpened.current) onHintSeen?.();
        wasOpened.current = false;
      }}
      renderBody={() => children}
      // The buttons mount when the row first opens, and stay: a request of theirs can outlast its closing.
      renderRightActions={(_progress, _offset, wasSeen) => (
        <View style={[styles.buttons, { width }]}>
          {wasSeen &&
            actions.map((action) => {
              const Button: SwipeButton<Item> = buttons[action];
              return <Button key={action} record={record} closeSwipe={closeSwipe} />;
            })}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', height } });

/** A row of timesheets or leave over its buttons. It closes when its tab is left. */
export const SwipeRow = Object.assign(Row, { height });
