/*
 * Lays out the rows of the shift form, from the assignees down to the note, over a form handle
 * that the screen owns. The rows read `form.input` and send changes back through the handle's
 * update functions. Job site and note are linked: a chosen site passes through `withJobSite`,
 * which may rewrite the note in the same change, and the default site of a new shift takes the
 * same path from an effect.
 */
import { useEffect } from 'react';
import { HelpCentre } from '#/core/HelpCentre';
import { AssigneesSelect } from '#/features/shift_editing/form/AssigneesSelect';
import {
  ShiftForm,
  type ShiftFormHandle,
  type ShiftFormInput,
} from '#/features/shift_editing/form/ShiftForm';
import { ShiftTimes } from '#/features/shift_editing/form/ShiftTimes';
import { InfoPopover } from '#/form/fields/InfoPopover';
import { Nork__Form_TextModalInput } from '#/form/fields/Nork__Form_TextModalInput';
import { Nork__Form_JobSiteSelect } from '#/form/pickers/Nork__Form_JobSiteSelect';
import { Nork__Form_DurationInput } from '#/form/time/Nork__Form_DurationInput';
import { Nork__Form_RecurrenceInput } from '#/form/time/Nork__Form_RecurrenceInput';
import type { JobSite, Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Spacing } from '#/ui/theme/Spacing';

const breakArticle =
  '/articles/guide/time-attendance-tracking/timesheets/automatically-deduct-unpaid-breaks/';

/** Another job site brings its note along, in place of whatever was typed, and takes the former one's away. */
function withJobSite(input: ShiftFormInput, jobSite: JobSite | undefined): ShiftFormInput {
  // Say the former site's note is 'Back door'. A new site with the note 'Ring twice' puts that in
  // its place. A new site without a note empties the field if it still reads 'Back door', but
  // keeps a typed 'Bring keys'.
  const { jobSite: former, note } = input;
  // Choosing the same site again must not touch the note, or text typed since then would be lost
  // to the site's own.
  if (jobSite?.id === former?.id) return { ...input, jobSite };
  return { ...input, jobSite, note: jobSite?.note || (note === former?.note ? '' : note) };
}

/**
 * A site that is already in the input wins, so a default that arrives late, or an effect that runs
 * again, doesn't replace it.
 */
const withDefaultJobSite = (input: ShiftFormInput, jobSite: JobSite) =>
  input.jobSite ? input : withJobSite(input, jobSite);

function BreakRow({ form }: { form: ShiftFormHandle }) {
  // The setting affects just the explanation: the key is
  // `new_shift_screen.auto_deduct_unpaid_break_desc` if it is on and
  // `new_shift_screen.unpaid_break_desc` if it is off. A cleared duration is stored as 0.
  const { autoDeductUnpaidBreaks } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  return (
    <Nork__Form_DurationInput.DurationRowInput
      label={t('unpaid_break')}
      labelButton={
        <InfoPopover
          text={t(`new_shift_screen.${autoDeductUnpaidBreaks ? 'auto_deduct_' : ''}unpaid_break_desc`)}
          moreUrl={HelpCentre.page(breakArticle)}
        />
      }
      duration={form.input.breakDuration}
      onDurationChange={(minutes) => form.updateBreakDuration(minutes ?? 0)}
      disabled={form.submitting}
    />
  );
}

function RecurrenceRow({ form }: { form: ShiftFormHandle }) {
  const { startTime, rRule } = form.input;
  const row = { date: startTime, updateValue: form.updateRRule };
  // With copies the row is locked and shows no rule, because the two exclude each other. The rule
  // itself stays in the input, so it shows again once the copies are back at 0; until then
  // `ShiftInputs.ruleText` keeps it from being sent.
  if (ShiftForm.copiesOf(form.input) === 0)
    return <Nork__Form_RecurrenceInput {...row} value={rRule} disabled={form.submitting} />;
  return (
    <Nork__Form_RecurrenceInput
      {...row}
      disabled
      noneText={t('disabled')}
      bottomNote={t('new_shift_screen.recurring_note')}
    />
  );
}

type Props = {
  form: ShiftFormHandle;
  /** To which the shift belongs: its employees and job sites are offered. */
  schedule?: Schedule;
  /** False leaves the row out, for a change that can't carry a rule. */
  canRepeat?: boolean;
};

/** The rows of a new shift, or, if the form has a `shiftId`, of an existing one. */
export function Nork__ShiftFormView({ form, schedule, canRepeat = true }: Props) {
  const { shiftId, jobSite, note } = form.input;

  const { prefill } = form;
  // A stored shift without a site was saved that way, so the schedule's default is offered to a
  // new shift alone.
  const defaultJobSite = shiftId === undefined ? schedule?.defaultJobSite : undefined;
  useEffect(() => {
    // Hands over a function, so that the check for an existing site is made on the input the form
    // passes in, not on one captured by this render.
    if (defaultJobSite) prefill((input) => withDefaultJobSite(input, defaultJobSite));
  }, [defaultJobSite, prefill]);

  const line = <Nork__UI_SeparatorLine marginLeft={0} />;
  return (
    <KeyboardScrollView contentContainerStyle={{ paddingBottom: Spacing.s5 }}>
      <AssigneesSelect form={form} schedule={schedule} />
      {line}
      <ShiftTimes form={form} />
      {line}
      <BreakRow form={form} />
      {line}
      <Nork__Form_JobSiteSelect
        value={jobSite}
        onSelect={(chosen) => form.updateJobSite(withJobSite, chosen)}
        schedule={schedule}
        disabled={form.submitting}
      />
      {line}
      {canRepeat && (
        <>
          <RecurrenceRow form={form} />
          {line}
        </>
      )}
      <Nork__Form_TextModalInput
        value={note}
        placeholder={t('note_placeholder')}
        onChangeText={form.updateNote}
        editable={!form.submitting}
      />
      {line}
    </KeyboardScrollView>
  );
}
