/*
 * Lays out the facts of a time card, from its person and times to the note, and puts the menu
 * button for the same card into the page header. All of it is read from the card passed in;
 * nothing is loaded or kept here.
 */
import { Assignee } from '#/features/shifts/Assignee';
import { TimeRangeRow } from '#/features/shifts/DateAndTime';
import { DetailRow } from '#/features/shifts/details/DetailRow';
import { Fact, PositionFact } from '#/features/shifts/details/OtherInfo';
import { Nork__TimeCardDetailScreen_RightButton } from '#/features/time_clock/details/Nork__TimeCardDetailScreen_RightButton';
import { UnscheduledIndicator } from '#/features/time_clock/UnscheduledIndicator';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { PunchTimes } from '#/rules/PunchTimes';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

function Note({ text }: { text: string }) {
  const look = { color: Theme.useColor('label'), marginTop: Spacing.s1 };
  return (
    <DetailRow
      isTall
      icon={<Nork__UI_Icon.PlusBubbleIcon width={20} height={20} fill="gray" stroke="none" />}
    >
      <Nork__UI_Text.Headline>{t('note')}</Nork__UI_Text.Headline>
      <AutoLinkText.AutoLink text={text} style={[Nork__UI_Text.Internal.Styles.footnote, look]} />
    </DetailRow>
  );
}

/**
 * A card without a start is shown as starting now. The note row is left out when the note is
 * missing or all blanks; trim serves that test alone, and the text is shown as it was written.
 */
export function Nork__TimeCardDetailScreen_Details({ timeCard }: { timeCard: FullTimeCard }) {
  useHeader({ right: <Nork__TimeCardDetailScreen_RightButton timeCard={timeCard} /> });
  // The card's own end wins. Without one, a FINISHED card takes its end from the punches, and a
  // card in another state passes undefined to the time row.
  const { creator, startTime, timezone, group, schedule, note, state, punches } = timeCard;
  // A card that was finished without a connection has no end of its own yet.
  const endTime = timeCard.endTime ?? (state === 'FINISHED' ? PunchTimes.endOfWork(punches) : undefined);
  return (
    <>
      <Assignee assignee={creator} />
      <UnscheduledIndicator />
      <TimeRangeRow startTime={startTime ?? new Date()} endTime={endTime} timezone={timezone} />
      <PositionFact group={group} />
      <Fact label={t('schedule')} value={schedule?.name ?? t('not_set')} />
      {note?.trim() ? <Note text={note} /> : null}
    </>
  );
}
