import { memo } from 'react';
import { SwipeRow } from '#/features/approvals/SwipeRow';
import { Nork__MyLeavesScreen_SwipeButtons } from '#/features/leave_requests/Nork__MyLeavesScreen_SwipeButtons';
import { RowItemContent } from '#/features/leave_requests/RowItemContent';
import type { LeaveRequest } from '#/graphql/Fragments';
import { PolicyHooks } from '#/session/PolicyHooks';

const actions = ['reject', 'approve'] as const;

type Props = { leave: LeaveRequest; inActiveTab: boolean };

function RowItem({ leave, inActiveTab }: Props) {
  const can = PolicyHooks.useNorkLeaveRequestPolicy(leave);
  return (
    <SwipeRow
      record={leave}
      buttons={Nork__MyLeavesScreen_SwipeButtons}
      actions={actions.filter((action) => can(action))}
      inActiveTab={inActiveTab}
    >
      <RowItemContent leave={leave} />
    </SwipeRow>
  );
}

export const Nork__LeavesScreen_RowItem = memo(RowItem);
