import { memo } from 'react';
import { RequestCard } from '#/features/shift_requests/list/RequestCard';
import type { FullShiftRequest } from '#/graphql/fragments/shifts.generated';

/** An offer or a swap that somebody else has asked for. */
export const Nork__ShiftRequestsScreen_Item = memo(({ shiftRequest }: { shiftRequest: FullShiftRequest }) => (
  <RequestCard shiftRequest={shiftRequest} showsRequester />
));
