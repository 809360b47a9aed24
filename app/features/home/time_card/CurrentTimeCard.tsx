/*
 * Decides what the card for current work says and hands it to CardFrame. A card with a shift shows
 * the shift's hours, its lateness and a note about the unpaid break; one without a shift shows its
 * own start time and an "unscheduled" mark. Both take their line from the latest punch once there
 * is one to report, and fall back to a text for the time before work.
 */
import { StyleSheet, View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { CardFrame, type StateLine } from '#/features/home/time_card/CardFrame';
import { openShift } from '#/features/home/time_card/UpcomingShift';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import { useLateness } from '#/features/shifts/useLateness';
import { ClockActions, type ClockProps } from '#/features/time_clock/clock_card/ClockActions';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PunchTimes } from '#/rules/PunchTimes';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Theme } from '#/ui/theme/Theme';

/** "You've clocked in at …" and "You've clocked out at …", on the time card's own clock. */
function usePunchLines({ punches, timezone }: FullTimeCard) {
  // The hook is called once here, so that the returned `lineOf` is a plain function that callers
  // may use inside conditions.
  const format = TimeFormatHooks.useFormatHourMin();
  function lineOf(type: 'CLOCK_IN' | 'CLOCK_OUT'): StateLine | undefined {
    // Relies on punches being ordered from oldest to newest. After in, out, in, the CLOCK_IN found
    // is the return from the break, not the start of the day.
    const punch = punches.findLast(({ punchType }) => punchType === type);
    if (!punch) return undefined;
    const deviceZone = Intl.DateTimeFormat().resolvedOptions().timeZone;
    // The zone is named just when it differs from the device's, as in " (Asia/Kathmandu)". The
    // leading space belongs to the value, so the translation has to join it directly to the text
    // before it.
    const values = {
      time: format(ZonedTime.utcToZonedTime(punch.atTime, timezone)),
      timezone: DateFormat.sameTimeZone(deviceZone, timezone) ? '' : ` (${timezone})`,
    };
    // Light text for the indigo band of a clocked-in card, indigo for the plain ground of a break.
    return type === 'CLOCK_IN'
      ? { text: t('today_shift_item.clocked_in_at', values), color: 'lightText' }
      : { text: t('today_shift_item.clocked_out_at', values), color: 'indigo' };
  }
  return lineOf;
}

function useBreakNote(clock: Required<ClockProps>): string | undefined {
  const { autoDeductUnpaidBreaks } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  const { timeCard, shift } = clock;
  // The note is for someone at work who still has break left to take. The tests show the edge for
  // a 30-minute allowance: 25 minutes used keep the note, 26 remove it.
  if (timeCard.state !== 'CLOCKED_IN' || ClockActions.isBreakNearlyUsed(clock)) return undefined;
  // `breakDuration` is in minutes: 30 reads "30m".
  const values = { duration: Duration.durationToShortString(0, 0, shift.breakDuration) };
  if (!autoDeductUnpaidBreaks) return t('shift_details_screen.unpaid_break_note', values);
  // With automatic deduction on, one completed break is enough to switch from "will be" to "will
  // not be" deducted.
  return PunchTimes.completedBreakMinutes(timeCard.punches) > 0
    ? t('shift_details_screen.no_auto_deduct_unpaid_break_note', values)
    : t('shift_details_screen.auto_deduct_unpaid_break_note', values);
}

function Scheduled(clock: Required<ClockProps>) {
  const { timeCard, shift } = clock;
  const lineOf = usePunchLines(timeCard);
  // Falsy when there is no lateness to report, which leaves the state line empty.
  const distance = useLateness(shift);
  function stateLine(): StateLine | undefined {
    // The buttons and the timer follow the card, which may be newer than the shift: a punch on another phone.
    if (timeCard.state === 'CLOCKED_IN') return lineOf('CLOCK_IN');
    if (timeCard.state === 'CLOCKED_OUT') return lineOf('CLOCK_OUT');
    // The shift's state counts only after the card's two punched states have been ruled out. A
    // shift that is neither punched nor READY gets the red line, such as "1 hour 5 minutes late".
    if (shift.state === 'READY') return { text: t('today_shift'), color: 'indigo' };
    return distance ? { text: t('today_shift_item.late', { distance }), color: 'red' } : undefined;
  }
  return (
    <CardFrame
      clock={clock}
      stateLine={stateLine()}
      times={Nork__UI_ShiftInfoRow.useTimeRange(shift)}
      note={useBreakNote(clock)}
      onPress={() => openShift(shift)}
    />
  );
}

/** On a ground of its own, because the label's tint can't be read on the indigo band. */
function UnscheduledPill() {
  const { orange, secondarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <Nork__UI_Label.BaseLabel text={t('unscheduled')} color={orange} />
    </View>
  );
}

/**
 * Has no shift to compare with, so it knows neither lateness nor a break note, and the end of its
 * times stays open: "__ - ..." until there is a start time.
 */
function Unscheduled({ timeCard }: { timeCard: FullTimeCard }) {
  const { id, state, startTime, timezone } = timeCard;
  const format = TimeFormatHooks.useFormatShortTime();
  const lineOf = usePunchLines(timeCard);
  function stateLine(): StateLine | undefined {
    if (state === 'CLOCKED_IN') return lineOf('CLOCK_IN');
    if (state === 'CLOCKED_OUT') return lineOf('CLOCK_OUT');
    return state === 'READY' ? { text: t('unscheduled_shift'), color: 'indigo' } : undefined;
  }
  // Has to come after the hooks above: a card that finishes while mounted would otherwise render
  // with fewer hooks, which React rejects.
  if (state === 'FINISHED') return null;
  return (
    <CardFrame
      clock={{ timeCard }}
      stateLine={stateLine()}
      pill={state !== 'READY' && <UnscheduledPill />}
      times={`${startTime ? format(ZonedTime.utcToZonedTime(startTime, timezone)) : '__'} - ...`}
      onPress={() => navigate('TIMECARD_DETAILS_SCREEN', { id, headerBackTitle: t('home') })}
    />
  );
}

/**
 * The two are different component types, so a card that gains a shift is mounted anew and its
 * delayed look starts over.
 */
function Card({ timeCard, shift }: ClockProps) {
  return shift ? <Scheduled timeCard={timeCard} shift={shift} /> : <Unscheduled timeCard={timeCard} />;
}

const styles = StyleSheet.create({ pill: { borderRadius: 100 } });

export const CurrentTimeCard = Object.assign(Card, { Scheduled, Unscheduled });
