/*
 * Turns a long swipe on an open shift into a claim. Opening the right side calls `askAndClaim`
 * with a callback that closes the row, and while the claim runs a spinner takes the place of the
 * icon behind the card. The hook also gets a second callback, which asks for an app review when
 * one is due.
 */
import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import { ShiftDayRow } from '#/features/shifts/sections/DayRows';
import { useAskAndClaim } from '#/features/shifts/useAskAndClaim';
import type { Shift } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { InAppReview } from '#/session/InAppReview';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SwipeableRow, type SwipeableRowHandle } from '#/ui/lists/Nork__UI_SwipeableRow';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const height = Nork__UI_ShiftInfoRow.defaultHeight;

function RightActions({ progress, loading }: { progress: SharedValue<number>; loading: boolean }) {
  const { indigo, white } = Theme.useColors();
  // The icon grows with the swipe: at a progress of 0.1 it has 0.3 of its size, at 0.2 it has
  // 0.65, and from 0.3 on it is full. Clamping keeps it from growing further.
  const growing = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.value, [0, 0.1, 0.3], [0, 0.3, 1], 'clamp') }],
  }));
  return (
    <View style={[styles.panel, { backgroundColor: indigo }]}>
      <View style={styles.content}>
        <Animated.View style={[styles.icon, growing]}>
          {loading ? (
            <Nork__UI_LoadingSpinner color={white} />
          ) : (
            <Nork__UI_Icon.TrayAndArrowDownIcon width={24} height={24} fill="white" stroke="none" />
          )}
        </Animated.View>
        <Nork__UI_Text.Footnote color="white">{t('claim')}</Nork__UI_Text.Footnote>
      </View>
    </View>
  );
}

type Props = { shift: Shift; firstItemOfDay?: boolean };

/** An open shift, which a long swipe claims. The row comes back however the claim ends. */
export const Nork__OpenShiftsScreen_RowItem = memo(function RowItem({
  shift,
  firstItemOfDay = false,
}: Props) {
  const row = useRef<SwipeableRowHandle>(null);
  const isReviewDue = InAppReview.useShouldAskForInAppReview();
  const askForReview = InAppReview.useAskForInAppReview();
  // When no review is due, the callback ends at `false` and asks for nothing.
  const [askAndClaim, claiming] = useAskAndClaim(shift.id, () => isReviewDue && askForReview());
  // A shift that is no longer `OPENING` keeps its card but cannot be swiped. There is no button to
  // press here: opening the row is itself the request, which is why the threshold of 200 is far
  // longer than a casual swipe.
  return (
    <Nork__UI_SwipeableRow
      ref={row}
      height={height}
      swipeable={shift.state === 'OPENING'}
      rightThreshold={200}
      renderBody={() => <ShiftDayRow shift={shift} firstItemOfDay={firstItemOfDay} />}
      renderRightActions={(progress) => <RightActions progress={progress} loading={claiming} />}
      onSwipeableRightOpen={() => askAndClaim(() => row.current?.close())}
    />
  );
});

/**
 * The panel is as wide as the screen, so its colour fills the space however far the card is
 * dragged.
 */
const styles = StyleSheet.create({
  panel: { width: GridMetrics.currentScreenWidth, height, padding: Spacing.s4, alignItems: 'flex-start' },
  content: { minWidth: 64, alignItems: 'center' },
  icon: { height: 32, ...NorkStyles.center },
});
