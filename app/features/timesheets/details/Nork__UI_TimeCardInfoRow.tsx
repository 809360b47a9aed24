/*
 * Draws a time card in the same card and row that shifts use, so both look alike in a list.
 * `TimeCardInfo` fills the card, and the row around it adds the date. Times and date are shown in
 * the time card's own timezone.
 */
import { Duration } from '#/core/time/Duration';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { type CardRowProps, Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import type { FullTimeCard } from '#/graphql/Fragments';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Theme } from '#/ui/theme/Theme';

const { Card, CardRow, defaultHeight } = Nork__UI_ShiftInfoRow;

type InfoProps = { timeCard: FullTimeCard; showAssigneeInfo?: boolean; showState?: boolean };

/**
 * With the assignee shown, the name is the headline and the times move to the detail, so the
 * duration is not displayed. The state is hidden by default here, whereas the row shows it by
 * default.
 */
function TimeCardInfo({ timeCard, showAssigneeInfo = false, showState = false }: InfoProps) {
  const { startTime, endTime, timezone, state, totalDuration, creator, group } = timeCard;
  // Stands in for the group's colour when there is no group or its colour is empty.
  const { indigo } = Theme.useColors();
  const format = TimeFormatHooks.useFormatShortTime();
  const timeOf = (date: Date) => format(ZonedTime.utcToZonedTime(date, timezone));
  // A card without an end reads like "9:00 - ..."; one without a start has no times.
  const times = startTime ? `${timeOf(startTime)} - ${endTime ? timeOf(endTime) : '...'}` : '';
  // In any other state the duration is "_", so a card that has not begun does not look like zero
  // minutes of work.
  const hasBegun = ['CLOCKED_IN', 'CLOCKED_OUT', 'FINISHED'].includes(state);
  const duration = hasBegun ? Duration.minutesToShortString(totalDuration) : '_';
  return (
    <Card
      color={group?.color || indigo}
      position={{ group, jobSite: null }}
      avatar={
        showAssigneeInfo && (
          <Nork__UI_AvatarCircle size={20} imageUrl={creator.avatarUrl} name={creator.name} />
        )
      }
      headline={showAssigneeInfo ? creator.name : times}
      detail={showAssigneeInfo ? times : duration}
    >
      {showState && <Nork__UI_Label.TimeCardStateLabel state={state} />}
    </Card>
  );
}

type Props = InfoProps & CardRowProps & { showDateInfo?: boolean };

/** The card that stands for work without a shift. */
function TimeCardInfoRow({
  timeCard,
  showAssigneeInfo,
  showDateInfo = true,
  showState = true,
  ...row
}: Props) {
  return (
    <CardRow {...row} date={showDateInfo && ZonedTime.utcToZonedTime(timeCard.createdAt, timeCard.timezone)}>
      <TimeCardInfo timeCard={timeCard} showAssigneeInfo={showAssigneeInfo} showState={showState} />
    </CardRow>
  );
}

/**
 * Carries the bare card and the row's height along, for callers that need them without the row.
 */
export const Nork__UI_TimeCardInfoRow = Object.assign(TimeCardInfoRow, { TimeCardInfo, defaultHeight });
