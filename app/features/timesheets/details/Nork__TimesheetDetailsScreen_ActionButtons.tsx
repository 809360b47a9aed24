/*
 * Offers at most one button for a timesheet: submit, approve or resubmit, whichever is permitted
 * first in that order. Submitting and approving run a change from here, while resubmitting opens a
 * screen of its own.
 */
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DetailsActions } from '#/features/approvals/DetailsActions';
import { TimesheetHooks } from '#/features/timesheets/TimesheetHooks';
import { useTimesheetActions } from '#/features/timesheets/useTimesheetActions';
import type { Timesheet } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { useSurveyOffer } from '#/session/useSurveyOffer';

const { useChange, Button } = DetailsActions;

/** The timesheet's next step, beside the comment button. */
export function Nork__TimesheetDetailsScreen_ActionButtons({ timesheet }: { timesheet: Timesheet }) {
  const { id } = timesheet;
  const can = useTimesheetActions(timesheet);
  const offerSurvey = useSurveyOffer();
  // Both changes are set up whatever is permitted, because hooks have to run in the same order on
  // each render. The permissions are asked further down.
  const submit = useChange('submit', timesheet, TimesheetHooks.useSubmitDraftTimesheet(), {
    timesheetId: id,
  });
  const approve = useChange(
    'approve',
    timesheet,
    TimesheetHooks.useApproveTimesheets(),
    { timesheetIds: [id] },
    {
      question: 'timesheets_screen.approve_confirmation',
      // Runs for approvals only; submitting neither logs this event nor offers the survey.
      onSuccess() {
        Analytics.logEvent(AnalyticEvents.approveTimesheetSuccess);
        offerSurvey();
      },
    },
  );

  if (can('submit')) return <Button action="submit" loading={submit.loading} onPress={submit.run} />;
  if (can('approve')) return <Button action="approve" loading={approve.loading} onPress={approve.run} />;
  return (
    can('resubmit') && (
      <Button action="resubmit" onPress={() => navigate('RESUBMIT_TIMESHEET_SCREEN', { id })} />
    )
  );
}
