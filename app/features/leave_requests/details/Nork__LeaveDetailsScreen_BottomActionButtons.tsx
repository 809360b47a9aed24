/*
 * Offers at most one next step for a leave request: approve, submit or resubmit. The policy is
 * asked in that order and the first that it allows is shown. Approving and submitting run a
 * mutation here, while resubmitting opens a screen.
 */
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DetailsActions } from '#/features/approvals/DetailsActions';
import { LeaveHooks } from '#/features/leave_requests/LeaveHooks';
import type { LeaveRequest } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { useSurveyOffer } from '#/session/useSurveyOffer';

const { Button, useChange } = DetailsActions;

/** The leave's next step, beside the comment button. */
export function Nork__LeaveDetailsScreen_BottomActionButtons({ leave }: { leave: LeaveRequest }) {
  const { id } = leave;
  const can = PolicyHooks.useNorkLeaveRequestPolicy(leave);
  const offerSurvey = useSurveyOffer();
  // Both changes are set up before anything is chosen, because hooks must run in the same order at
  // every render.
  const approve = useChange(
    'approve',
    leave,
    LeaveHooks.useApproveLeaves(),
    { leaveIds: [id] },
    {
      question: 'leaves_screen.approve_confirmation',
      // The event and the survey follow a successful approval, not the mere press.
      onSuccess() {
        Analytics.logEvent(AnalyticEvents.approveLeaveRequestSuccess);
        offerSurvey();
      },
    },
  );
  // Has no question to confirm, unlike approving.
  const submit = useChange('submit', leave, LeaveHooks.useSubmitDraftLeave(), { leaveId: id });

  if (can('approve')) return <Button action="approve" loading={approve.loading} onPress={approve.run} />;
  if (can('submit')) return <Button action="submit" loading={submit.loading} onPress={submit.run} />;
  // When resubmitting isn't allowed either, this yields a falsy value and React draws nothing.
  return (
    can('resubmit') && <Button action="resubmit" onPress={() => navigate('RESUBMIT_LEAVE_SCREEN', { id })} />
  );
}
