/** What a sign-in gives, as the server writes it. */
export type HandedSession = { jwtToken: string; expiredAt: string; workspaceId: string };

export type HandedSessionFacility = { subscribe: (listener: (session: HandedSession) => void) => () => void };

/** Sign-ins that come from outside the application. Nobody hands a phone one. */
export const handedSession: HandedSessionFacility = { subscribe: () => () => {} };
