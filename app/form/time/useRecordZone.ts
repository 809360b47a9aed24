import { TZDate } from '@date-fns/tz';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** The zone on whose clock a form's date stands. A plain date is taken for one of the workspace. */
export function useRecordZone(date: Date): string {
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  return (date instanceof TZDate && date.timeZone) || timezone;
}
