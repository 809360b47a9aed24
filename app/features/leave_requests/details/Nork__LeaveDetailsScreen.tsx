/*
 * Shows one leave request with its notes. The screen takes the id from the route and loads the
 * request, and `QueryView` hands it to `LeaveDetails`, which then loads the comments. The
 * request's table is the header of the comment thread, and the next action sits at its foot.
 */
import { LeaveInfo } from '#/features/leave_requests/details/LeaveInfo';
import { Nork__LeaveDetailsScreen_BottomActionButtons } from '#/features/leave_requests/details/Nork__LeaveDetailsScreen_BottomActionButtons';
import { Nork__LeaveDetailsScreen_HeaderRightButton } from '#/features/leave_requests/details/Nork__LeaveDetailsScreen_HeaderRightButton';
import {
  LeaveRequestCommentsNorkQuery,
  LeaveRequestNorkQuery,
} from '#/features/leave_requests/LeaveRequestOperations';
import { CommentThread } from '#/features/messaging/comments/CommentThread';
import type { FullLeaveRequest } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { QueryView } from '#/ui/status/QueryView';

/**
 * Pulling to refresh calls `refetchLeave` through the thread, which has the comments' query but
 * not the request's.
 */
type Props = { leave: FullLeaveRequest; refetchLeave: () => Promise<unknown> };

function LeaveDetails({ leave, refetchLeave }: Props) {
  // A hook can't wait for a condition, so this query lives in a component that is mounted with a
  // loaded request. The title above the notes is left out while there are none.
  const comments = LeaveRequestCommentsNorkQuery.use({ id: leave.id });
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
      action={<Nork__LeaveDetailsScreen_BottomActionButtons leave={leave} />}
    />
  );
}

export function Nork__LeaveDetailsScreen() {
  const { id } = useRouteParams<'LEAVE_DETAILS_SCREEN'>();
  const query = LeaveRequestNorkQuery.use({ id });
  // Called at every render, loaded or not. The button needs the request, so the place stays empty
  // until there is one.
  useHeader({ right: query.item ? <Nork__LeaveDetailsScreen_HeaderRightButton leave={query.item} /> : null });
  return (
    <QueryView query={query}>
      {(leave) => <LeaveDetails leave={leave} refetchLeave={query.refetch} />}
    </QueryView>
  );
}
