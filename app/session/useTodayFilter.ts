import { wholeDays } from '#/core/time/wholeDays';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** Task lists and marked days belong to the workspace's days, wherever the phone is. */
export function useTodayFilter() {
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  return wholeDays(today, today);
}
