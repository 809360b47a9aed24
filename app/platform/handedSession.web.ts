import type { HandedSessionFacility } from '#/platform/handedSession';
import { panel } from '#/platform/panel.web';

/** The panel beside the phone signs the people of the sample company in. */
export const handedSession: HandedSessionFacility = { subscribe: (listener) => panel.on('signIn', listener) };
