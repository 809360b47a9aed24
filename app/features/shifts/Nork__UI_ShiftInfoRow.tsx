/*
 * Builds the card that stands for a shift in lists: a tinted ground with a coloured bar, the
 * position, and then the times or the person who works. The row works out the zoned date and
 * passes the shift on to the shift info, which reduces it to strings and a colour for the card.
 * The card needs no shift, only those values, so time cards can share it. Start and end are
 * converted to the shift's own time zone before they are formatted.
 */
import type { TZDate } from '@date-fns/tz';
import { type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { CalendarDay } from '#/core/time/CalendarDay';
import { ClockHooks } from '#/core/time/ClockHooks';
import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { OpenShiftAvatar } from '#/features/shifts/OpenShiftAvatar';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorCodes } from '#/ui/theme/ColorCodes';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Title2SemiBold, Body, SubHead, Footnote } = Nork__UI_Text;

const defaultHeight = 84;
/**
 * Serves twice: as the opacity of the card's ground and as the weight of the blend in the position
 * line. The two have to stay equal, or the text colour is fitted to a ground that is not the one
 * on the screen.
 */
const tint = 0.1;
/** Then no line has room for the times and a state. */
const { isNarrow } = GridMetrics;

/** "CL" for a shift until closing, "BD" for one until business declines, else the time. `end` is a zoned date. */
function displayShiftEndTime(endType: string | null | undefined, end: Date, format: (date: Date) => string) {
  if (endType === 'CLOSE') return 'CL';
  return endType === 'BUSINESS_DECLINE' ? 'BD' : format(end);
}

function useDisplayShiftEndTime(
  endType: string | null | undefined,
  end: Date,
  format?: (date: Date) => string,
) {
  // Runs even when the caller brings its own format, because a hook may not be called
  // conditionally.
  const formatShortTime = TimeFormatHooks.useFormatShortTime();
  return displayShiftEndTime(endType, end, format ?? formatShortTime);
}

/**
 * Reads both times in the shift's zone and not in the phone's: a start of 21:00 UTC shows as 9:00a
 * for a shift in Auckland in June.
 */
function useTimeRange({ startTime, endTime, endType, timezone }: Shift): string {
  const format = TimeFormatHooks.useFormatShortTime();
  return useMemo(() => {
    const end = displayShiftEndTime(endType, ZonedTime.utcToZonedTime(endTime, timezone), format);
    return `${format(ZonedTime.utcToZonedTime(startTime, timezone))} - ${end}`;
  }, [startTime, endTime, endType, timezone, format]);
}

/**
 * Takes whole minutes. 480 gives "8h", and with `keepsZeros` "8h0m".
 */
const compact = (minutes: number, keepsZeros = false) =>
  Duration.durationToShortString(0, 0, minutes, 0, 'hm', keepsZeros, '');

/**
 * Worked over planned time once the shift and its time card are both finished, else the planned
 * time and the break. With 480 minutes from start to end and a break of 30, a finished card of 480
 * gives "8h0m / 7h30m". If that card is still clocked in, its total is left out and the text is
 * the planned 7h30m with the 30m break, even when the shift itself counts as finished.
 */
function durationText(shift: Shift): string {
  const { state, timeCard, breakDuration } = shift;
  const planned = compact(ShiftFacts.plannedMinutes(shift));
  if ((state === 'FINISHED' || state === 'PROCESSED') && timeCard?.state === 'FINISHED')
    return `${compact(timeCard.totalDuration, true)} / ${planned}`;
  return breakDuration === 0 ? planned : `${planned} \u2615\uFE0F ${compact(breakDuration)}`;
}

/** `date` is already in the time zone that it is to be read in. */
function DateInfo({ date }: { date: TZDate }) {
  // This day and the current one are both taken in the date's own zone, so the highlight follows
  // midnight at the shift's place and not on the phone.
  const day = CalendarDay.of(date);
  const today = ClockHooks.useByClock((now) => CalendarDay.inZone(now, date.timeZone ?? '') === day);
  return (
    <View style={styles.date}>
      <Title2SemiBold color={today ? 'indigo' : 'label'}>{date.getDate()}</Title2SemiBold>
      <Footnote color={today ? 'indigo' : 'secondaryLabel'}>{DateFormat.format(date, 'iii')}</Footnote>
    </View>
  );
}

