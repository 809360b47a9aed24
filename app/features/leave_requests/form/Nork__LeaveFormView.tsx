/*
 * Lays out the rows of a leave request and turns edits into updates of the form handle that the
 * rows share. A change of employee, whole-day switch, start or end goes through `withDays`, which
 * makes the change and then rebuilds the day entries; hours entered by hand go through
 * `LeaveDays.withHours` instead. The rows read their values from `form.input`, and an update that
 * depends on other fields is passed as a function of the input.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { LeaveDays } from '#/features/leave_requests/form/LeaveDays';
import type { LeaveFormHandle, LeaveFormInput } from '#/features/leave_requests/form/LeaveForm';
import { Nork__Form_LeaveCategorySelect } from '#/features/leave_requests/form/Nork__Form_LeaveCategorySelect';
import { Nork__Form_LeaveRequestApproverSelect } from '#/features/leave_requests/form/Nork__Form_LeaveRequestApproverSelect';
import { Form } from '#/form/engine/Form';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_EmployeeWithSettingSelect } from '#/form/pickers/Nork__Form_EmployeeWithSettingSelect';
import { NextDayNote } from '#/form/time/NextDayNote';
import { Nork__Form_DateAndTimeInput } from '#/form/time/Nork__Form_DateAndTimeInput';
import { Nork__Form_DaysDurationInput } from '#/form/time/Nork__Form_DaysDurationInput';
import { LeaveCategoriesNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { InfoNote } from '#/ui/lists/InfoNote';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type RowProps = { form: LeaveFormHandle };

function LeaveTotalDurationInput({ form }: RowProps) {
  const { leaveId, allDay, from, to_, days, leaveCategory } = form.input;
  // A part-day leave passes its start as the end as well, so one from 22:00 to 06:00 counts as one
  // day, not two.
  return (
    <Nork__Form_DaysDurationInput
      value={Nork__Form_DaysDurationInput.calculateTotalDuration(from, allDay ? to_ : from, days)}
      daysDuration={days}
      updateDaysDuration={(hours) => form.updateDays(LeaveDays.withHours, hours)}
      modalTitle={t('new_leave_screen.leave_hours')}
      modalHeading={t(`new_leave_screen.${leaveCategory?.paidLeave ? 'paid' : 'day'}_leave_hours`)}
      conclusionText={t('new_leave_screen.leave_hours_conclusion')}
      noteComponent={
        <View style={NorkStyles.flex}>
          <InfoNote text={t('new_leave_screen.leave_hours_note')} />
        </View>
      }
      showDiff={leaveId !== undefined}
    />
  );
}

function CategoryRow({ form }: RowProps) {
  const { items, initialLoading } = LeaveCategoriesNorkQuery.use({});
  // Taken out of `form` so that the effect depends on this function and not on the whole handle.
  const { prefill } = form;
  const { leaveCategory } = form.input;
  const [first] = items;
  // Sets the first category while none is chosen. Until the list has loaded, or if it is empty,
  // `first` is undefined and nothing happens; a category that is already there, as in a stored
  // request, stays.
  useEffect(() => {
    if (first && !leaveCategory) prefill({ leaveCategory: first });
  }, [first, leaveCategory, prefill]);
  // The spinner needs both a first load and no category, so a stored request shows its category at
  // once.
  return (
    <Nork__Form_LeaveCategorySelect
      value={leaveCategory}
      onSelect={form.updateLeaveCategory}
      error={Form.getError(form.leaveCategoryResult)}
      loading={initialLoading && !leaveCategory}
    />
  );
}

/**
 * An all-day end keeps its time only if that is later in the day than the start's. With a start at
 * 09:00, an end at 00:00 becomes 23:59 of the same day, while 17:00 stays; a part-day end is taken
 * as it is.
 */
const withEnd = (input: LeaveFormInput, end: Date): LeaveFormInput => ({
  ...input,
  to_: input.allDay ? LeaveDays.endOn(end, input.from) : end,
});

/** The rows of a leave request. One's own names its approver, that of somebody else its employee. */
export function Nork__LeaveFormView({ form, forCurrentUser }: RowProps & { forCurrentUser: boolean }) {
  const { input, submitting } = form;
  // The fallback in `rebuild` for an employee without a usual duration of their own.
  const { typicalWorkDuration } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;

  /** The days follow a change, and only a change: a stored request opens as it is. */
  const withDays =
    <Value,>(update: (value: Value) => void) =>
    (value: Value) => {
      // The change must come first, since `rebuild` reads the period and the employee from the
      // input. An end moved from 31 March to 1 April then adds a day; in the other order the days
      // would follow the old period.
      update(value);
      form.updateDays(LeaveDays.rebuild, typicalWorkDuration);
    };

  const line = <Nork__UI_SeparatorLine marginLeft={0} />;
  // An all-day leave doesn't show its times, so the note about the next day is for part-day leave
  // alone.
  return (
    <>
      <KeyboardScrollView contentContainerStyle={{ paddingBottom: Spacing.s5 }}>
        {!forCurrentUser && (
          <>
            <Nork__Form_EmployeeWithSettingSelect
              type_="manager"
              nameOnly
              value={input.employee}
              onSelect={withDays<LeaveFormInput['employee']>(form.updateEmployee)}
              error={Form.getError(form.employeeResult)}
              disabled={submitting}
            />
            {line}
          </>
        )}
        <Nork__Form_DateAndTimeInput
          submitting={submitting}
          allDay={input.allDay}
          date={input.date}
          fromTime={input.from}
          toTime={input.to_}
          updateAllDay={withDays((allDay) => form.updateAllDay(LeaveDays.withAllDay, allDay))}
          updateDate={form.updateDate}
          updateFromTime={withDays<Date>(form.updateFrom)}
          updateToTime={withDays((end) => form.updateTo_(withEnd, end))}
          fromLabel={t('from')}
          toLabel={t('to')}
        />
        {!input.allDay && <NextDayNote from={input.from} to={input.to_} />}
        {line}
        <LeaveTotalDurationInput form={form} />
        {line}
        <CategoryRow form={form} />
        {line}
        {forCurrentUser && (
          <>
            <Nork__Form_LeaveRequestApproverSelect
              nameOnly
              value={input.notifyManager}
              onSelect={form.updateNotifyManager}
              error={Form.getError(form.notifyManagerResult)}
              disabled={submitting}
            />
            {line}
          </>
        )}
        <TextInput
          multiline
          scrollEnabled={false}
          placeholder={t('reason')}
          value={input.reason}
          onChangeText={form.updateReason}
          onBlur={form.blurReason}
          editable={!submitting}
        />
        {line}
        {input.showWarning && <InfoNote text={t('edit_leave_screen.warning')} />}
      </KeyboardScrollView>
      <Nork__UI_KeyboardAccessoryNavigation />
    </>
  );
}
