import { ApolloLink } from '@apollo/client';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { AuthorizationHeader } from '#/graphql/links/AuthorizationHeader';

/**
 * Signs each request for the session of this very moment, also a repeated one: what follows may end the session. A
 * request that was given a header of its own keeps it.
 */
const make = () =>
  new ApolloLink((operation, forward) => {
    const Authorization = AuthorizationHeader.authorizationHeaderSelector(AppStoreSetup.getAppState());
    operation.setContext(({ headers, ownHeaders = headers }) => ({
      ownHeaders,
      headers: { Authorization, ...ownHeaders },
    }));
    return forward(operation);
  });

export const AuthContextLink = { make };
