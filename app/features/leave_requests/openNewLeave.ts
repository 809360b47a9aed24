import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { navigate } from '#/navigation/api/navigate';

/** Opens the form from a list, to which it returns. The team's list asks for other people's leave. */
export function openNewLeave(list: 'team' | 'own', button: 'Menu' | 'Empty'): void {
  const isOwn = list === 'own';
  navigate(
    'NEW_LEAVE_SCREEN',
    isOwn
      ? { newLeaveFromScreenName: 'MY_LEAVES_SCREEN' }
      : { newLeaveFromScreenName: 'LEAVES_SCREEN', forCurrentUser: false },
  );
  const source = `from${isOwn ? 'My' : ''}LeavesScreen${button}`;
  Analytics.logEventWithParams(AnalyticEvents.openNewLeaveRequestScreen, { source });
}
