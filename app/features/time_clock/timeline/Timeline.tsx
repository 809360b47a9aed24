/*
 * Shows the history of a time card as rows of punches and breaks, followed by the deducted break,
 * the total and the details page. The punches are folded into items first, and pressing a row
 * selects its pair, which opens the page. One overdue flag for the whole card is combined with the
 * optimistic ids of the punches, to decide where sync errors appear and what the retry button
 * sends.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PunchesPairDetails } from '#/features/time_clock/timeline/PunchesPairDetails';
import { Remark } from '#/features/time_clock/timeline/Remark';
import { SyncRetryButton } from '#/features/time_clock/timeline/SyncRetryButton';
import { type PunchesPair, TimelineItems } from '#/features/time_clock/timeline/TimelineItems';
import { TimelineRows } from '#/features/time_clock/timeline/TimelineRows';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard, TimeCardPunch } from '#/graphql/fragments/time_cards.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Header, Punch, Break, Total } = TimelineRows;

type Props = { timeCard: FullTimeCard; shift?: FullShift };

/**
 * A record still carrying an optimistic id has not been replaced by the server's answer.
 */
const isUnsynced = ({ id }: { id: string }) => NorkMutation.isOptimisticResponse(id);
const isFinish = ({ punchType }: TimeCardPunch) => punchType === 'FINISH';

type RowProps = {
  punches: PunchesPair;
  timezone: string;
  showsWarnings: boolean;
  isOverdue: boolean;
  onPress: () => void;
};

/**
 * Draws one pair as a finish row or as a row from start to end. The sync error shows only if the
 * card is overdue and one of the row's own punches is unsynced.
 */
function PunchesRow({ punches, showsWarnings, isOverdue, ...row }: RowProps) {
  const [first, second] = punches;
  // True if the punch has at least one of the named warnings. A missing punch has none, and
  // without a shift the answer is false.
  const warns = (punch: TimeCardPunch | undefined, ...types: string[]) =>
    showsWarnings && (punch?.warnings ?? []).some(({ type }) => types.includes(type));
  const common = { ...row, syncErrorVisible: isOverdue && punches.some(isUnsynced) };
  // A finish stands alone when it follows a clock-out. One that closes a clock-in is the second of
  // its pair and is drawn below as the end of that row.
  if (!second && isFinish(first)) {
    return (
      <Punch.Finish
        {...common}
        time={first.atTime}
        note={first.note}
        finishedEarly={warns(first, 'EARLY_FINISHED')}
      />
    );
  }
  return (
    <Punch
      {...common}
      startTime={first.atTime}
      endTime={second?.atTime}
      clockInNote={first.note}
      clockOutNote={second?.note}
      isOffside={warns(first, 'OFFSITE') || warns(second, 'OFFSITE')}
      hasTimeIssue={warns(first, 'EARLY_CLOCKED_IN', 'LATE_CLOCKED_IN')}
    />
  );
}

/** What happened on a time card. With a shift it goes by the shift's clock, and marks what differs from the plan. */
export function Timeline({ timeCard, shift }: Props) {
  // Holds the pressed pair; undefined means that the details page is closed.
  const [selectedPunchesPair, setSelectedPunchesPair] = useState<PunchesPair>();
  const isOverdue = SyncRetryButton.useHasPendingSyncRetryOperations(timeCard);
  const { gray6 } = Theme.useColors();
  // The deducted break is in minutes while Break takes seconds, hence the factor further down: 30
  // becomes 1800. The total is handed on in minutes.
  const { punches, totalDuration, autoDeductedUnpaidBreakDuration } = timeCard;
  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render, also once the first punch arrives.
  if (punches.length === 0) return null;

  const { timezone } = shift ?? timeCard;
  const unsynced = punches.filter(isUnsynced);
  // The total waits until nothing more is expected: the card has to be finished, and so does its
  // shift if there is one. A finished card on a shift in another state shows no total yet.
  const isOver =
    timeCard.state === 'FINISHED' && (!shift || shift.state === 'FINISHED' || shift.state === 'PROCESSED');
  return (
    <>
      <View style={[styles.band, { backgroundColor: gray6 }]} />
      <Nork__UI_Text.Title2 accessibilityRole="header" style={styles.title}>
        {t('timeline')}
      </Nork__UI_Text.Title2>
      {isOverdue && unsynced.length > 0 && (
        <Remark color="red" text={t('shift_details_screen.attendance_warning.sync_failed_plural')}>
          <SyncRetryButton
            syncFailedPunches={unsynced}
            syncFailedPunchAttachments={punches
              .flatMap(({ attachment }) => attachment ?? [])
              .filter(isUnsynced)}
          />
        </Remark>
      )}
      <Header />
      {TimelineItems.fold(punches).map((item) =>
        item.kind === 'BREAK' ? (
          <Break key={item.key} duration={item.seconds} />
        ) : (
          <PunchesRow
            key={item.key}
            punches={item.punches}
            timezone={timezone}
            showsWarnings={shift !== undefined}
            isOverdue={isOverdue}
            onPress={() => setSelectedPunchesPair(item.punches)}
          />
        ),
      )}
      {autoDeductedUnpaidBreakDuration > 0 && (
        <Break autoDeducted duration={autoDeductedUnpaidBreakDuration * 60} />
      )}
      {isOver && <Total minutes={totalDuration} />}
      <PunchesPairDetails
        selectedPunchesPair={selectedPunchesPair}
        setSelectedPunchesPair={setSelectedPunchesPair}
        timezone={timezone}
        shift={shift}
        syncErrorVisible={isOverdue}
      />
    </>
  );
}

const styles = StyleSheet.create({
  band: { height: Spacing.s6 },
  title: { paddingTop: Spacing.s5, paddingBottom: Spacing.s2, paddingHorizontal: GridMetrics.marginSize },
});
