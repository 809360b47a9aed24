import type { ReactElement } from 'react';
import { SwipeRow } from '#/features/approvals/SwipeRow';
import { Nork__MyLeavesScreen_SwipeButtons } from '#/features/leave_requests/Nork__MyLeavesScreen_SwipeButtons';
import type { LeaveRequest } from '#/graphql/Fragments';
import { PolicyHooks } from '#/session/PolicyHooks';

type Props = {
  leave: LeaveRequest;
  /** Those of the list. The policy says which of them show. */
  actions: readonly (keyof typeof Nork__MyLeavesScreen_SwipeButtons)[];
  inActiveTab: boolean;
  children: ReactElement;
};

/** A row of either list of leave, over its buttons. */
export function LeaveSwipeRow({ leave, actions, inActiveTab, children }: Props) {
  const can = PolicyHooks.useNorkLeaveRequestPolicy(leave);
  return (
    <SwipeRow
      record={leave}
      buttons={Nork__MyLeavesScreen_SwipeButtons}
      actions={actions.filter((action) => can(action))}
      inActiveTab={inActiveTab}
    >
      {children}
    </SwipeRow>
  );
}
