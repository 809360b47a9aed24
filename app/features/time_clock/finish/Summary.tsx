/*
 * Adds up the punches of a time card, shows the result with an optional note, and lets the person
 * finish. The totals feed the rows as well as the warning that may come before finishing. The note
 * is kept here and handed to the caller's finishTimeCard, which does the sending; finishing and
 * onContinue report back how that goes.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { Duration } from '#/core/time/Duration';
import { TimeRangeRow } from '#/features/shifts/DateAndTime';
import { DetailRow } from '#/features/shifts/details/DetailRow';
import { Fact } from '#/features/shifts/details/OtherInfo';
import { KeptNotice } from '#/features/time_clock/KeptNotice';
import { Nork__Form_TextModalInput } from '#/form/fields/Nork__Form_TextModalInput';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { t } from '#/i18n/I18n';
import { PunchTimes } from '#/rules/PunchTimes';
import { shortestTimesheet } from '#/rules/shortestTimesheet';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { useFootMargin } from '#/ui/keyboard/useFootMargin';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Headline, Body, SubHead, Caption1 } = Nork__UI_Text;

export type FinishProps = {
  timeCard: FullTimeCard;
  finishTimeCard: (note: string) => void;
  /**
   * While true, the note cannot be edited and the button shows that it is loading.
   */
  finishing: boolean;
  /** Given while the server keeps the finish waiting. */
  onContinue?: () => void;
};

/**
 * A clocked break goes before a deducted one, and just one row is shown. With neither there is no
 * row, rather than one that says zero.
 */
function UnpaidBreak({ breakSeconds, autoDeductedMinutes }: ReturnType<typeof PunchTimes.totalsOf>) {
  if (breakSeconds > 0)
    return <Fact label={t('unpaid_break')} value={Duration.secondsToShortString(breakSeconds)} />;
  if (autoDeductedMinutes === 0) return null;
  return (
    <Fact
      label={t('unpaid_break')}
      value={Duration.durationToShortString(0, 0, autoDeductedMinutes)}
      renderLabel={(label) => (
        <Body style={styles.breakLabel}>
          {label}
          <Caption1 color="secondaryLabel">{` (${t('auto_deducted')})`}</Caption1>
        </Body>
      )}
    />
  );
}

type Props = FinishProps & { shift?: FullShift; header?: ReactNode };

/** The clocked time as the timesheet will have it, on the card's own clock, and the button that ends the work. */
export function Summary({ timeCard, shift, header, finishTimeCard, finishing, onContinue }: Props) {
  const [note, setNote] = useState('');
  // Holds the page as soon as the note has a character. Blanks count here too, although the screen
  // trims them away when it sends.
  UnsavedInput.useHold(note !== '');
  const { settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const can = PolicyHooks.useNorkTimeCardPolicy(timeCard);
  const confirm = DeviceHooks.useConfirmation();
  const paddingBottom = useFootMargin(Spacing.s2);
  const isDark = Theme.useNorkColorScheme() === 'dark';
  const borderColor = Theme.useColor('gray2');
  const { punches, timezone } = timeCard;
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render. Past it the first punch is known to exist, and the time row takes its start
  // from there.
  if (!punches[0]) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;

  // Position and schedule come from one source: where there is a shift, the card is not asked,
  // even if the shift has no position.
  const { group, schedule } = shift ?? timeCard;
  // With the setting off the break to deduct is 0. With it on, the shift gives the minutes, and a
  // card without a shift passes undefined. In the tests 14,401 clocked seconds less 30 minutes
  // leave 12,601, shown as 3h 30m 1s.
  const totals = PunchTimes.totalsOf(punches, settings.autoDeductUnpaidBreaks ? shift?.breakDuration : 0);

  // Gives at most one message. The check for length comes first, so work that is too short is not
  // also reported for its open tasks.
  function getWarning() {
    // The limit is in minutes and the work in seconds, hence the factor 60. The limit itself is
    // long enough: in the tests 899 seconds bring the warning and 900 do not.
    if (totals.workedSeconds < shortestTimesheet * 60) return t('finish_shift_screen.warning.too_short');
    // Then it is the server that refuses.
    if (settings.preventFinishShiftsWhenHavingIncompleteTasks) return undefined;
    // One checklist below 100 percent is enough, so 99 still counts as open. Without a shift or
    // checklists this is undefined, and no warning follows.
    const hasOpenTasks = shift?.checklistAssignments?.some(
      ({ completionPercentage }) => completionPercentage < 100,
    );
    return hasOpenTasks ? t('finish_shift_screen.warning.unfinished_tasks') : undefined;
  }

  // Without a warning the note goes out at once. With one, nothing is sent until the person
  // confirms, and declining leaves the note as it is.
  function finish() {
    const message = getWarning();
    if (!message) return finishTimeCard(note);
    confirm({
      title: t('warning'),
      message,
      confirmText: t('finish'),
      confirmStyle: shift ? 'destructive' : 'default',
      onConfirm: () => finishTimeCard(note),
    });
  }

  // A card with no end of work yet is drawn up to now. The total falls back to the text for zero
  // minutes when its seconds give an empty one. In the foot the notice takes the button's place,
  // so the finish cannot be pressed again while it is kept waiting.
  return (
    <>
      <PageScrollView style={NorkStyles.flex}>
        {header}
        <TimeRangeRow
          startTime={punches[0].atTime}
          endTime={PunchTimes.endOfWork(punches) ?? new Date()}
          timezone={timezone}
        />
        {group && <Fact label={t('position')} value={group.name} />}
        {schedule && <Fact label={t('schedule')} value={schedule.name} />}
        {shift?.jobSite && (
          <DetailRow
            line="below"
            icon={<Nork__UI_Icon.MapPinIcon width={28} height={28} fill="none" stroke="tertiaryLabel" />}
          >
            <Headline>{shift.jobSite.name}</Headline>
            <SubHead color="secondaryLabel">{shift.jobSite.address}</SubHead>
          </DetailRow>
        )}
        <UnpaidBreak {...totals} />
        <DetailRow
          line="below"
          icon={<Nork__UI_Icon.ClockOutlineIcon width={24} height={24} fill="tertiaryLabel" stroke="none" />}
          value={
            <Headline color="indigo">
              {Duration.secondsToShortString(totals.totalSeconds) || Duration.minutesToShortString(0)}
            </Headline>
          }
        >
          <Body>{t('total')}</Body>
        </DetailRow>
        <Nork__Form_TextModalInput
          value={note}
          onChangeText={setNote}
          editable={!finishing}
          placeholder={t('note_placeholder')}
        />
      </PageScrollView>
      <View style={[styles.foot, { paddingBottom }]}>
        {onContinue ? (
          <KeptNotice onContinue={onContinue} />
        ) : (
          <Nork__UI_Button.PrimaryButton
            text={t('finish')}
            backgroundColor={can('finish') ? 'black' : 'gray'}
            onPress={finish}
            loading={finishing}
            disabled={!can('finish')}
            containerStyle={styles.button}
            style={[styles.button, isDark && { borderColor, borderWidth: 1 }]}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  breakLabel: { maxWidth: '75%' },
  foot: { paddingTop: Spacing.s2, paddingHorizontal: GridMetrics.marginSize },
  button: { borderRadius: 8 },
});
