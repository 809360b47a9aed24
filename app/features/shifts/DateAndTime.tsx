/*
 * Shows a time range as start, arrow and end over the date of the start. `DateAndTime` feeds it a
 * shift and chooses how the end reads, while `TimeRangeRow` also serves ranges that have not
 * ended. The row turns both instants into zoned dates once, and all parts below it format those
 * without converting again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Title2, Title2Regular, Body, Caption2 } = Nork__UI_Text;

type Props = {
  shift: Pick<Shift, 'startTime' | 'endTime' | 'endType' | 'timezone'> & { schedule: { id: string } };
};

function Time({ text, addition }: { text: string; addition?: string }) {
  return (
    <Title2>
      {text}
      {addition ? <Title2Regular color="secondaryLabel">{` ${addition}`}</Title2Regular> : null}
    </Title2>
  );
}

/**
 * On the 12-hour clock the half of the day goes in the lighter addition: 14:05 becomes '02:05'
 * followed by the afternoon mark.
 */
function ClockTime({ date }: { date: Date }) {
  return TimeFormatHooks.useIs24hTimeFormat() ? (
    <Time text={DateFormat.formatHourMin24h(date)} />
  ) : (
    <Time text={DateFormat.format(date, 'hh:mm')} addition={DateFormat.formatAP(date)} />
  );
}

/**
 * Some shifts end with an event instead of a fixed time, so 'CL' or 'BD' stands in for the clock.
 * The hooks run before the first return, as React needs them in the same order at each render.
 */
function End({ shift, end }: Props & { end: Date }) {
  const can = PolicyHooks.useNorkGeneralPolicy();
  const planned = `(${TimeFormatHooks.useFormatHourMin()(end)})`;
  if (shift.endType === 'CLOSE') return <Time text="CL" addition={planned} />;
  if (shift.endType !== 'BUSINESS_DECLINE') return <ClockTime date={end} />;
  // The planned end shows only to those who may manage shifts in this schedule; others see 'BD'
  // alone. For 'CLOSE' everyone sees it.
  return <Time text="BD" addition={can('Shift_Manage', shift.schedule.id) ? planned : undefined} />;
}

/** Start, end and day of a shift, on the clock of its own time zone. */
export function DateAndTime({ shift }: Props) {
  const { startTime, endTime, timezone } = shift;
  return (
    <TimeRangeRow
      startTime={startTime}
      endTime={endTime}
      timezone={timezone}
      renderEnd={(end) => <End shift={shift} end={end} />}
    />
  );
}

/** From a start to an end, with a moon over it when that is on another day. Both are zoned dates. */
export function TimesArrow({ start, end }: { start: Date; end?: Date | null }) {
  // The days are compared, not the hours: 22:00 to 06:00 gets the moon, 09:00 to 17:00 does not,
  // and without an end there is none.
  const { separator } = Theme.useColors();
  return (
    <View style={styles.arrow}>
      {end && CalendarDay.of(start) !== CalendarDay.of(end) && <Caption2 style={styles.moon}>🌓</Caption2>}
      <Nork__UI_Icon.RightArrowIcon width={13} height={10} stroke={separator} />
    </View>
  );
}

type RangeProps = {
  startTime: Date;
  /** Absent while the work goes on. */
  endTime?: Date | null;
  timezone: string;
  renderEnd?: (end: Date) => ReactNode;
};

/**
 * Without `renderEnd` the end is a plain clock time. It is called only when there is an end, and
 * gets the zoned date.
 */
export function TimeRangeRow({
  startTime,
  endTime,
  timezone,
  renderEnd = (end) => <ClockTime date={end} />,
}: RangeProps) {
  // A zoned date carries the wall clock of `timezone` in its local fields, so it is fit for
  // formatting but no longer the true instant. Converting it a second time would shift the hours
  // again.
  const start = ZonedTime.utcToZonedTime(startTime, timezone);
  // A missing end passes through unconverted, and the row then shows '...' in its place.
  const end = endTime && ZonedTime.utcToZonedTime(endTime, timezone);
  return (
    <Nork__UI_RowItem
      containerStyle={styles.row}
      renderLeftIcon={() => (
        <Nork__UI_Icon.CalendarShiftIcon width={28} height={28} fill="tertiaryLabel" stroke="none" />
      )}
      renderBody={() => (
        <>
          <View style={styles.times}>
            <ClockTime date={start} />
            <TimesArrow start={start} end={end} />
            {end ? renderEnd(end) : <Time text="..." />}
          </View>
          <Body color="secondaryLabel">{DateFormat.formatFullDate(start)}</Body>
        </>
      )}
    />
  );
}

/**
 * The moon is placed absolutely above the arrow, so it takes no room and the times stay put
 * whether it shows or not.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: Spacing.s4 },
  times: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: Spacing.s1 },
  arrow: { width: 25, alignItems: 'center' },
  moon: { position: 'absolute', top: -12 },
});
