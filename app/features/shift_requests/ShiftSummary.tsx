/*
 * Shows the date, the times and the place of a shift as a few lines of text. `ShiftSummary` moves
 * start and end to the shift's time zone, `clock` and `ending` turn each into a main text with an
 * optional addition, and `Time` draws that pair. `placeOf` is exported as well, for views that
 * show the place without the times.
 */
import { StyleSheet, View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { TimesArrow } from '#/features/shifts/DateAndTime';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Headline, Body, Footnote } = Nork__UI_Text;

/** "Server @ Terrace", or the one that is set. */
export const placeOf = ({ group, jobSite }: Pick<Shift, 'group' | 'jobSite'>) =>
  [group?.name, jobSite?.name].filter(Boolean).join(' @ ');

function Time({ text, addition }: { text: string; addition?: string }) {
  return (
    <Headline>
      {text}
      {addition ? <Body color="secondaryLabel">{` ${addition}`}</Body> : null}
    </Headline>
  );
}

type Props = {
  shift: Shift;
  /** "CL" or "BD" for a shift without a fixed end. */
  showsEndType?: boolean;
  /** AM and PM are lighter than the time. */
  dimsMarker?: boolean;
};

/** Day, times, position and job site of a shift, on the clock of its own time zone. */
export function ShiftSummary({ shift, showsEndType = false, dimsMarker = true }: Props) {
  const can = PolicyHooks.useNorkGeneralPolicy();
  const is24h = TimeFormatHooks.useIs24hTimeFormat();
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const start = ZonedTime.utcToZonedTime(shift.startTime, shift.timezone);
  const end = ZonedTime.utcToZonedTime(shift.endTime, shift.timezone);
  const place = placeOf(shift);

  // With a 24-hour clock, or without `dimsMarker`, the formatted time is one piece. Otherwise half
  // past two in the afternoon becomes "02:30" with its marker as the lighter addition.
  const clock = (date: Date) =>
    is24h || !dimsMarker
      ? { text: formatTime(date) }
      : { text: DateFormat.format(date, 'hh:mm'), addition: DateFormat.formatAP(date) };

  function ending() {
    // This is false when `showsEndType` is off. False matches neither of the two types below, so
    // the plain end time is shown.
    const endType = showsEndType && shift.endType;
    if (endType !== 'CLOSE' && endType !== 'BUSINESS_DECLINE') return clock(end);
    // The hour behind "CL" is shown in brackets to any viewer, the one behind "BD" only to
    // somebody who may manage shifts in this schedule. Others see "BD" alone, as an undefined
    // addition draws nothing.
    const isTold = endType === 'CLOSE' || can('Shift_Manage', shift.schedule.id);
    return { text: endType === 'CLOSE' ? 'CL' : 'BD', addition: isTold ? `(${formatTime(end)})` : undefined };
  }

  return (
    <>
      <Headline>{DateFormat.formatShortDate(start)}</Headline>
      <View style={styles.times}>
        <Time {...clock(start)} />
        <TimesArrow start={start} end={end} />
        <Time {...ending()} />
      </View>
      {!!place && <Footnote style={styles.place}>{place}</Footnote>}
    </>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: Spacing.s1 },
  place: { marginTop: Spacing.s2 },
});
