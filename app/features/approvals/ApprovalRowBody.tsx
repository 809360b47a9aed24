/*
 * Lays out one pressable row of fixed height: an optional avatar, the caller's lines stacked in
 * the width that remains, and a chevron at the right edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwipeRow } from '#/features/approvals/SwipeRow';
import { useRowLooks } from '#/features/approvals/useRowLooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { onPress: () => void; avatar?: ReactNode; children: ReactNode };

/** The lines of a row and its chevron, on a ground that hides the buttons of a `SwipeRow`. */
export function ApprovalRowBody({ onPress, avatar, children }: Props) {
  // The ground goes on the touchable and not on the padded row inside it, so it covers the side
  // margins too.
  const { ground } = useRowLooks();
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" style={ground} onPress={onPress}>
      <View style={styles.row}>
        {avatar}
        <View style={styles.lines}>{children}</View>
        <Nork__UI_Icon.RightChevron width={10} height={16} fill="separator" stroke="none" />
      </View>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * Sharing `SwipeRow.height` keeps the row level with its buttons, so longer children don't stretch
 * it. `flex: 1` on the lines pushes the chevron to the edge.
 */
const styles = StyleSheet.create({
  row: {
    height: SwipeRow.height,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: GridMetrics.marginSize,
  },
  lines: { flex: 1, gap: 2, marginRight: Spacing.s3 },
});
