/*
 * Draws one row of the team's list: the request's content inside a swipe row that offers to reject
 * or approve it.
 */
import { memo } from 'react';
import { LeaveSwipeRow } from '#/features/leave_requests/LeaveSwipeRow';
import { RowItemContent } from '#/features/leave_requests/RowItemContent';
import type { LeaveRequest } from '#/graphql/Fragments';

const actions = ['reject', 'approve'] as const;

type Props = { leave: LeaveRequest; inActiveTab: boolean };

function RowItem({ leave, inActiveTab }: Props) {
  return (
    <LeaveSwipeRow leave={leave} actions={actions} inActiveTab={inActiveTab}>
      <RowItemContent leave={leave} />
    </LeaveSwipeRow>
  );
}

/**
 * memo skips a render while leave and inActiveTab stay the same by reference, so a changed request
 * must arrive as a new object.
 */
export const Nork__LeavesScreen_RowItem = memo(RowItem);
