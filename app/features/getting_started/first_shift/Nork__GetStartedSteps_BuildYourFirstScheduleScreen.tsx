/*
 * Drafts the owner's first shift: its times, unpaid break, position and, in some industries, job
 * site. The form opens on a proposed start worked out from the workspace's offsets, and each new
 * start brings a new end with it. Position and job site stay unset until the owner chooses, and
 * the workspace's first ones stand in for them both on screen and in the result. Submitting saves
 * nothing on the server; it hands the draft and the step's id to the assignee screen.
 */
import { addDays, differenceInMinutes } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { Duration } from '#/core/time/Duration';
import { firstShiftTexts, proposedStart } from '#/features/getting_started/first_shift/firstShift';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import { ShiftDefaults } from '#/features/shift_editing/ShiftDefaults';
import { Form } from '#/form/engine/Form';
import { InfoPopover } from '#/form/fields/InfoPopover';
import { JobSitesNorkQuery } from '#/form/pickers/JobSitesQueries';
import { Nork__Form_GroupSelect } from '#/form/pickers/Nork__Form_GroupSelect';
import { Nork__Form_JobSiteSelect } from '#/form/pickers/Nork__Form_JobSiteSelect';
import { Nork__Form_DurationInput } from '#/form/time/Nork__Form_DurationInput';
import { Nork__Form_TimeRangeInput } from '#/form/time/Nork__Form_TimeRangeInput';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { GroupsNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Times travel in the route's parameters as strings; the following screens turn them back with
 * `new Date`.
 */
const { serialize } = GraphQLScalars.ISO8601DateTime;

/**
 * Decides only whether the job site field is shown; the first job site is taken for the draft
 * either way. The element type is `unknown` so that `includes` accepts an industry of any type.
 */
const industriesWithJobSites: readonly unknown[] = ['FIELD_SERVICES', 'CLEANING', 'HEALTHCARE', 'LOGISTICS'];

type FirstShiftInput = {
  /** On the workspace's clock, wherever the phone is. */
  startTime: Date;
  endTime: Date;
  /**
   * In minutes, as it is subtracted from the shift's length in minutes.
   */
  breakDuration: number;
  /** Until the owner has chosen, the workspace's first one is taken. `null` is the choice of none. */
  position?: Group;
  jobSite?: JobSite | null;
};

const FirstShiftForm = Form.Make<FirstShiftInput>()({
  startTime: undefined,
  endTime: undefined,
  breakDuration: undefined,
  position: undefined,
  jobSite: undefined,
});

/**
 * The length of the shift without its break. A break longer than the shift shows as zero: 30
 * minutes less a break of 45 would be -15.
 */
function NetDuration({ minutes }: { minutes: number }) {
  const { indigo } = Theme.useColors();
  return (
    <View style={[styles.chip, { backgroundColor: ColorTools.withAlpha(indigo, 0.15) }]}>
      <Nork__UI_Icon.ClockOutlineIcon width={16} height={16} fill="indigo" stroke="none" />
      <Nork__UI_Text.Footnote>
        {Duration.durationToFullString(0, 0, Math.max(minutes, 0), 0, 'hm', true)}
      </Nork__UI_Text.Footnote>
    </View>
  );
}

export function Nork__GetStartedSteps_BuildYourFirstScheduleScreen() {
  const { getStartedStepId } = useRouteParams<'BUILD_YOUR_FIRST_SCHEDULE_SCREEN'>();
  const { timezone, industry, settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const offsets = ShiftDefaults.useWorkspaceOffsets();
  // Undefined until the query has answered or when there are no positions, and the draft then
  // simply has none.
  const firstPosition = GroupsNorkQuery.use({}).item?.workspaceGroups?.[0];
  const [firstJobSite] = JobSitesNorkQuery.use({}).items;
  // A default in the parameters replaces undefined but not null. An untouched job site thus
  // becomes the first one, while a null stays and leaves the draft without a site. As this runs on
  // each render, the defaults appear once the queries have answered, with no need to write them
  // into the form.
  const placeOf = ({ position = firstPosition, jobSite = firstJobSite }: FirstShiftInput) => ({
    position,
    jobSite: jobSite ?? undefined,
  });
  // Start and end are set together, so moving the start also replaces an end that the owner has
  // picked by hand.
  const timesFrom = (startTime: Date) => ({ startTime, endTime: ShiftDefaults.endFor(startTime, offsets) });

  // The initialiser runs once. Without it, each render would work out a new proposal from the
  // current time.
  const [initial] = useState(() => ({
    ...timesFrom(proposedStart(new Date(), offsets, timezone)),
    breakDuration: 0,
  }));
  // There is no request to wait for, so the form is told of its success first and the next screen
  // opens straight away.
  const form = FirstShiftForm.useForm(initial, (output, { notifyOnSuccess }) => {
    notifyOnSuccess();
    // placeOf comes in here again because the form's output still has the unset fields, which must
    // go on as the places shown on screen.
    const shiftData = {
      startTime: serialize(output.startTime),
      endTime: serialize(output.endTime),
      breakDuration: output.breakDuration,
      ...placeOf(output),
    };
    navigate('BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN', { shiftData, getStartedStepId });
    // Logged when the draft is complete, although the shift is published only two screens later.
    Analytics.logEvent(AnalyticEvents.finishGetStartedStep_BuildShift);
  });
  const { startTime, endTime, breakDuration } = form.input;
  const { position, jobSite } = placeOf(form.input);
  // The setting picks one of two translation keys, with `auto_deduct_` in front when breaks are
  // deducted automatically.
  const breakText = t(
    `new_shift_screen.${settings.autoDeductUnpaidBreaks ? 'auto_deduct_' : ''}unpaid_break_desc`,
  );

  // A shift from 9:00 to 17:00 with a break of 30 minutes shows 480 less 30, or 450 minutes. The
  // latest date on offer is two days after the start and moves with it. A cleared break counts as
  // 0, and a cleared job site is stored as null, since undefined would bring the first one back.
  return (
    <StepPage
      title={t(`${firstShiftTexts}.title`)}
      subtitle={t(`${firstShiftTexts}.subtitle`)}
      button={{ text: t('next'), onPress: form.submit }}
    >
      <Nork__UI_TableView.Section separatorMarginLeft={0}>
        <View>
          <NetDuration minutes={differenceInMinutes(endTime, startTime) - breakDuration} />
          <Nork__Form_TimeRangeInput
            mode="datetime"
            submitting={form.submitting}
            fromTime={startTime}
            toTime={endTime}
            maximumDate={addDays(startTime, 2)}
            updateFromTime={(time) =>
              form.updateStartTime((input, start) => ({ ...input, ...timesFrom(start) }), time)
            }
            updateToTime={form.updateEndTime}
          />
        </View>
        <Nork__Form_DurationInput.DurationRowInput
          label={t('unpaid_break')}
          labelButton={<InfoPopover text={breakText} width={160} />}
          duration={breakDuration}
          onDurationChange={(minutes) => form.updateBreakDuration(minutes ?? 0)}
          disabled={form.submitting}
        />
        <Nork__Form_GroupSelect value={position} onSelect={form.updatePosition} disabled={form.submitting} />
        {industriesWithJobSites.includes(industry) && (
          <Nork__Form_JobSiteSelect
            value={jobSite}
            onSelect={(chosen) => form.updateJobSite(chosen ?? null)}
            disabled={form.submitting}
          />
        )}
      </Nork__UI_TableView.Section>
      <StepPage.Note text={t(`${firstShiftTexts}.breaks_note`)} />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s1,
    marginTop: Spacing.s3,
    marginRight: GridMetrics.marginSize,
    paddingHorizontal: Spacing.s2,
    paddingVertical: Spacing.s1,
    borderRadius: 14,
  },
});
