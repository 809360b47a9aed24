/*
 * Renders a setup page that asks how long people usually work and when a shift usually starts and
 * ends, and saves the answers to the workspace settings. The form holds all three as minutes: a
 * picked time is turned into an offset by offsetOf, and timeAt turns offsets back into times for
 * display. Loaded settings and every edit of a time pass through inOrder, so the end is always
 * adjusted to the start. The button compares the length of the shift with the work in it, then
 * submits or asks for confirmation, and the step is finished only once the update has completed.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DeviceHooks } from '#/core/DeviceHooks';
import { Duration } from '#/core/time/Duration';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { CommonShiftTime } from '#/features/company/CommonShiftTime';
import { WorkspaceOperations } from '#/features/company/WorkspaceOperations';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import { useStep } from '#/features/getting_started/steps/useStep';
import { WorkDurationBoxes } from '#/features/getting_started/workspace_details/WorkDurationBoxes';
import { Form } from '#/form/engine/Form';
import { useEditForm } from '#/form/engine/useEditForm';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_TimeRangeInput } from '#/form/time/Nork__Form_TimeRangeInput';
import { useAfterWheels } from '#/form/time/useAfterWheels';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const { minutesPerDay, timeAt, offsetOf, withEndAfterStart } = CommonShiftTime;

const texts = 'get_started_steps_screen.add_work_time_screen';
/** By so many minutes a shift may be longer than the work in it: that is its break. */
const longestBreak = 90;
/** The page follows a picker that unfolds for so long, which a slow phone needs. */
const pickerOpeningTime = 1500;

type WorkTime = { typicalWorkDuration: number; shiftStartTimeOffset: number; shiftEndTimeOffset: number };

/**
 * Only the working time has a check of its own. It must be above 0, which matters because the box
 * for another length starts from 0 in WorkDurationBoxes. The two offsets need none here, since
 * inOrder settles how they relate.
 */
const WorkTimeForm = Form.Make<WorkTime>()({
  typicalWorkDuration: ({ typicalWorkDuration }) =>
    Form.Validation.Int.greaterThan(
      typicalWorkDuration,
      0,
      undefined,
      t(`${texts}.typical_work_hours_error`),
    ),
  shiftStartTimeOffset: undefined,
  shiftEndTimeOffset: undefined,
});

/**
 * Only the end is ever replaced; the start and the working time stay as given. An end on the next
 * day is counted on past midnight, so a shift from 1320 to 1800 lasts 480 minutes by plain
 * subtraction.
 */
function inOrder({ typicalWorkDuration, shiftStartTimeOffset, shiftEndTimeOffset }: WorkTime): WorkTime {
  const { end } = withEndAfterStart({ start: shiftStartTimeOffset, end: shiftEndTimeOffset });
  return { typicalWorkDuration, shiftStartTimeOffset, shiftEndTimeOffset: end };
}

/**
 * Takes and returns the whole input and not just one field, because a new start can move the end
 * too.
 */
const withStart = (input: WorkTime, time: Date) =>
  inOrder({ ...input, shiftStartTimeOffset: offsetOf(time) });
const withEnd = (input: WorkTime, time: Date) => inOrder({ ...input, shiftEndTimeOffset: offsetOf(time) });

function Question({ text }: { text: string }) {
  return (
    <Nork__UI_Text.Headline accessibilityRole="header" style={styles.question}>
      {text}
    </Nork__UI_Text.Headline>
  );
}

export function Nork__GetStartedSteps_AddWorkTimeScreen() {
  const step = useStep();
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const { id: workspaceId, settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const [updateSettings] = WorkspaceOperations.useUpdateWorkspaceSettings();
  const [scrollView, scrollToEnd] = DeviceHooks.useScrollViewScrollToEnd();
  // A ref, since changing it needs no render. The initial 0 is never later than performance.now(),
  // so content that grows while the page loads doesn't scroll it.
  const followsUntil = useRef(0);
  const showPicker = () => {
    // The deadline comes first, then one scroll at once. The picker is still unfolding at that
    // point, so onContentSizeChange scrolls again at each growth until the deadline. Opening the
    // other picker starts a new period.
    followsUntil.current = performance.now() + pickerOpeningTime;
    scrollToEnd();
  };

  const form = useEditForm(WorkTimeForm, settings, {
    toInput: inOrder,
    toSent: (workTime) => workTime,
    together: [['shiftStartTimeOffset', 'shiftEndTimeOffset']],
    staysOpen: true,
    save: (changes, done) =>
      updateSettings({ input: { workspaceId, ...changes } }, () => {
        // The form learns that its save is complete before the step is finished. The button stays
        // in its loading state for both, as it watches form.submitting and step.finishing.
        done();
        Analytics.logEvent(AnalyticEvents.finishGetStartedStep_AddWorkTime);
        step.finish(AnalyticEvents.finishGetStartedStep_CustomizeWorkspace);
      }),
  });
  const { typicalWorkDuration, shiftStartTimeOffset: start, shiftEndTimeOffset: end } = form.input;

  const onNextPressed = useAfterWheels(() => {
    // What the shift has left beyond the work. With 480 minutes of work, a shift from 540 to 1080
    // leaves 60 and is submitted; one from 540 to 1140 leaves 120 and one from 540 to 960 leaves
    // -60, and both lead to the warning.
    const spare = end - start - typicalWorkDuration;
    if (spare >= 0 && spare <= longestBreak) return form.submit();
    const message = t(`${texts}.warning`, {
      typicalWorkDuration: Duration.minutesToShortString(typicalWorkDuration),
      commonShiftDuration: Duration.minutesToShortString(end - start),
    });
    // The warning refuses nothing: confirming it submits the same input.
    step.warn({ message, onConfirm: form.submit });
  });

  const error = Form.getError(form.typicalWorkDurationResult);
  const notes = [t(`${texts}.common_shift_time_note`)];
  // An end of exactly minutesPerDay is midnight itself and adds no note about a night shift.
  if (end > minutesPerDay)
    notes.push(
      t(`${texts}.night_shift_info`, {
        startTime: formatTime(timeAt(start)),
        endTime: formatTime(timeAt(end)),
      }),
    );

  return (
    <StepPage
      title={t(`${texts}.title`)}
      subtitle={t(`${texts}.subtitle`)}
      scrollView={scrollView}
      onContentSizeChange={() => performance.now() < followsUntil.current && scrollToEnd()}
      button={{ text: t('finish'), loading: form.submitting || step.finishing, onPress: onNextPressed }}
    >
      <Question text={t(`${texts}.typical_work_hours`)} />
      <WorkDurationBoxes value={typicalWorkDuration} onChange={form.updateTypicalWorkDuration} />
      {error !== undefined && TextInput.renderError(error, styles.error)}
      <Question text={t(`${texts}.common_shift_time`)} />
      <Nork__Form_TimeRangeInput
        mode="time"
        submitting={form.submitting}
        fromLabel={t('starts')}
        toLabel={t('ends')}
        fromTime={timeAt(start)}
        toTime={timeAt(end)}
        updateFromTime={(time) => form.updateShiftStartTimeOffset(withStart, time)}
        updateToTime={(time) => form.updateShiftEndTimeOffset(withEnd, time)}
        onFromTimePickerShow={showPicker}
        onToTimePickerShow={showPicker}
      />
      <StepPage.Note text={notes.join('\n')} />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  question: { marginHorizontal: GridMetrics.marginSize, marginTop: Spacing.s3, marginBottom: Spacing.s1 },
  error: { marginHorizontal: GridMetrics.marginSize },
});
