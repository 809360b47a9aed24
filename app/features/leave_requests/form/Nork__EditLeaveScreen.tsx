/*
 * Loads a leave request by the route's id and, once it is there, opens the stored-leave form with
 * the update mutation as its save. With leave switched off for the workspace, a notice takes the
 * form's place.
 */
import { EditLeaveHooks } from '#/features/leave_requests/form/EditLeaveHooks';
import { StoredLeaveForm } from '#/features/leave_requests/form/StoredLeaveForm';
import { LeaveRequestNorkQuery } from '#/features/leave_requests/LeaveRequestOperations';
import { StoredRecord } from '#/form/engine/StoredRecord';
import type { FullLeaveRequest } from '#/graphql/Fragments';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';

/**
 * A component of its own because the mutation hook needs the loaded request, which is at hand only
 * inside the `StoredRecord` callback, where a hook can't be called.
 */
function EditLeaveForm(props: { leave: FullLeaveRequest; forCurrentUser: boolean }) {
  const [updateLeave] = EditLeaveHooks.useUpdateLeave(props.leave);
  return <StoredLeaveForm {...props} action="update" save={updateLeave} />;
}

/** Changes a leave request, in the request's own zone. */
export function Nork__EditLeaveScreen() {
  const { id, forCurrentUser = true } = useRouteParams<'EDIT_LEAVE_SCREEN'>();
  const query = LeaveRequestNorkQuery.use({ id });
  const isOff = CurrentWorkspaceHooks.useFeatureEnabled('PAID_TIME_OFF') === 'DISABLED';
  if (isOff) return <Nork__UI_FeatureDisabled />;
  return (
    <StoredRecord query={query}>
      {(leave) => <EditLeaveForm leave={leave} forCurrentUser={forCurrentUser} />}
    </StoredRecord>
  );
}
