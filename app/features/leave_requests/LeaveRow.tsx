/*
 * Joins a leave request's content to its swipe buttons. The list decides which actions are
 * candidates, the policy strikes out those not allowed, and `SwipeRow` gets the rest.
 */
import { memo } from 'react';
import { SwipeRow } from '#/features/approvals/SwipeRow';
import { Nork__MyLeavesScreen_SwipeButtons } from '#/features/leave_requests/Nork__MyLeavesScreen_SwipeButtons';
import { RowItemContent } from '#/features/leave_requests/RowItemContent';
import type { LeaveRequest } from '#/graphql/Fragments';
import { PolicyHooks } from '#/session/PolicyHooks';

/**
 * Filtering keeps this order: if the policy allows only submit and destroy, an own row gets
 * destroy, then submit. The names must be keys of the swipe buttons too.
 */
const actions = {
  team: ['reject', 'approve'],
  own: ['destroy', 'update', 'submit', 'withdraw', 'resubmit', 'cancel'],
} as const;

type Props = { leave: LeaveRequest; list: keyof typeof actions; inActiveTab: boolean };

/** A row of either list, over those of the list's buttons that the policy allows. */
export const LeaveRow = memo(function LeaveRow({ leave, list, inActiveTab }: Props) {
  const can = PolicyHooks.useNorkLeaveRequestPolicy(leave);
  return (
    <SwipeRow
      record={leave}
      buttons={Nork__MyLeavesScreen_SwipeButtons}
      actions={actions[list].filter((action) => can(action))}
      inActiveTab={inActiveTab}
    >
      <RowItemContent leave={leave} list={list} />
    </SwipeRow>
  );
});
