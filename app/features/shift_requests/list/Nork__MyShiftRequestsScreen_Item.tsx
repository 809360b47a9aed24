import { memo } from 'react';
import { RequestCard } from '#/features/shift_requests/list/RequestCard';
import type { FullShiftRequest } from '#/graphql/fragments/shifts.generated';

/** An offer or a swap of one's own. */
export const Nork__MyShiftRequestsScreen_Item = memo(
  ({ shiftRequest }: { shiftRequest: FullShiftRequest }) => (
    <RequestCard shiftRequest={shiftRequest} showsRequester={false} />
  ),
);
