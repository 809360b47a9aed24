/*
 * Loads the leave request whose id is in the route and opens it in the stored form with the
 * resubmit action. StoredRecord passes the loaded record to the inner component, and that
 * component supplies the mutation that saves it.
 */
import { EditLeaveHooks } from '#/features/leave_requests/form/EditLeaveHooks';
import { StoredLeaveForm } from '#/features/leave_requests/form/StoredLeaveForm';
import { LeaveRequestNorkQuery } from '#/features/leave_requests/LeaveRequestOperations';
import { StoredRecord } from '#/form/engine/StoredRecord';
import type { FullLeaveRequest } from '#/graphql/Fragments';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/**
 * This is a separate component because useResubmitLeave needs the loaded leave, and a hook must
 * not be called inside the render callback below.
 */
function ResubmitLeaveForm({ leave }: { leave: FullLeaveRequest }) {
  const [resubmitLeave] = EditLeaveHooks.useResubmitLeave(leave);
  return <StoredLeaveForm leave={leave} action="resubmit" forCurrentUser save={resubmitLeave} />;
}

/** Sends a rejected request for approval again, with changes. Its employee stays. */
export function Nork__ResubmitLeaveScreen() {
  const { id } = useRouteParams<'RESUBMIT_LEAVE_SCREEN'>();
  const query = LeaveRequestNorkQuery.use({ id });
  return <StoredRecord query={query}>{(leave) => <ResubmitLeaveForm leave={leave} />}</StoredRecord>;
}
