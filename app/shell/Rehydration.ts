import type { AppStoreState } from '#/core/store/AppReducer';
import type { SessionState } from '#/core/store/SessionSlice';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { SessionDefaults } from '#/session/SessionDefaults';

/**
 * What an earlier run saved, of whatever version. Typed like the state itself, though it still has texts in place of
 * dates, and server records in the form in which the server sends them.
 */
export type SavedState = { [Slice in keyof AppStoreState]?: Partial<AppStoreState[Slice]> };

const readRecord = <Record extends object>(saved: Record | undefined): Record | undefined =>
  saved && GraphQLRecords.read(saved as unknown as Wire<Record>);

function rehydrateSession(saved: Partial<SessionState> | undefined): Partial<SessionState> {
  if (!saved) return {};
  const { userToken, user, workspace, abilities, otpState } = saved;
  return {
    ...saved,
    // Closed before the choice of a workspace, the application opens on it again.
    signedIn: Boolean(userToken && workspace),
    userToken: userToken && { ...userToken, expiredAt: new Date(userToken.expiredAt) },
    user: user && { ...SessionDefaults.defaultUser, ...readRecord(user) },
    workspace: workspace && { ...SessionDefaults.defaultWorkspace, ...readRecord(workspace) },
    abilities: readRecord(abilities),
    otpState: otpState && { ...otpState, requestedOtpAt: new Date(otpState.requestedOtpAt) },
  };
}

function rehydrateWalkthrough(saved: SavedState['walkthrough']): SavedState['walkthrough'] {
  if (!saved?.joinCodeWalkthrough) return saved;
  const [count, lastShownAt] = saved.joinCodeWalkthrough;
  return { ...saved, joinCodeWalkthrough: [count, lastShownAt ?? undefined] };
}

/** Which choices outlive a restart. Filters and everything else begin anew. */
function merge(defaultState: AppStoreState, saved: SavedState): AppStoreState {
  const { scheduling, notificationPermission } = saved;
  const lastRequestedAt = notificationPermission?.lastRequestedAt;
  return {
    ...defaultState,
    session: { ...defaultState.session, ...rehydrateSession(saved.session) },
    apolloQueue: saved.apolloQueue ?? defaultState.apolloQueue,
    scheduling: {
      ...defaultState.scheduling,
      selectedSchedule: readRecord(scheduling?.selectedSchedule),
      publishShiftType: scheduling?.publishShiftType,
      commonShiftTimeOffset: scheduling?.commonShiftTimeOffset,
      breakDuration: scheduling?.breakDuration,
      requireClaimApproval: scheduling?.requireClaimApproval,
      firstShift: scheduling?.firstShift,
    },
    walkthrough: { ...defaultState.walkthrough, ...rehydrateWalkthrough(saved.walkthrough) },
    notificationPermission: {
      ...defaultState.notificationPermission,
      requestedEvents: notificationPermission?.requestedEvents,
      lastRequestedAt: lastRequestedAt && new Date(lastRequestedAt),
    },
  };
}

export const Rehydration = { rehydrateSession, merge };
