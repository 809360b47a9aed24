/*
 * Builds a delete row on the general swipeable row. Opening it asks for confirmation, unless the
 * caller supplies its own handler. Cancelling slides the row shut; confirming collapses it at once
 * and then calls the caller, who receives a function to restore it. The collapsed state lives
 * here, so the row vanishes without waiting for the deletion to finish.
 */
import { memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { DeviceHooks } from '#/core/DeviceHooks';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import {
  Nork__UI_SwipeableRow,
  type RenderBody,
  type SwipeableRowHandle,
} from '#/ui/lists/Nork__UI_SwipeableRow';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

const Styles = {
  rightActions: (palette: ThemePalette) => ({ backgroundColor: palette.red, width: '100%' }) as const,
  ...StyleSheet.create({
    delete: { width: 64, height: '100%', ...NorkStyles.center, marginLeft: GridMetrics.marginSize },
    icon: { height: 32, justifyContent: 'center' },
  }),
};

type RightDeleteButtonProps = { progress: SharedValue<number>; loading?: boolean; buttonLabel?: string };

const RightDeleteButton = memo(function RightDeleteButton({
  progress,
  loading = false,
  buttonLabel = t('delete'),
}: RightDeleteButtonProps) {
  const { white } = Theme.useColors();
  // The icon grows early in the swipe: scale 0.3 at a progress of 0.1, about 0.65 at 0.2, and full
  // size from 0.3 on.
  const grow = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.value, [0, 0.1, 0.3, 1], [0, 0.3, 1, 1]) }],
  }));
  return (
    <View style={Styles.delete}>
      <Animated.View style={[Styles.icon, grow]}>
        {loading ? (
          <Nork__UI_LoadingSpinner color={white} />
        ) : (
          <Nork__UI_Icon.Trash fill="white" stroke="none" width={20} height={20} />
        )}
      </Animated.View>
      <Nork__UI_Text.Footnote color="white">{buttonLabel}</Nork__UI_Text.Footnote>
    </View>
  );
});

type Props = {
  confirmationMessage: string;
  /**
   * The row has shrunk to nothing by now. A deletion that is refused or fails brings it back:
   * `onConfirm={(bringBack) => destroy({ variables, onError: bringBack, onFailure: bringBack })}`.
   */
  onConfirm: (bringBack: () => void) => void;
  renderBody: RenderBody;
  height?: number;
  swipeable?: boolean;
  /** A spinner instead of the trash can. */
  loading?: boolean;
  /**
   * When left undefined, the button falls back to the translated word for deleting.
   */
  buttonLabel?: string;
  /** Instead of the question whether to delete. */
  onSwipeableRightOpen?: () => void;
  ref?: Ref<SwipeableRowHandle>;
};

/** A row that asks whether to delete its item when it is swiped far to the left. */
function SwipeableDeleteRow({
  confirmationMessage,
  onConfirm,
  loading,
  buttonLabel,
  onSwipeableRightOpen,
  ref,
  ...props
}: Props) {
  // The row needs the handle itself to close after a cancel or a failure, so it keeps its own ref
  // and passes the same handle on to the caller.
  const row = useRef<SwipeableRowHandle>(null);
  // While `swipeable` is false only the body is rendered, so the handle is null then.
  useImperativeHandle(ref, () => row.current as SwipeableRowHandle);
  const [dismissed, setDismissed] = useState(false);

  // Both steps are needed: the first restores the height, and the second slides the body back over
  // the red panel, which is still uncovered from the swipe.
  const bringBack = () => {
    setDismissed(false);
    row.current?.close();
  };
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const ask = () =>
    confirmDeletion({
      message: confirmationMessage,
      onConfirm() {
        // Collapsing comes before the callback. If the caller brings the row back synchronously,
        // its `false` is then the last update and wins.
        setDismissed(true);
        onConfirm(bringBack);
      },
      // The row stays open behind the question, so a cancel has to close it.
      onCancel: () => row.current?.close(),
    });

  return (
    <Nork__UI_SwipeableRow
      {...props}
      ref={row}
      dismissed={dismissed}
      rightThreshold={200}
      onSwipeableRightOpen={onSwipeableRightOpen ?? ask}
      renderRightActions={(progress) => (
        <RightDeleteButton progress={progress} loading={loading} buttonLabel={buttonLabel} />
      )}
      rightActionsStyle={Styles.rightActions(Theme.useColors())}
    />
  );
}

export const Nork__UI_SwipeableDeleteRow = Object.assign(SwipeableDeleteRow, { RightDeleteButton, Styles });
