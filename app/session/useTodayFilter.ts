import { wholeDays } from '#/core/time/wholeDays';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** Task lists and marked days belong to the workspace's days, wherever the phone is. */
export function useTodayFilter(timeAt?: (now: Date) => Date) {
  const today = CurrentWorkspaceHooks.useWorkspaceToday(timeAt);
  return wholeDays(today, today);
}
