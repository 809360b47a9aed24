import type { AppStoreState } from '#/core/AppReducer';

/** Always sent: either half is empty while there is none. */
const authorizationHeaderSelector = ({ session }: AppStoreState): string =>
  `Bearer ${session.userToken?.jwtToken ?? ''}@${session.workspace?.id ?? ''}`;

export const AuthorizationHeader = { authorizationHeaderSelector };
