import { SetContextLink } from '@apollo/client/link/context';
import { AppStoreSetup } from '#/core/AppStoreSetup';
import { AuthorizationHeader } from '#/graphql/AuthorizationHeader';

/** Signs each request for the session of the moment, also a repeated one. */
const make = () =>
  new SetContextLink(({ headers }) => ({
    headers: {
      ...headers,
      Authorization: AuthorizationHeader.authorizationHeaderSelector(AppStoreSetup.getAppState()),
    },
  }));

export const AuthContextLink = { make };
