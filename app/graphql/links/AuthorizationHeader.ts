import type { AppStoreState } from '#/core/store/AppReducer';

/** Always sent: either half is empty while there is none. */
const write = (jwtToken = '', workspaceId = '') => `Bearer ${jwtToken}@${workspaceId}`;

const authorizationHeaderSelector = ({ session }: AppStoreState): string =>
  write(session.userToken?.jwtToken, session.workspace?.id);

export const AuthorizationHeader = { write, authorizationHeaderSelector };
