/*
 * Shows the age of a moment as a small pale text, and wraps it in a popover that holds the date
 * with the time of day on a second line. The age is worked out within a clock hook, while the
 * exact time is formatted from the same `time` with the function that another hook supplies.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ClockHooks } from '#/core/time/ClockHooks';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { Popover } from '#/ui/overlays/Popover';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Footnote } = Nork__UI_Text;

const Styles = StyleSheet.create({
  popableContent: { paddingHorizontal: Spacing.s2, paddingVertical: Spacing.s1 },
});

/**
 * `style` goes to the age itself and `popableStyle` to the popover around it; the padding of what
 * pops up is fixed.
 */
type Props = { time: Date; style?: StyleProp<TextStyle>; popableStyle?: StyleProp<ViewStyle> };

/** How long ago something happened. A press tells when exactly. */
function RelativeTime({ time, style, popableStyle }: Props) {
  const formatHourMin = TimeFormatHooks.useFormatHourMin();
  // With the clock at 17:07, a `time` of 17:05 gives "2 mins ago".
  const age = ClockHooks.useByClock(() => DateFormat.toRelativeTimeString(time));
  return (
    <Popover
      style={popableStyle}
      content={
        <View style={Styles.popableContent}>
          <Footnote color="white">{`${DateFormat.formatShortDate(time)}\n${formatHourMin(time)}`}</Footnote>
        </View>
      }
    >
      <Footnote color="secondaryLabel" style={style}>
        {age}
      </Footnote>
    </Popover>
  );
}

export const Nork__UI_RelativeTime = Object.assign(RelativeTime, { Styles });
