import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';

/** The `leave` of `useLeaveGuard`, for a screen that asks nothing. */
export const useLeave = (onDiscard?: () => void) => useLeaveGuard({ when: false, message: '', onDiscard });
