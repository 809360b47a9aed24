import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DetailsActions } from '#/features/approvals/DetailsActions';
import { LeaveInfo } from '#/features/leave_requests/details/LeaveInfo';
import { Nork__LeaveDetailsScreen_HeaderRightButton } from '#/features/leave_requests/details/Nork__LeaveDetailsScreen_HeaderRightButton';
import { LeaveHooks } from '#/features/leave_requests/LeaveHooks';
import {
  LeaveRequestCommentsNorkQuery,
  LeaveRequestNorkQuery,
} from '#/features/leave_requests/LeaveRequestOperations';
import { CommentThread } from '#/features/messaging/comments/CommentThread';
import type { FullLeaveRequest } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { useSurveyOffer } from '#/session/useSurveyOffer';
import { QueryView } from '#/ui/status/QueryView';

const { Button, useChange } = DetailsActions;

/** The one button beside "Comment", if the policy allows any. */
function useNextAction(leave: FullLeaveRequest) {
  const { id } = leave;
  const can = PolicyHooks.useNorkLeaveRequestPolicy(leave);
  const offerSurvey = useSurveyOffer();
  const approve = useChange(
    'approve',
    leave,
    LeaveHooks.useApproveLeaves(),
    { leaveIds: [id] },
    {
      question: 'leaves_screen.approve_confirmation',
      onSuccess() {
        Analytics.logEvent(AnalyticEvents.approveLeaveRequestSuccess);
        offerSurvey();
      },
    },
  );
  const submit = useChange('submit', leave, LeaveHooks.useSubmitDraftLeave(), { leaveId: id });

  if (can('approve')) return <Button action="approve" loading={approve.loading} onPress={approve.run} />;
  if (can('submit')) return <Button action="submit" loading={submit.loading} onPress={submit.run} />;
  return (
    can('resubmit') && <Button action="resubmit" onPress={() => navigate('RESUBMIT_LEAVE_SCREEN', { id })} />
  );
}

type Props = { leave: FullLeaveRequest; refetchLeave: () => Promise<unknown> };

function LeaveDetails({ leave, refetchLeave }: Props) {
  const comments = LeaveRequestCommentsNorkQuery.use({ id: leave.id }, CommentThread.queryOptions);
  const action = useNextAction(leave);
  return (
    <CommentThread
      commentableType="LEAVE_REQUEST"
      commentableId={leave.id}
      query={comments}
      header={
        <>
          <LeaveInfo leave={leave} />
          {comments.items.length > 0 && <CommentThread.Title>{t('note_plural')}</CommentThread.Title>}
        </>
      }
      onRefresh={refetchLeave}
      placeholder={t('note_placeholder')}
      action={action}
    />
  );
}

export function Nork__LeaveDetailsScreen() {
  const { id } = useRouteParams<'LEAVE_DETAILS_SCREEN'>();
  const query = LeaveRequestNorkQuery.use({ id });
  useHeader({ right: query.item ? <Nork__LeaveDetailsScreen_HeaderRightButton leave={query.item} /> : null });
  return (
    <QueryView query={query}>
      {(leave) => <LeaveDetails leave={leave} refetchLeave={query.refetch} />}
    </QueryView>
  );
}