/**
 * Six digits only: a short form such as "#FC0" or a colour with an alpha part does not pass, and
 * the position line then uses the group's colour unadjusted.
 */
const isHex = (color: string) => /^#[\da-f]{6}$/i.test(color);

/** `cardColor` tints the ground on which the line has to be readable. */
type PositionLineProps = { shift: Pick<Shift, 'group' | 'jobSite'>; cardColor?: string };

function PositionLine({ shift: { group, jobSite }, ...props }: PositionLineProps) {
  const { indigo, systemBackground } = Theme.useColors();
  const { cardColor = systemBackground } = props;
  // An empty colour counts as none, so it gives indigo just as null does.
  const own = group?.color || indigo;
  // The card shows its colour only faintly over the system background, so the text is fitted to
  // that blend and not to the full colour. Without a card colour the background is blended with
  // itself, which suits a line on the plain page.
  const color = useMemo(
    () =>
      isHex(own) && isHex(cardColor)
        ? ColorTools.readableOn(own, ColorTools.blend(cardColor, tint, systemBackground))
        : own,
    [own, cardColor, systemBackground],
  );
  return (
    <Footnote numberOfLines={1} style={{ color }}>
      {ShiftFacts.positionName(group)}
      {jobSite && <Footnote color="secondaryLabel">{` ${t('at')} `}</Footnote>}
      {jobSite?.name}
    </Footnote>
  );
}

type CardProps = {
  color: string;
  position: PositionLineProps['shift'];
  avatar?: ReactNode;
  headline: string;
  detail: string;
  /** After the headline. */
  warning?: ReactNode;
  /** The state, at the right end. It shares the line of the times, where it shortens no name, or on a narrow phone the first. */
  children?: ReactNode;
};

/** The look that shifts and time cards share: the times, or who works and then the times. */
function Card({ color: backgroundColor, position, avatar, headline, detail, warning, children }: CardProps) {
  // With an avatar the last line holds the times, so it takes the same text style as the headline
  // above it.
  const LastLine = avatar ? Body : SubHead;
  const positionLine = <PositionLine shift={position} cardColor={backgroundColor} />;
  // The state has three places, and the conditions exclude each other, so it is rendered once.
  // With an avatar it ends the last line at any width. Without one it ends the headline's line, or
  // the position's line on a narrow phone.
  return (
    <View style={styles.card}>
      <View style={[styles.tint, { backgroundColor }]} />
      <View style={[styles.bar, { backgroundColor }]} />
      <View style={styles.lines}>
        {isNarrow && !avatar ? (
          <View style={styles.line}>
            <View style={NorkStyles.flex}>{positionLine}</View>
            {children}
          </View>
        ) : (
          positionLine
        )}
        <View style={styles.line}>
          {avatar}
          <Body numberOfLines={1} style={styles.headline}>
            {headline}
          </Body>
          {warning}
          {!isNarrow && !avatar && children}
        </View>
        <View style={styles.line}>
          <LastLine color="secondaryLabel" numberOfLines={1} style={NorkStyles.flex}>
            {detail}
          </LastLine>
          {avatar && children}
        </View>
      </View>
    </View>
  );
}

type ShiftInfoProps = {
  shift: Shift;
  /** Who works the shift, in place of the duration. */
  showAssigneeInfo?: boolean;
} & Pick<CardProps, 'warning' | 'children'>;

/**
 * Decides what the two lines under the position say. Normally the times are the headline and the
 * duration is the detail; with `showAssigneeInfo` the name takes the headline, the times move down
 * and the duration is dropped. The task count follows the detail either way, as in "8h • 1/2".
 */
