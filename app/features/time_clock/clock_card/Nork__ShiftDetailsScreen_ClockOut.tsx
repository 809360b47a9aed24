/*
 * Fills the ClockBar for someone who is clocked in. Both times run on their own inside TimerTexts,
 * while the label and both actions come from ClockActions.
 */
import { ClockActions, type ClockProps } from '#/features/time_clock/clock_card/ClockActions';
import { ClockBar } from '#/features/time_clock/clock_card/ClockBar';
import { TimerTexts } from '#/features/time_clock/clock_card/TimerTexts';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Theme } from '#/ui/theme/Theme';

const clockOutColor = ColorTools.withAlpha(Theme.Palette.light.pink, 0.8);

/** The bar during work. */
export function Nork__ShiftDetailsScreen_ClockOut(props: ClockProps) {
  const { indigo, black } = Theme.useColors();
  const text = ClockActions.useClockOutLabel(props);
  // The timer's color is a name for the text component, the band's a value. The main button passes
  // finish as false, the stop button as true.
  return (
    <ClockBar
      band={{ timer: <TimerTexts.OnShiftTime {...props} color="lightText" />, color: indigo }}
      total={<TimerTexts.TotalOnShiftDuration timeCard={props.timeCard} color="indigo" />}
      button={{ text, color: clockOutColor, onPress: ClockActions.usePunch(props) }}
      stop={{ color: black, onPress: () => ClockActions.stop(props) }}
    />
  );
}
