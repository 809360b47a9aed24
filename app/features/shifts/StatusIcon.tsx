/*
 * Draws a shift state as a round badge. The state is looked up twice: first for a white mark, then
 * for a plain colour, which only counts when there is no mark. Both lookups take any string, and
 * one that they don't know leaves an empty circle of the same size, so rows stay aligned.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { ColorTools } from '#/ui/theme/ColorTools';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const mark = { width: 10, height: 10, fill: 'white', stroke: 'none' } as const;
const plainColors: Partial<Record<string, 'green' | 'orange' | 'pink'>> = {
  ON_SHIFT: 'green',
  ON_BREAK: 'orange',
  LATE: 'pink',
};

function markOf(state: string) {
  switch (state) {
    case 'ASSIGNED':
    case 'OPENING':
      return <Nork__UI_Icon.AssignedShiftQuestionMarkIcon {...mark} />;
    case 'READY':
    case 'CONFIRMED':
      return <Nork__UI_Icon.ConfirmedShiftCheckmarkIcon {...mark} />;
    case 'DRAFT':
      return <Nork__UI_Icon.DraftShiftThreeDotsIcon {...mark} />;
    // The second checkmark is pulled 5.5 to the left, over the first. The pair is then 10 + 10 -
    // 5.5 = 14.5 wide and fits the circle of 22.
    case 'FINISHED':
      return (
        <>
          <Nork__UI_Icon.ConfirmedShiftCheckmarkIcon {...mark} />
          <View style={styles.overlapping}>
            <Nork__UI_Icon.ConfirmedShiftCheckmarkIcon {...mark} />
          </View>
        </>
      );
    case 'REJECTED':
      return <Nork__UI_Icon.RejectedShiftXMarkIcon {...mark} />;
    case 'ABSENT':
      return <Nork__UI_Icon.AbsentShiftExclamationMarkIcon {...mark} />;
    default:
      return undefined;
  }
}

/** The round icon of a shift state. A state that has none keeps the room. */
export function StatusIcon({ state }: { state: string }) {
  const palette = Theme.useColors();
  const content = markOf(state);
  const plain = plainColors[state];
  // DRAFT has a mark and gets the label colour at 0.42, LATE has none and gets pink, and PROCESSED
  // has neither, so its background stays undefined.
  const backgroundColor = content ? ColorTools.withAlpha(palette.label, 0.42) : plain && palette[plain];
  return <View style={[styles.circle, { backgroundColor }]}>{content}</View>;
}

const styles = StyleSheet.create({
  circle: { width: 22, height: 22, borderRadius: 11, flexDirection: 'row', ...NorkStyles.center },
  overlapping: { marginLeft: -5.5 },
});
