/*
 * Draws the rows of a clock timeline: a heading, punches, finishes, breaks and a total. Except for
 * the total, they share one grid of three flexible columns and a marks column of fixed width, so
 * values line up under their headings without a table. Punches and finishes pass their cells to
 * one pressable row, which adds the marks and the chevron. No state is kept here: times, durations
 * and flags come in as props, and times are shown in the timezone given with them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Headline, SubHead, Footnote } = Nork__UI_Text;
const { ExclamationMarkBubbleIcon, ExclamationMarkTriangleIcon, InformationIcon, RightChevron, StopIcon } =
  Nork__UI_Icon;

/**
 * Three marks of 15 and the chevron of 8 take 53 of the 62 in `styles.marks`, which leaves 9 for
 * the three gaps. A larger mark needs a wider column there.
 */
const mark = { width: 15, height: 15, stroke: 'none' } as const;

function Header() {
  return (
    <View style={[styles.row, styles.header]}>
      {(['timesheet_form_screen.in', 'timesheet_form_screen.out', 'duration'] as const).map((key) => (
        <Footnote key={key} color="secondaryLabel" style={[styles.cell, NorkStyles.textUppercase]}>
          {t(key)}
        </Footnote>
      ))}
      <View style={styles.marks} />
    </View>
  );
}

/**
 * A missing time shows as `--`, as for a punch that has no end yet. The formatter isn't told the
 * timezone, so the time is shifted into it first.
 */
function Time({ time, timezone, isOff = false }: { time?: Date; timezone: string; isOff?: boolean }) {
  const format = TimeFormatHooks.useFormatHourMin();
  return (
    <SubHead color={isOff ? 'orange' : 'label'} style={styles.cell}>
      {time ? format(ZonedTime.utcToZonedTime(time, timezone)) : '--'}
    </SubHead>
  );
}

type Common = { timezone: string; syncErrorVisible: boolean; onPress: () => void };
/**
 * The row draws no times itself, so `Punch` and `Finish` take `timezone` out before they spread
 * the rest into it.
 */
type PressableProps = Omit<Common, 'timezone'> & {
  hasNote: boolean;
  hasWarning: boolean;
  children: ReactNode;
};

function PressableRow({ hasNote, hasWarning, syncErrorVisible, onPress, children }: PressableProps) {
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" onPress={onPress} style={styles.row}>
      {children}
      <View style={styles.marks}>
        {hasNote && (
          <Mark label={t('note')}>
            <ExclamationMarkBubbleIcon {...mark} fill="secondaryLabel" />
          </Mark>
        )}
        {hasWarning && (
          <Mark label={t('warning')}>
            <ExclamationMarkTriangleIcon {...mark} fill="orange" />
          </Mark>
        )}
        {syncErrorVisible && (
          <Mark label={t('shift_details_screen.attendance_warning.sync_failed')}>
            <InformationIcon {...mark} fill="red" />
          </Mark>
        )}
        <RightChevron width={8} height={13} fill="tertiaryLabel" stroke="none" />
      </View>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * The icons have no text, so this wrapper gives them a name that a screen reader can say.
 */
function Mark({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View role="img" accessibilityLabel={label}>
      {children}
    </View>
  );
}

type PunchProps = Common & {
  startTime: Date;
  endTime?: Date;
  clockInNote?: string | null;
  clockOutNote?: string | null;
  isOffside?: boolean;
  hasTimeIssue?: boolean;
};

/**
 * Unary plus turns the dates into milliseconds: 09:00 to 17:30 is 30,600,000, so 30,600 seconds go
 * to the formatter. An empty note counts as none. A time issue colours the start and adds the
 * warning mark, while `isOffside` adds the mark only.
 */
function Punch({
  startTime,
  endTime,
  timezone,
  clockInNote,
  clockOutNote,
  isOffside = false,
  hasTimeIssue = false,
  ...row
}: PunchProps) {
  return (
    <PressableRow
      {...row}
      hasNote={Boolean(clockInNote || clockOutNote)}
      hasWarning={isOffside || hasTimeIssue}
    >
      <Time time={startTime} timezone={timezone} isOff={hasTimeIssue} />
      <Time time={endTime} timezone={timezone} />
      <SubHead style={styles.cell}>
        {endTime ? Duration.secondsToShortString((+endTime - +startTime) / 1000) : '--'}
      </SubHead>
    </PressableRow>
  );
}

type FinishProps = Common & { time: Date; note?: string | null; finishedEarly?: boolean };

/**
 * The icon fills the first cell and an empty view the third, which keeps the time in the second
 * column, below the "out" heading.
 */
function Finish({ time, timezone, note, finishedEarly = false, ...row }: FinishProps) {
  return (
    <PressableRow {...row} hasNote={Boolean(note)} hasWarning={finishedEarly}>
      <View role="img" accessibilityLabel={t('finish')} style={styles.cell}>
        <StopIcon width={20} height={20} fill="label" stroke="none" />
      </View>
      <Time time={time} timezone={timezone} isOff={finishedEarly} />
      <View style={styles.cell} />
    </PressableRow>
  );
}

/** The duration is in seconds. */
function Break({ duration, autoDeducted = false }: { duration: number; autoDeducted?: boolean }) {
  // The first text weighs as much as two cells, so the duration lands in the third column.
  return (
    <View style={styles.row}>
      <SubHead color="secondaryLabel" style={styles.twoCells}>
        ☕️{autoDeducted && <Footnote color="secondaryLabel">{` (${t('auto_deducted')})`}</Footnote>}
      </SubHead>
      <SubHead color="secondaryLabel" style={styles.cell}>
        {Duration.secondsToShortString(duration)}
      </SubHead>
      <View style={styles.marks} />
    </View>
  );
}

/**
 * Takes minutes, unlike `Break`: one hour is 60 here and 3600 there.
 */
function Total({ minutes }: { minutes: number }) {
  return (
    <>
      <Nork__UI_SeparatorLine marginLeft={GridMetrics.marginSize} />
      <View style={[styles.row, NorkStyles.spread]}>
        <Footnote color="secondaryLabel" style={NorkStyles.textUppercase}>
          {t('total')}
        </Footnote>
        <Headline color="indigo">{Duration.minutesToShortString(minutes)}</Headline>
      </View>
    </>
  );
}

/**
 * `header` comes after `row` in the heading's style array, so its height of 32 wins over 48.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: Spacing.s1,
    paddingHorizontal: GridMetrics.marginSize,
  },
  header: { minHeight: 32 },
  cell: { flex: 1, paddingRight: Spacing.s1 },
  twoCells: { flex: 2, paddingRight: Spacing.s2 },
  marks: {
    width: 62,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacing.s1 - 1,
  },
});

/**
 * `Object.assign` adds `Finish` to the `Punch` function itself, so it is used as
 * `TimelineRows.Punch.Finish`.
 */
export const TimelineRows = { Header, Punch: Object.assign(Punch, { Finish }), Break, Total };
