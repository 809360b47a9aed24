/*
 * Fills the ClockBar for someone who isn't clocked in. The label and the press come from
 * ClockActions, and the card's state decides between a lone button and the full bar with break
 * timer, total and stop.
 */
import { Duration } from '#/core/time/Duration';
import { ClockActions, type ClockProps } from '#/features/time_clock/clock_card/ClockActions';
import { ClockBar } from '#/features/time_clock/clock_card/ClockBar';
import { TimerTexts } from '#/features/time_clock/clock_card/TimerTexts';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

/** The bar before work, and during a break. */
export function Nork__ShiftDetailsScreen_ClockIn(props: ClockProps) {
  const { indigo, tertiarySystemGroupedBackground: color } = Theme.useColors();
  const { state, totalDuration } = props.timeCard;
  // Built before the branch below, since usePunch is a hook and has to run in each render.
  const button = {
    text: ClockActions.clockInLabel(props),
    color: indigo,
    onPress: ClockActions.usePunch(props),
  };
  if (state !== 'CLOCKED_OUT') return <ClockBar button={button} />;
  // The total needs no timer: it stands still during a break.
  return (
    <ClockBar
      band={{ timer: <TimerTexts.OnBreakTime {...props} />, color }}
      total={
        <Nork__UI_Text.Headline color="indigo">
          {Duration.minutesToShortString(totalDuration)}
        </Nork__UI_Text.Headline>
      }
      button={button}
      stop={{ color, onPress: () => ClockActions.stop(props) }}
    />
  );
}