function ShiftInfo({ shift, showAssigneeInfo = false, warning, children }: ShiftInfoProps) {
  const backgroundColor = ColorCodes.useShiftColor(shift);
  const timeRange = useTimeRange(shift);
  const { assignee } = shift;
  // Only the headline takes the shortened name; the avatar is given the full one.
  const name = assignee
    ? SharedUtils.StringEx.truncate(assignee.name)
    : t('shifts_date_details_screen.open_shift');
  return (
    <Card
      color={backgroundColor}
      position={shift}
      avatar={
        showAssigneeInfo &&
        (assignee ? (
          <Nork__UI_AvatarCircle size={20} imageUrl={assignee.avatarUrl} name={assignee.name} />
        ) : (
          <OpenShiftAvatar size={18} />
        ))
      }
      headline={showAssigneeInfo ? name : timeRange}
      detail={(showAssigneeInfo ? timeRange : durationText(shift)) + ShiftFacts.taskText(shift)}
      warning={warning}
    >
      {children}
    </Card>
  );
}

export type CardRowProps = {
  onPress?: () => void;
  pressable?: boolean;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A card in a list, after its zoned `date` if it has one. */
function CardRow({
  date,
  onPress,
  pressable = true,
  height = defaultHeight,
  containerStyle,
  children,
}: CardRowProps & { date: TZDate | false; children: ReactNode }) {
  const row = (
    <GridLayout.Row height={height} style={containerStyle}>
      {date && (
        <GridLayout.Col size={1} style={NorkStyles.center}>
          <DateInfo date={date} />
        </GridLayout.Col>
      )}
      {children}
    </GridLayout.Row>
  );
  // A row that is not pressable comes without the touchable. A pressable one without `onPress`
  // still gets it, and a press then does nothing.
  if (!pressable) return row;
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" onPress={() => onPress?.()}>
      {row}
    </Nork__UI_TouchableContainer>
  );
}

/**
 * The warning and the state are no props here, because the row takes both from the shift;
 * `showState` only switches the label on.
 */
type Props = Omit<ShiftInfoProps, 'warning' | 'children'> &
  CardRowProps & { showDateInfo?: boolean; showState?: boolean };

/** The card that stands for a shift in lists. */
function ShiftInfoRow({ shift, showDateInfo = false, showState = false, showAssigneeInfo, ...row }: Props) {
  // Without `showDateInfo` the value is `false`, which leaves out the date column.
  return (
    <CardRow {...row} date={showDateInfo && ZonedTime.utcToZonedTime(shift.startTime, shift.timezone)}>
      <ShiftInfo
        shift={shift}
        showAssigneeInfo={showAssigneeInfo}
        warning={
          shift.timeCard?.hasWarning && (
            <Nork__UI_Icon.ExclamationMarkTriangleIcon width={14} height={14} fill="orange" stroke="none" />
          )
        }
      >
        {showState && <Nork__UI_Label.ShiftStateLabel state={shift.state} />}
      </ShiftInfo>
    </CardRow>
  );
}

/**
 * The tint is a layer of its own, placed before the lines so that they draw over it. Opacity on
 * the card itself would fade the texts and the bar as well.
 */
const styles = StyleSheet.create({
  date: { width: 44, height: 44, ...NorkStyles.center },
  card: { flex: 1, flexDirection: 'row' },
  tint: { ...StyleSheet.absoluteFill, borderRadius: 8, opacity: tint },
  bar: { width: 8, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  lines: { flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: Spacing.s3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 },
  headline: { flex: 1, ...NorkStyles.textBold },
});

/**
 * Outside a component use `displayShiftEndTime` and pass the format in; the `use` variants are
 * hooks and bound to their rules.
 */
export const Nork__UI_ShiftInfoRow = Object.assign(ShiftInfoRow, {
  Card,
  CardRow,
  DateInfo,
  PositionLine,
  ShiftInfo,
  displayShiftEndTime,
  useDisplayShiftEndTime,
  useTimeRange,
  defaultHeight,
});
