/*
 * Draws the timesheet fields and, beneath them, the total. The form handle holds the state: rows
 * read its input and call its update methods, and the total is worked out from that input at each
 * render. Changes of date or time go through `withTimes`, which settles day, start and end in one
 * update. Stored breaks that were removed stay in the input, so a row's place on screen and its
 * index in the input can differ.
 */
import { differenceInMinutes, startOfMinute } from 'date-fns';
import { StyleSheet } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { DetailsRows } from '#/features/approvals/DetailsRows';
import { breakLabel } from '#/features/timesheets/breakLabel';
import { BreakRow } from '#/features/timesheets/form/BreakRow';
import type { TimesheetFormHandle, TimesheetInput } from '#/features/timesheets/form/TimesheetForm';
import { TimesheetInputs } from '#/features/timesheets/form/TimesheetInputs';
import { useTimesheetDefaults } from '#/features/timesheets/form/useTimesheetDefaults';
import { Form } from '#/form/engine/Form';
import { Nork__Form_EmployeeWithSettingSelect } from '#/form/pickers/Nork__Form_EmployeeWithSettingSelect';
import { Nork__Form_GroupSelect } from '#/form/pickers/Nork__Form_GroupSelect';
import { Nork__Form_ScheduleSelect } from '#/form/pickers/Nork__Form_ScheduleSelect';
import { NextDayNote } from '#/form/time/NextDayNote';
import { Nork__Form_DateAndTimeInput } from '#/form/time/Nork__Form_DateAndTimeInput';
import { PeriodRules } from '#/form/time/PeriodRules';
import { isAwaited } from '#/graphql/isAwaited';
import { t } from '#/i18n/I18n';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

function Total({ input: { from, to_, breaks } }: { input: TimesheetInput }) {
  // Removed breaks are still in the list and must count as zero. From 8:00 to 16:30 with breaks of
  // 30 and a removed 15, the total is 510 - 30 = 480 minutes.
  const unpaid = breaks.reduce((sum, { duration, _destroy }) => sum + (_destroy ? 0 : duration), 0);
  return (
    <>
      <GridLayout.Row height={48} style={styles.total}>
        <Nork__UI_Text.Footnote color="secondaryLabel" style={NorkStyles.flex}>
          {t('new_timesheet_screen.total_hours_conclusion').toUpperCase()}
        </Nork__UI_Text.Footnote>
        <Nork__UI_Text.Headline>
          {Duration.minutesToShortString(differenceInMinutes(to_, from) - unpaid)}
        </Nork__UI_Text.Headline>
      </GridLayout.Row>
      <NextDayNote from={from} to={to_} style={styles.note} />
    </>
  );
}

/** The times follow in the same update as their cause: a submit may come before the next render. */
function withTimes(input: TimesheetInput, change: Partial<Pick<TimesheetInput, 'date' | 'from' | 'to_'>>) {
  const next = { ...input, ...change };
  // The unary plus compares instants, since two `Date` objects with the same time are not equal.
  // When nothing differs the same input goes back, so a stored time keeps its seconds if a picker
  // merely reports it again.
  if ((['date', 'from', 'to_'] as const).every((field) => +next[field] === +input[field])) return input;
  // A clocked time has seconds that nobody sees: from 8:10 to a corrected 10:10 is two hours.
  const period = { from: startOfMinute(next.from), to: startOfMinute(next.to_) };
  // A new day moves the period to that day; a new time only has the period settled. With a start
  // of 9:00, an end set to 8:00 becomes 8:00 of the next day, so the total is 23 hours.
  const { from, to } = change.date ? PeriodRules.onDay(period, change.date) : PeriodRules.settle(period);
  return { ...next, from, to_: to };
}

type Props = { form: TimesheetFormHandle; forCurrentUser?: boolean };

/** The fields of the new, edit and resubmit screens. */
export function Nork__TimesheetFormView({ form, forCurrentUser = false }: Props) {
  const { input, submitting } = form;
  const kind = forCurrentUser ? 'member' : 'payroll';
  // More than a query: its effects also prefill the schedule, and for a new timesheet the group,
  // in this form.
  const schedules = useTimesheetDefaults(form, kind);
  const [onlySchedule] = schedules.items.length === 1 ? schedules.items : [];
  // The row is left out only when there is exactly one schedule to choose and the input has that
  // one or none yet. A stored timesheet under a different schedule still shows the row, and so
  // does a list that is empty or has not arrived.
  const hasScheduleRow = !onlySchedule || (!!input.schedule && input.schedule.id !== onlySchedule.id);
  // The index is taken before the filter, because the update methods address the full list. If the
  // first of three breaks was removed, the first visible row has position 0 but index 1.
  const shownBreaks = input.breaks
    .map((entry, index) => ({ ...entry, index }))
    .filter(({ _destroy }) => !_destroy);

  // In the break rows, removing a stored break only marks it, while a new one leaves the array.
  // That shifts the indexes behind it, which is why a row is keyed by `id` or `key` and not by
  // index.
  return (
    <KeyboardScrollView contentContainerStyle={styles.content}>
      <DetailsRows.Table>
        {!forCurrentUser && (
          <Nork__Form_EmployeeWithSettingSelect
            nameOnly
            type_={kind}
            value={input.employee}
            onSelect={form.updateEmployee}
            disabled={submitting}
            error={Form.getError(form.employeeResult)}
          />
        )}
        <Nork__Form_DateAndTimeInput
          submitting={submitting}
          date={input.date}
          fromTime={input.from}
          toTime={input.to_}
          updateDate={(date) => form.updateDate(withTimes, { date })}
          updateFromTime={(from) => form.updateFrom(withTimes, { from })}
          updateToTime={(to_) => form.updateTo_(withTimes, { to_ })}
        />
        {shownBreaks.map(({ key, id, duration, index }, position) => (
          <BreakRow
            key={id ?? key}
            label={breakLabel(position, input.breaks.length)}
            duration={duration}
            disabled={submitting}
            onChange={(minutes) => form.updateBreakDuration(index, minutes)}
            onRemove={() => (id ? form.updateBreak_destroy(index, true) : form.removeBreak(index))}
          />
        ))}
        <BreakRow.Add onPress={() => form.addBreak(TimesheetInputs.emptyBreak(input.breaks))} />
        {hasScheduleRow && (
          <Nork__Form_ScheduleSelect
            type_={kind}
            value={input.schedule}
            onSelect={form.updateSchedule}
            loading={isAwaited(schedules)}
            disabled={submitting}
            error={Form.getError(form.scheduleResult)}
          />
        )}
        <Nork__Form_GroupSelect
          value={input.group}
          userId={input.employee?.id}
          onSelect={form.updateGroup}
          disabled={submitting}
        />
      </DetailsRows.Table>
      <Total input={input} />
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.s8 },
  total: { marginTop: 24, alignItems: 'center' },
  note: { marginTop: Spacing.s2 },
});
